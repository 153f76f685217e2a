import {
  ActionButton,
  ActionButtonSizes,
  ActionButtonVariants,
} from '@/ruv/components/action-button';
import { HStack } from '@/ruv/components/box';
import { useFormatMessage } from '@/state/intl/format-message';

const Action = ActionButton.withConfig({
  size: ActionButtonSizes.SMALL,
  variant: ActionButtonVariants.TEXT_ONLY,
  minHeight: '48px',
});

interface Props {
  /** What they act on, for guests who can't see it. */
  name: string;
  showEdit?: boolean;
  onEdit: () => void;
  onRemove: () => void;
}

/** What can be done to a favourite or to a line of it. */
export function ItemActions({ name, showEdit = true, onEdit, onRemove }: Props) {
  const formatMessage = useFormatMessage();
  const [edit, remove] = [formatMessage({ id: 'edit' }), formatMessage({ id: 'remove' })];
  return (
    <HStack>
      {showEdit ? (
        <Action aria-label={`${edit} ${name}`} onPress={onEdit}>
          {edit}
        </Action>
      ) : null}
      <Action aria-label={`${remove} ${name}`} onPress={onRemove}>
        {remove}
      </Action>
    </HStack>
  );
}
