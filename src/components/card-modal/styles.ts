import { StyleSheet, type ViewStyle } from 'react-native';

import { theme } from '@/ruv/themes/theme';
import { primitive } from '@/ruv/themes/zu/primitives';
import { isWeb } from '@/utils/environment';

const { spacing, zu } = primitive;

export const BACKDROP_COLOR = '#9D9890';
export const STANDARD_BACKGROUND = zu.$mayoEggWhite;
/** Only web pages are wider than what a card should be. */
export const WEB_MAX_WIDTH_STYLE: ViewStyle = isWeb ? { width: '100%', maxWidth: 560 } : {};

const CORNER = 20;
const roundedTop = { borderTopLeftRadius: CORNER, borderTopRightRadius: CORNER };

export const modalStyles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: BACKDROP_COLOR },
  shadowContainer: {
    flex: 1,
    height: '100%',
    backgroundColor: STANDARD_BACKGROUND,
    ...roundedTop,
    ...(isWeb && { boxShadow: '0px 3px 10px rgba(0, 0, 0, 0.8)', elevation: 10 }),
  },
  modalContainer: {
    flex: 1,
    height: '100%',
    overflow: 'hidden',
    ...roundedTop,
    ...(isWeb && { alignItems: 'center' }),
  },
  scrollContainer: { alignItems: 'center' },
  scrollStyle: { width: '100%', backgroundColor: STANDARD_BACKGROUND },
  // Shrinks, so that a list inside scrolls by itself.
  wrappedChildren: { width: '100%', flexGrow: 1, flexShrink: 1 },
  footerWrap: {
    width: '100%',
    alignItems: 'center',
    padding: spacing.$4,
    paddingBottom: 0,
    borderTopWidth: 1,
    borderTopColor: String(theme.token('border-color-options')),
    backgroundColor: 'white',
  },
  footerInner: { width: '100%', alignItems: 'center' },
  square: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  padded: { paddingHorizontal: spacing.$4, paddingBottom: spacing.$4 },
});

export const modalHeaderStyles = StyleSheet.create({
  headerContainer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing.$4,
    ...roundedTop,
  },
  // A long title leaves the buttons their room.
  headerFlexStart: { flex: 1, minWidth: 32, alignItems: 'flex-start' },
  modalHeader: { marginBottom: 0 },
  headerFlexEnd: { flex: 1, minWidth: 32, alignItems: 'flex-end' },
});
