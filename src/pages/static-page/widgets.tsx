import { useState } from 'react';
import type { View } from 'react-native';

import { Picture } from '@/components/picture';
import { useAnchorContext } from '@/components/rich-text/anchors';
import { Box, VStack } from '@/ruv/components/box';
import { LinkBase } from '@/ruv/components/link-base';
import { Text } from '@/ruv/components/text';
import type { StaticPage, StaticPageWidget } from '@/remote/content/static-page-types';

import { BlockWidgetContainer, blockContentOverrides } from './text-styles';

type Widget<Type extends StaticPageWidget['_type']> = Extract<StaticPageWidget, { _type: Type }>;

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

export function ImageWidget({ image, caption, attributionLink }: Widget<'imageWidget'>) {
  const text = caption?.locale;
  return (
    <Box width="full" alignItems="center" my="$6">
      <Box width="83.33%" borderRadius={Styles.borderRadius as `${number}px`} overflow="hidden">
        <Picture image={image?.locale} alt={text ?? ''} width="full" />
      </Box>
      {text ? (
        <Text mt="$4" textAlign="left" width="83.33%">
          {attributionLink ? (
            <>
              <LinkBase
                isInline
                to={attributionLink}
                variant="copyTwo"
                color={Styles.color.primary}
              >
                Image Source
              </LinkBase>{' '}
            </>
          ) : null}
          {text}
        </Text>
      ) : null}
    </Box>
  );
}

/** One part of a page. */
export function PageWidget({ widget, page }: { widget: StaticPageWidget; page: StaticPage }) {
  switch (widget._type) {
    case 'anchorWidget':
      return <AnchorWidget id={widget.anchorName?.locale ?? ''} />;
    case 'anchorLinksWidget':
      return <AnchorLinksWidget widgets={page.widgets ?? []} />;
    case 'imageWidget':
      return <ImageWidget {...widget} />;
    case 'localeBlockTextWidget':
      return (
        <BlockWidgetContainer
          content={widget.localeBlockTextContent?.localeRaw}
          blockContentOverrides={blockContentOverrides(page.path?.current ?? undefined)}
        />
      );
    default:
      return null;
  }
}
