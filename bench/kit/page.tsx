import '@/shell/install-styles';

import { type ComponentType } from 'react';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { StyleSheet, Text as BareText, View } from 'react-native';

import { Box, RuvProvider, Text } from '@/ruv';
import { theme } from '@/ruv/themes/theme';

const ROWS = 1000;
const WARM_UPS = 5;
const ROUNDS = 32;

interface RowProps {
  name: string;
  price: string;
  isChosen: boolean;
}

const KitRow = Box.withConfig({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  px: '$4',
  py: '$2',
  bg: 'white',
});
const Name = Text.withConfig({ variant: 'copyTwo', color: 'token.text-default' });
const Price = Box.withConfig({
  px: '$4',
  py: '$2',
  borderRadius: 'full',
  bg: 'token.background-active',
});
const PriceLabel = Text.withConfig({
  variant: 'headerFourLook',
  color: 'token.text-reversed',
  mb: 0,
});

const OfKit = ({ name, price, isChosen }: RowProps) => (
  <KitRow bg={isChosen ? 'token.background-default' : 'white'}>
    <Name>{name}</Name>
    <Price opacity={isChosen ? 1 : 0.5}>
      <PriceLabel>{price}</PriceLabel>
    </Price>
  </KitRow>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: '#fff',
  },
  chosenRow: { backgroundColor: '#F8F1E7' },
  name: { fontFamily: 'Tessel-RegularSans', fontSize: 12, lineHeight: 16, color: '#502314' },
  price: {
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 9999,
    backgroundColor: 'rgb(214,35,0)',
    opacity: 0.5,
  },
  chosenPrice: { opacity: 1 },
  priceLabel: { fontFamily: 'Tessel-Regular', fontSize: 13, lineHeight: 16, color: '#F8F1E7' },
});

const Bare = ({ name, price, isChosen }: RowProps) => (
  <View style={[styles.row, isChosen && styles.chosenRow]}>
    <BareText style={styles.name}>{name}</BareText>
    <View style={[styles.price, isChosen && styles.chosenPrice]}>
      <BareText style={styles.priceLabel}>{price}</BareText>
    </View>
  </View>
);

/** Every row has a new name, price and look in every round. */
const List = ({ Row, round }: { Row: ComponentType<RowProps>; round: number }) => (
  <RuvProvider theme={theme}>
    {Array.from({ length: ROWS }, (_, at) => (
      <Row
        key={at}
        name={`Burger ${at} of round ${round}`}
        price={`$${(at + round) / 100}`}
        isChosen={(at + round) % 2 === 0}
      />
    ))}
  </RuvProvider>
);

function measure(Row: ComponentType<RowProps>) {
  const container = document.body.appendChild(document.createElement('div'));
  const root = createRoot(container);
  const time = (round: number) => {
    const start = performance.now();
    flushSync(() => root.render(<List Row={Row} round={round} />));
    return performance.now() - start;
  };
  const mount = time(0);
  const update = time(1);
  const size = `${container.querySelectorAll('*').length} elements, ${container.offsetHeight} px`;
  root.unmount();
  container.remove();
  return { mount, update, size };
}

/** The lower quartile: whatever else the machine does only adds to a time. */
const usual = (values: number[]) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 4)] ?? Number.NaN;

const rows = { bare: Bare, kit: OfKit };
const times = { bare: [] as ReturnType<typeof measure>[], kit: [] as ReturnType<typeof measure>[] };
// By turns, so that both meet the same machine.
for (let round = -WARM_UPS; round < ROUNDS; round += 1) {
  for (const kind of ['bare', 'kit'] as const) {
    const measured = measure(rows[kind]);
    if (round >= 0) times[kind].push(measured);
  }
}

const usualTimes = (kind: keyof typeof times) => ({
  mount: usual(times[kind].map(({ mount }) => mount)),
  update: usual(times[kind].map(({ update }) => update)),
});
const sizes = new Set([...times.bare, ...times.kit].map(({ size }) => size));
if (sizes.size > 1) throw new Error(`The lists differ: ${[...sizes].join(' and ')}`);
Object.assign(globalThis, { measured: { bare: usualTimes('bare'), kit: usualTimes('kit') } });
