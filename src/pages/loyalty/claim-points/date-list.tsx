import { useState } from 'react';

import { AccordionItem, IconType } from '@/components/accordion/accordion';
import { Box } from '@/ruv/components/box';
import { Radio } from '@/ruv/components/radio';

interface Props {
  title: string;
  options: readonly { value: string; label: string }[];
  onChange: (value: string) => void;
}

/** The days to choose from, behind their title. */
export function TransactionDateInputForm({ title, options, onChange }: Props) {
  const [chosen, setChosen] = useState('');
  const choose = (value: string) => {
    setChosen(value);
    onChange(value);
  };
  return (
    <Box
      width="full"
      borderWidth={1}
      borderColor="token.border-color-default"
      borderRadius="xl"
      bg="white"
      overflow="hidden"
    >
      <AccordionItem
        title={title}
        iconType={IconType.ARROW}
        contentWrapper={Box}
        _accordionActivatorButton={ALIGNED}
      >
        <Radio.Group
          name="transactionDateRadio"
          aria-label="transaction date input"
          value={chosen}
          onChange={choose}
        >
          {options.map(({ value, label }) => (
            <Box key={value} borderTopWidth={1} borderColor="token.border-color-default" p="$3">
              <Radio value={value} style={MARK_AT_THE_END}>
                {label}
              </Radio>
            </Box>
          ))}
        </Radio.Group>
      </AccordionItem>
    </Box>
  );
}

const ALIGNED = { px: '$3' } as const;
const MARK_AT_THE_END = { flexDirection: 'row-reverse', justifyContent: 'space-between' } as const;
