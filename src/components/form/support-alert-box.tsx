import type { ReactNode } from 'react';

import { Text } from '@/ruv/components/text';

export const ALERT_STYLE = { success: 'success', error: 'error' } as const;

const AlertBox = Text.withConfig({
  mb: '$4',
  p: '$4',
  borderWidth: 1,
  fontSize: 'md',
  textAlign: 'center',
});
const SuccessAlertBox = AlertBox.withConfig({
  borderColor: Styles.color.primary,
  color: Styles.color.primary,
  fontFamily: 'heading',
});
const ErrorAlertBox = AlertBox.withConfig({
  borderColor: Styles.color.grey.one,
  color: Styles.color.grey.one,
});

interface Props {
  children: ReactNode;
  alertStyle: (typeof ALERT_STYLE)[keyof typeof ALERT_STYLE];
  testId?: string;
}

/** A notice above a form. */
export function SupportAlertBox({ children, alertStyle, testId }: Props) {
  const StyledBox = alertStyle === ALERT_STYLE.success ? SuccessAlertBox : ErrorAlertBox;
  return <StyledBox testID={testId}>{children}</StyledBox>;
}
