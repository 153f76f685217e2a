import { useWindowDimensions } from 'react-native';

import { Box, type BoxProps } from '@/ruv/components/box';
import { getIsMobileWeb, useIsDesktopLargeBreakpoint } from '@/ruv/hooks/use-breakpoints';
import { addWithConfig } from '@/ruv/kit/component';
import {
  WEB_APP_MAX_WIDTH,
  WEB_APP_MAX_WIDTH_DESKTOP_LARGE,
  WEB_APP_MODAL_CONTENT_MAX_WIDTH,
} from '@/utils/constants';
import { isWeb } from '@/utils/environment';

export interface PageWidthProps {
  isModal?: boolean;
  maxWidthDesktopLarge?: number;
}

/** What a page of that width leaves free on each side of a wide window. */
export function getWebSidePadding(
  windowWidth: number,
  isLarge: boolean,
  { isModal = false, maxWidthDesktopLarge }: PageWidthProps,
): number {
  const largest = isModal ? WEB_APP_MODAL_CONTENT_MAX_WIDTH : WEB_APP_MAX_WIDTH_DESKTOP_LARGE;
  const maxWidth = maxWidthDesktopLarge ?? (isLarge ? largest : WEB_APP_MAX_WIDTH);
  if (windowWidth > maxWidth) return (windowWidth - maxWidth) / 2;
  return getIsMobileWeb() ? 16 : 4;
}

function Container({
  isModal,
  isFullContainer = false,
  maxWidthDesktopLarge,
  ...box
}: BoxProps & PageWidthProps & { isFullContainer?: boolean }) {
  const { width } = useWindowDimensions();
  const isLarge = useIsDesktopLargeBreakpoint();
  if (!isWeb) return <Box px={isFullContainer ? 0 : '4'} flexGrow={1} {...box} />;
  const padding = getWebSidePadding(width, isLarge, { isModal, maxWidthDesktopLarge });
  return <Box px={isFullContainer ? 0 : `${padding}px`} flex={1} {...box} />;
}

/** The outer box of a page. */
export const LayoutContainer = addWithConfig(Container);

/** What a page holds, further in on wide windows. */
export const InnerLayout = Box.withConfig({
  px: { base: 0, md: '$16', lg: '$32' },
  py: '$4',
  flexGrow: 1,
});
