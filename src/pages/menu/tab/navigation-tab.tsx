import { Box } from '@/ruv/components/box';
import { LinkBase, type LinkBaseProps } from '@/ruv/components/link-base';
import { Text } from '@/ruv/components/text';
import {
  ClickEventComponentNames,
  CustomEventNames,
  EventTypes,
} from '@/state/amplitude/event-names';
import { logButtonClick } from '@/state/amplitude/clicks';
import { logEvent } from '@/state/amplitude/log-event';

interface ActiveProps {
  active?: boolean;
}

/** One tab of the menu's pages or sections; a line marks the active one. */
export const MenuNavigationTabLink = LinkBase.withConfig({
  role: 'tab',
  flexDirection: 'row',
  flexGrow: 1,
  alignItems: 'center',
  justifyContent: 'center',
  minHeight: '48px',
  px: '$3',
  borderBottomWidth: 2,
}).withConfig<LinkBaseProps & ActiveProps>(({ active = false }) => ({
  borderColor: active ? 'token.text-default' : 'transparent',
  'aria-selected': active,
}));

export const MenuNavigationTabText = Text.withConfig({
  fontSize: 16,
  lineHeight: 20,
  textAlign: 'center',
  numberOfLines: 1,
}).withConfig<ActiveProps>(({ active = false }) => ({
  fontFamily: active ? 'heading' : 'body',
}));

/** The hairline under a row of tabs. */
export const MenuNavigationTabBorderBottom = Box.withConfig({
  position: 'absolute',
  bottom: 0,
  width: 'full',
  height: '$0.5',
  bg: 'blackOpacity.10',
});

export function reportTabPress({ id, label }: { id: string; label: string }): void {
  logEvent(CustomEventNames.TABBED_HEADER, EventTypes.Navigation, { 'Selected Tab': label });
  logButtonClick(
    {
      attributes: {
        component: ClickEventComponentNames.PRODUCT_SECTION_TABS,
        componentId: id,
        name: label,
      },
    },
    { logDuplicateClickEvent: true },
  );
}
