import { StyleSheet } from 'react-native';

import { primitive } from '@/ruv/themes/zu/primitives';

const { zu, fontFamily } = primitive;

/** Labels grow with the phone's letters only as far as all five find room beside each other. */
export const LARGEST_LABEL_SCALE = 1.3;
/** Holds labels of that size. */
export const TAB_BAR_HEIGHT = 56;

export const tabBarStyles = StyleSheet.create({
  tabBarStyle: { backgroundColor: zu.$mayoEggWhite, borderTopWidth: 1, borderTopColor: '#FFFFFF' },
  scene: { backgroundColor: zu.$mayoEggWhite },
  content: { flex: 1 },
  /** Large labels need all of a narrow phone's width. */
  button: { paddingHorizontal: 0 },
  /** As wide as the indicator, so that a badge stands at the icon's corner and not on it. */
  iconArea: { width: 70, alignItems: 'center' },
  icon: { width: 22, height: 22 },
  indicator: { position: 'absolute', top: -7, height: 3, alignSelf: 'center' },
  focusedIndicator: { width: 70, backgroundColor: zu.$dodBrown },
  label: { fontFamily: fontFamily.$body, color: '#82685B', fontSize: 12 },
  focusedLabel: { fontFamily: fontFamily.$headers, color: zu.$dodBrown, fontSize: 12 },
});
