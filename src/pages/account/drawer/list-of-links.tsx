import { Box } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { LinkBase } from '@/ruv/components/link-base';
import { Header, Text } from '@/ruv/components/text';
import { hiddenAccessibilityPlatformProps } from '@/ruv/hidden-accessibility-props';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';

import { getPaths, type NavigationEntry } from './get-paths';

const Group = Box.withConfig({ pb: '4' });
const GroupTitle = Header.withConfig({
  variant: 'headerThree',
  size: 'xl',
  pb: '$2',
  textTransform: Styles.textTransform.headlines,
  borderBottomWidth: 1,
  borderColor: Styles.color.grey.four,
  role: 'heading',
});
const Row = LinkBase.withConfig({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  pt: '$2',
  pb: '$4',
  mt: '2',
  borderBottomWidth: 1,
  borderColor: Styles.color.grey.four,
});

interface ListOfLinksProps {
  entries: readonly NavigationEntry[];
  sectionHeadings: boolean;
  /** Called when one of the pages was chosen. */
  onDismiss?: () => void;
}

/** The pages of the content service, in its order and its groups. */
export function ListOfLinks({ entries, sectionHeadings, onDismiss }: ListOfLinksProps) {
  return getPaths(entries).map(({ title, items }, at) => {
    const hasTitle = sectionHeadings && title !== '';
    return (
      // A page may be listed twice.
      <Group key={`${at} ${title}`} pt={hasTitle ? '0' : '4'}>
        {hasTitle ? <GroupTitle aria-label={title}>{title}</GroupTitle> : null}
        {items.map((page, place) => (
          <Row
            key={`${place} ${page.path}`}
            to={page.path}
            onPress={() => {
              logEvent(CustomEventNames.BUTTON_CLICK_STATIC_PAGES, EventTypes.Navigation, {
                Name: page.title,
              });
              onDismiss?.();
            }}
          >
            <Text size="md" flexShrink={1}>
              {page.title}
            </Text>
            <Icon variant="next" {...hiddenAccessibilityPlatformProps} />
          </Row>
        ))}
      </Group>
    );
  });
}
