import { useState, type ReactNode } from 'react';

import { Currency } from '@/components/currency';
import { Dialog } from '@/components/dialog';
import { ActionButton } from '@/ruv/components/action-button';
import { IconButton } from '@/ruv/components/icon-button';
import type { TextProps } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';

import { CurrencyLineSkeleton, DonationLabel, Total, TotalLabelContainer, TotalsRow } from './rows';

interface DonationsModalProps {
  isOpen: boolean;
  onCloseCallback: () => void;
  title: string;
  modalAppearanceEventMessage: string;
  children: ReactNode;
  testID?: string;
  buttonText?: string;
}

/** Tells what a donation is for. */
export function DonationsModal({
  isOpen,
  onCloseCallback,
  title,
  modalAppearanceEventMessage,
  children,
  testID,
  buttonText,
}: DonationsModalProps) {
  const formatMessage = useFormatMessage();
  return (
    <Dialog
      showDialog={isOpen}
      testID={testID}
      heading={title}
      modalAppearanceEventMessage={modalAppearanceEventMessage}
      onDismiss={onCloseCallback}
      actions={
        <ActionButton fullWidth onPress={onCloseCallback}>
          {buttonText ?? formatMessage({ id: 'okayButtonText' })}
        </ActionButton>
      }
    >
      {children}
    </Dialog>
  );
}

interface Props {
  message: string;
  /** In cents. */
  totalCents: number;
  isLoading?: boolean;
  textProps?: TextProps;
  /** With it and `modalContent`, a button behind the label opens an explanation. */
  iconAriaLabel?: string;
  modalContent?: { title: string; modalAppearanceEventMessage: string; body: ReactNode };
}

export function DonationsRow({
  message,
  totalCents,
  isLoading,
  textProps,
  iconAriaLabel,
  modalContent,
}: Props) {
  const [isOpen, setIsOpen] = useState(false);
  if (isLoading) return <CurrencyLineSkeleton />;
  return (
    <TotalsRow>
      <TotalLabelContainer flexShrink={1}>
        <DonationLabel>{message}</DonationLabel>
        {iconAriaLabel ? (
          <IconButton
            iconName="infoFill"
            aria-label={iconAriaLabel}
            onPress={() => setIsOpen(true)}
          />
        ) : null}
      </TotalLabelContainer>
      <Total>
        <Currency amount={totalCents} testID="total-donation" textProps={textProps} />
      </Total>
      {modalContent ? (
        <DonationsModal
          isOpen={isOpen}
          testID="fennic-camps-donation-modal"
          title={modalContent.title}
          modalAppearanceEventMessage={modalContent.modalAppearanceEventMessage}
          onCloseCallback={() => setIsOpen(false)}
        >
          {modalContent.body}
        </DonationsModal>
      ) : null}
    </TotalsRow>
  );
}
