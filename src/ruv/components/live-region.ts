import type { ViewProps } from 'react-native';

/**
 * A phone reads out what appears only where it is told to: its screen reader takes `role="alert"` for a
 * name, and its texts know no `aria-live`.
 */
export function liveRegionOf({
  role,
  'aria-live': live,
}: Record<string, unknown>):
  Pick<ViewProps, 'accessibilityLiveRegion' | 'collapsable'> | undefined {
  const region = live || (role === 'alert' && 'assertive');
  if (!region) return undefined;
  return {
    accessibilityLiveRegion: region === 'off' ? 'none' : (region as 'polite'),
    // A box that draws nothing would be left out there, and its region with it.
    collapsable: false,
  };
}
