import { useEffect, type ReactNode } from 'react';

import { KeyboardAwareView } from '@/components/common/keyboard-aware-view';
import { Actionsheet, type ActionsheetProps } from '@/ruv/components/actionsheet';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { isWeb } from '@/utils/environment';

/** Names the sheet for analytics, which hears of each opening. */
export function ActionsheetWrapper({
  onOpenEventMessage,
  ...sheet
}: ActionsheetProps & { onOpenEventMessage?: string }) {
  const { isOpen } = sheet;
  useEffect(() => {
    if (!isOpen) return;
    logEvent(CustomEventNames.ACTION_SHEET_VIEW, EventTypes.Other, {
      actionSheetHeader: onOpenEventMessage,
    });
  }, [isOpen, onOpenEventMessage]);
  return <Actionsheet hideDragIndicator={isWeb} {...sheet} />;
}

export const ActionsheetContent = Actionsheet.Content.withConfig({
  _web: { mt: '$7' },
  _dragIndicator: { width: 16, mb: '-12px', mt: 1 },
});

/** For sheets that hold a form, which the keyboard mustn't cover. */
export const KeyboardAwareActionSheetContent = ({ children }: { children?: ReactNode }) => (
  <ActionsheetContent alignItems="stretch">
    <KeyboardAwareView withScroll mode="layout" keyboardShouldPersistTaps="handled">
      {children}
    </KeyboardAwareView>
  </ActionsheetContent>
);
