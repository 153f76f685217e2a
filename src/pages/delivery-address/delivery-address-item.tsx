import { StyleSheet } from 'react-native';

import {
  ActionButton,
  ActionButtonSizes,
  ActionButtonVariants,
} from '@/ruv/components/action-button';
import { HStack, VStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { IconButton } from '@/ruv/components/icon-button';
import { Radio } from '@/ruv/components/radio';
import { Header, Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';

import { aliasIcons, aliasIconsSize, AliasLabel, aliasOptions, getAliasLabel } from './aliases';
import type { SavedAddress } from './form/saved-address';

const Card = VStack.withConfig({
  bg: 'token.background-pattern',
  borderRadius: 10,
  borderWidth: 1,
  borderColor: 'token.border-color-default',
  overflow: 'hidden',
});
const Actions = HStack.withConfig({
  alignItems: 'center',
  justifyContent: 'space-between',
  px: '$4',
  borderTopWidth: 1,
  borderColor: 'token.border-color-default',
});
const Pill = HStack.withConfig({
  alignItems: 'center',
  alignSelf: 'flex-start',
  gap: '$1',
  px: '$2',
  py: '$0.5',
  mt: '$1',
  borderRadius: 3,
  bg: 'token.text-default',
});

const styles = StyleSheet.create({
  // The words begin where the card's other lines do; the mark stands at the thumb.
  choice: {
    flexDirection: 'row-reverse',
    justifyContent: 'space-between',
    paddingVertical: 16,
    paddingRight: 16,
    paddingLeft: 8,
  },
});

/** "Other_02" is an "Other" too, and so is what a guest once typed. */
export const getAliasKind = (alias?: string | null): AliasLabel =>
  aliasOptions.find((kind) => alias?.toLowerCase().startsWith(kind.toLowerCase())) ??
  AliasLabel.Other;

function AliasPill({ alias }: { alias: string }) {
  const formatMessage = useFormatMessage();
  const kind = getAliasKind(alias);
  return (
    <Pill>
      <Icon variant={aliasIcons[kind]} size={aliasIconsSize[kind]} color="white" aria-hidden />
      <Text variant="copyTwo" color="white" mb="$0">
        {getAliasLabel(formatMessage)[kind]}
      </Text>
    </Pill>
  );
}

interface DeliveryAddressItemProps {
  value: string;
  address: SavedAddress;
  onEdit: () => void;
  onRemove: () => void;
}

export function DeliveryAddressItem({
  value,
  address,
  onEdit,
  onRemove,
}: DeliveryAddressItemProps) {
  const formatMessage = useFormatMessage();
  const { addressLine1, addressLine2: unitNumber, alias, city, state, zip, phoneNumber } = address;
  const unit = unitNumber ? formatMessage({ id: 'unitNumber' }, { unitNumber }) : '';
  const place = [unit, city, [state, zip].filter(Boolean).join(' '), phoneNumber];
  const actionLabel = (id: 'edit' | 'remove') => `${formatMessage({ id })} ${addressLine1}`;
  return (
    <Card testID="delivery-address-item">
      <Radio value={value} style={styles.choice}>
        <VStack flex={1} gap="$1">
          <Header variant="headerThree" mb="$0">
            {addressLine1}
          </Header>
          <Text variant="copyTwo" mb="$0">
            {place.filter(Boolean).join(', ')}
          </Text>
          {alias ? <AliasPill alias={alias} /> : null}
        </VStack>
      </Radio>
      <Actions>
        <IconButton
          iconName="zuRemove"
          // Its mark stands under the words, not its touch area.
          ml="-$4"
          testID="remove-button"
          aria-label={actionLabel('remove')}
          onPress={onRemove}
        />
        <ActionButton
          variant={ActionButtonVariants.TEXT_ONLY}
          size={ActionButtonSizes.SMALL}
          mr="-$4"
          testID="edit-button"
          aria-label={actionLabel('edit')}
          onPress={onEdit}
        >
          {formatMessage({ id: 'edit' })}
        </ActionButton>
      </Actions>
    </Card>
  );
}
