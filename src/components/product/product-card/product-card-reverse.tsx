import Animated, { FlipInYRight } from 'react-native-reanimated';

import { VStack } from '@/ruv/components/box';
import { Pressable } from '@/ruv/components/pressable';
import { Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage } from '@/state/intl/format-message';

import { PRODUCT_CARD_PADDING, PRODUCT_CARD_WIDTH, ProductCardContainer } from './card-pieces';

export interface ProductCardOption {
  label: string;
  /** What it costs more. */
  labelSuffix?: string;
  value: string;
}

const Option = Pressable.withConfig<{ isChecked: boolean; isFirst: boolean }>(
  ({ isChecked, isFirst }) => ({
    flexGrow: 1,
    flexBasis: 0,
    minHeight: '32px',
    px: '$1',
    justifyContent: 'center',
    bg: isChecked ? primitive.zu.$dodBrown : 'white',
    borderTopWidth: isFirst ? 0 : 1,
    borderColor: primitive.$blackOpacity10,
  }),
);

interface OptionsProps {
  options: readonly ProductCardOption[];
  selectedValue: string;
  onChange: (value: string) => void;
}

function ProductCardOptions({ options, selectedValue, onChange }: OptionsProps) {
  const formatMessage = useFormatMessage();
  return options.map(({ label, labelSuffix = '', value }, index) => {
    const isChecked = value === selectedValue;
    const text = `${label} ${labelSuffix}`.trim();
    return (
      <Option
        key={value}
        isChecked={isChecked}
        isFirst={index === 0}
        role="checkbox"
        aria-checked={isChecked}
        aria-label={`${formatMessage({ id: 'option' })} ${text}`}
        onPress={() => onChange(value)}
      >
        <Text
          variant="copyTwo"
          bold
          textAlign="center"
          color={isChecked ? 'white' : primitive.zu.$dodBrown}
        >
          {text}
        </Text>
      </Option>
    );
  });
}

interface ReverseProps {
  isSelected: boolean;
  /** That of the front, in px: the row stays as it is. */
  height: number;
  options: readonly ProductCardOption[];
  selection: string;
  onOptionPress: (value: string) => void;
}

/** What a card asks on its back: how much of it the guest would like. */
export const ProductCardReverse = ({
  isSelected,
  height,
  options,
  selection,
  onOptionPress,
}: ReverseProps) => (
  <VStack width={PRODUCT_CARD_WIDTH} minHeight={`${height}px`} p={PRODUCT_CARD_PADDING}>
    <Animated.View entering={FlipInYRight} style={{ flexGrow: 1 }}>
      <ProductCardContainer isSelected={isSelected}>
        <ProductCardOptions options={options} selectedValue={selection} onChange={onOptionPress} />
      </ProductCardContainer>
    </Animated.View>
  </VStack>
);
