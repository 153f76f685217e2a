import { useEffect, useEffectEvent } from 'react';

import { A11yWrapper } from '@/components/common/a11y-wrapper';
import { VStack } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';
import { ToggleButtonGroup, type ToggleOption } from '@/ruv/components/toggle-button-group';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logTOVAREvent } from '@/state/amplitude/log-event';
import { useFormatMessage } from '@/state/intl/format-message';
import { useMenuPricingContext } from '@/state/menu/pricing/context';
import { useFormatMoney } from '@/state/ui/money';

import { useDonation, useFeatureDonation, useOfferedDonations } from './use-donation';

interface CardProps {
  header: string;
  subtitle: string;
  donationOptions: readonly ToggleOption<string>[];
  selectedDonationId: string | undefined;
  onChangeValue: (id: string) => void;
  isLoading: boolean;
}

export function DonationAtCheckout({
  header,
  subtitle,
  donationOptions,
  selectedDonationId,
  onChangeValue,
  isLoading,
}: CardProps) {
  const name = useFormatMessage()({ id: 'selectDonationAmount' });
  return (
    <VStack testID="donations" p="$4" borderRadius="xl" bg="token.background-pattern">
      <A11yWrapper>
        <Header variant="headerThree" mb="$1">
          {header}
        </Header>
      </A11yWrapper>
      <A11yWrapper>
        <Text variant="copyTwo">{subtitle}</Text>
      </A11yWrapper>
      <ToggleButtonGroup
        mt="$3"
        aria-label={name}
        accessibilityHint={name}
        options={donationOptions}
        value={selectedDonationId}
        onChangeValue={onChangeValue}
        isDisabled={isLoading}
      />
    </VStack>
  );
}

/** Lets the guest give something along with the order. */
export function DonationContainer({ isLoading }: { isLoading: boolean }) {
  const { formatCurrencyForLocale } = useFormatMoney();
  const { pricingFunction } = useMenuPricingContext();
  const { featureDonation } = useFeatureDonation();
  const items = useOfferedDonations(featureDonation);
  const { selectedId, toggle } = useDonation(items);

  const logView = useEffectEvent(() => {
    if (!items?.length) return;
    logTOVAREvent({ name: CustomEventNames.FOUNDATION_DONATIONS_VIEW, type: EventTypes.Other });
  });
  useEffect(() => logView(), []);

  const options = (items ?? []).map((item) => ({
    value: item._id,
    cents: pricingFunction({ item }),
  }));
  if (!options.some(({ cents }) => cents > 0)) return null;
  return (
    <DonationAtCheckout
      header={featureDonation?.header?.locale ?? ''}
      subtitle={featureDonation?.subtitle?.locale ?? ''}
      donationOptions={options.map(({ value, cents }) => ({
        value,
        label: formatCurrencyForLocale(cents),
      }))}
      selectedDonationId={selectedId}
      onChangeValue={toggle}
      isLoading={isLoading}
    />
  );
}
