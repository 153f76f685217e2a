import { StyleSheet } from 'react-native';

import { ActionsheetContent, ActionsheetWrapper } from '@/components/action-sheet';
import { SheetHeader } from '@/components/action-sheet/sheet-header';
import { PlatformImage } from '@/platform/image';
import { HStack, ScrollView, VStack } from '@/ruv/components/box';
import { Icon, type IconVariant } from '@/ruv/components/icon';
import { Pressable } from '@/ruv/components/pressable';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import type { ServiceModeOption } from '@/state/service-mode';
import type { ServiceMode } from '@/state/service-mode/modes';

const Row = Pressable.withConfig({
  flexDirection: 'row',
  alignItems: 'center',
  gap: '$4',
  px: '$4',
  py: '$3',
});

interface Props {
  isOpen: boolean;
  onClose: () => void;
  availableServiceModes: readonly ServiceModeOption[];
  handleSelectServiceMode: (name: ServiceMode) => void;
}

/** The ways in which this restaurant hands over an order now. */
export function PickupSelector({
  isOpen,
  onClose,
  availableServiceModes,
  handleSelectServiceMode,
}: Props) {
  const formatMessage = useFormatMessage();
  const title = formatMessage({ id: 'serviceModeSelectorTitle' });
  return (
    <ActionsheetWrapper
      isOpen={isOpen}
      onClose={onClose}
      onOpenEventMessage="Service mode selector"
    >
      <ActionsheetContent alignItems="stretch">
        <SheetHeader title={title} onClose={onClose} />
        <ScrollView>
          <VStack role="radiogroup" aria-label={title}>
            {availableServiceModes.map(
              ({ name, heading, description, icon, image, isSelected }) => (
                <Row
                  key={name}
                  role="radio"
                  aria-label={heading}
                  aria-checked={isSelected}
                  testID={`service-mode-${name}`}
                  onPress={() => handleSelectServiceMode(name)}
                >
                  <PlatformImage source={image} accessibilityLabel="" style={styles.picture} />
                  <VStack flex={1} gap="$1">
                    <HStack alignItems="center" gap="$2">
                      <Icon variant={icon as IconVariant} size="5" aria-hidden />
                      <Text bold flexShrink={1}>
                        {heading}
                      </Text>
                    </HStack>
                    <Text variant="copyTwo">{description}</Text>
                  </VStack>
                  {isSelected ? <Icon variant="check" aria-hidden /> : null}
                </Row>
              ),
            )}
          </VStack>
        </ScrollView>
      </ActionsheetContent>
    </ActionsheetWrapper>
  );
}

const styles = StyleSheet.create({ picture: { width: 88, height: 88, borderRadius: 44 } });
