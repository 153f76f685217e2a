import { Box } from '@/ruv/components/box';

interface Props {
  isSelected: boolean;
  isDisabled?: boolean;
}

/** Shows a choice that the row around it makes. */
export const RadioIndicator = ({ isSelected, isDisabled = false }: Props) => (
  <Box
    width="20px"
    height="20px"
    borderRadius={10}
    borderWidth={isSelected ? 5 : 1}
    borderColor={isSelected ? 'black' : 'token.border-color-default'}
    bg={isDisabled ? 'token.background-input-disabled' : 'token.background-input'}
  />
);
