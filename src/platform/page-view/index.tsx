import { View, type ViewProps } from 'react-native';

export interface PageViewProps extends ViewProps {
  isCurrent: boolean;
}

/** One of several pages side by side; screen readers see the current one only. */
export const PageView = ({ isCurrent, ...view }: PageViewProps) => (
  <View
    {...view}
    accessibilityElementsHidden={!isCurrent}
    importantForAccessibility={isCurrent ? 'auto' : 'no-hide-descendants'}
  />
);
