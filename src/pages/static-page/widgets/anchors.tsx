import { useState } from 'react';
import type { View } from 'react-native';

import { useAnchorContext } from '@/components/rich-text/anchors';
import type { StaticPageWidget } from '@/remote/content/static-page-types';
import { Box, VStack } from '@/ruv/components/box';
import { LinkBase } from '@/ruv/components/link-base';

/** Marks a place of the page. */
export function AnchorWidget({ id }: { id: string }) {
  const anchors = useAnchorContext();
  const register = (view: View | null) => {
    if (view) anchors?.registerTarget(anchors.formatLocaleAnchorName(id), view);
  };
  return <Box ref={register} position="relative" aria-hidden />;
}

/** Leads to the places of the page. */
export function AnchorLinksWidget({ widgets }: { widgets: readonly StaticPageWidget[] }) {
  const anchors = useAnchorContext();
  const [pressed, setPressed] = useState('');
  const names = widgets
    .map((widget) => (widget._type === 'anchorWidget' ? widget.anchorName?.locale : undefined))
    .filter((name) => name !== undefined && name !== null);
  return (
    <VStack
      space="$4"
      width="90%"
      mx="auto"
      py="$4"
      borderTopWidth={2}
      borderBottomWidth={2}
      borderColor={Styles.color.grey.five}
    >
      {names.map((name) => (
        <LinkBase
          key={name}
          isUnderlined={name === pressed}
          onPress={() => {
            setPressed(name);
            anchors?.scrollToTarget(name);
          }}
        >
          {name}
        </LinkBase>
      ))}
    </VStack>
  );
}
