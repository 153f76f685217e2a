import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';

import { HStack } from '@/ruv/components/box';
import { Input } from '@/ruv/components/input';
import { useFormatMessage } from '@/state/intl/format-message';

/** As many digits as the receipt's groups have. Some receipts end with one more. */
const LENGTHS = [5, 5, 5, 6] as const;
export const SHORTEST_CODE = 20;

/** A receipt's code in its groups: a full box leads to the next, an emptied one back. */
export function TransactionInputForm({ setCodeValue }: { setCodeValue: (code: string) => void }) {
  const formatMessage = useFormatMessage();
  const [texts, setTexts] = useState(() => LENGTHS.map(() => ''));
  const boxes = useRef<(TextInput | null)[]>([]);

  const change = (at: number, text: string) => {
    const length = LENGTHS[at] ?? 0;
    if (text.length > length) return;
    const next = texts.with(at, text);
    setTexts(next);
    setCodeValue(next.join(''));
    if (text.length === length) boxes.current[at + 1]?.focus();
    if (!text) boxes.current[at - 1]?.focus();
  };

  return (
    <HStack width="full" justifyContent="center" gap="$2">
      {LENGTHS.map((length, at) => (
        <Input
          key={at}
          ref={(box) => {
            boxes.current[at] = box;
          }}
          testID={`claim-code-${at + 1}`}
          aria-label={formatMessage({ id: 'claimCodeBox' }, { part: at + 1 })}
          value={texts[at]}
          maxLength={length}
          keyboardType="number-pad"
          autoFocus={at === 0}
          onChangeText={(text) => change(at, text)}
          flex={length}
          width="auto"
          maxWidth="96px"
          px="$1"
          textAlign="center"
        />
      ))}
    </HStack>
  );
}
