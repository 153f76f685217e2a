import { HStack } from '@/ruv/components/box';
import { IconButton } from '@/ruv/components/icon-button';
import { OverlayTitle } from '@/ruv/components/overlay-part';
import { useFormatMessage } from '@/state/intl/format-message';

/** On top of a sheet: what there is to choose, and the way out. */
export function SheetHeader({ title, onClose }: { title: string; onClose: () => void }) {
  const formatMessage = useFormatMessage();
  return (
    <HStack width="full" alignItems="center" px="$4" py="$2" gap="$2">
      <OverlayTitle variant="headerTwo" flex={1} mb="$0">
        {title}
      </OverlayTitle>
      <IconButton iconName="cancel" aria-label={formatMessage({ id: 'close' })} onPress={onClose} />
    </HStack>
  );
}
