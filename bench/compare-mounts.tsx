import '@/shell/install-styles';

import type { ComponentType, ReactNode } from 'react';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';

import { RuvProvider } from '@/ruv';
import { theme } from '@/ruv/themes/theme';
import { IntlContext } from '@/state/intl';
import { createFormatter, FormatterContext } from '@/state/intl/format-message';
import messages from '@/state/intl/messages/en-us';
import { FlagsLoadStatus, LdReactContext } from '@/state/launchdarkly';
import flags from '@/state/launchdarkly/default-flag-values';
import { MoneyContext } from '@/state/ui/money';
import { noop } from '@/utils/noop';

const WARM_UPS = 5;
const ROUNDS = 32;

export const formatMoney = (cents: number) => `$${(cents / 100).toFixed(2)}`;

const flagService = {
  flags,
  flagOverrides: {},
  areFlagsFullyLoaded: true,
  flagsLoadStatus: FlagsLoadStatus.Network,
  ldUserIsAuthenticated: false,
  isInitialized: true,
  updateLDUser: async () => ({}),
  updateUserStore: async () => {},
  updateUserLocale: noop,
  login: noop,
  logout: noop,
};
const intl = { locale: 'en-US', language: 'en', region: 'US' } as never;
const ui = { formatCurrencyForLocale: formatMoney } as never;
const formatter = createFormatter('en-US', messages);

const App = ({ children }: { children: ReactNode }) => (
  <RuvProvider theme={theme}>
    <LdReactContext.Provider value={flagService}>
      <IntlContext.Provider value={intl}>
        <FormatterContext.Provider value={formatter}>
          <MoneyContext.Provider value={ui}>{children}</MoneyContext.Provider>
        </FormatterContext.Provider>
      </IntlContext.Provider>
    </LdReactContext.Provider>
  </RuvProvider>
);

interface Comparison<Item> {
  /** The same tree in React Native's own views. */
  Bare: ComponentType<{ item: Item }>;
  Card: ComponentType<{ item: Item }>;
  /** Every card has something else in every round. */
  createItem: (at: number, round: number) => Item;
  count: number;
}

function measure<Item>(
  Card: ComponentType<{ item: Item }>,
  { createItem, count }: Comparison<Item>,
  round: number,
) {
  const container = document.body.appendChild(document.createElement('div'));
  const root = createRoot(container);
  const items = Array.from({ length: count }, (_, at) => createItem(at, round));
  const start = performance.now();
  flushSync(() =>
    root.render(
      <App>
        {items.map((item, at) => (
          <Card key={at} item={item} />
        ))}
      </App>,
    ),
  );
  const mount = performance.now() - start;
  const size = `${container.querySelectorAll('*').length} elements, ${container.offsetHeight} px`;
  root.unmount();
  container.remove();
  return { mount, size };
}

/** The lower quartile: whatever else the machine does only adds to a time. */
const usual = (values: number[]) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 4)] ?? Number.NaN;

/** Leaves what it takes to mount the cards where the benchmark reads it. */
export function compareMounts<Item>(comparison: Comparison<Item>): void {
  const cards = { bare: comparison.Bare, app: comparison.Card };
  const times = { bare: [] as number[], app: [] as number[] };
  const sizes = new Set<string>();
  // By turns, so that both meet the same machine.
  for (let round = -WARM_UPS; round < ROUNDS; round += 1) {
    for (const kind of ['bare', 'app'] as const) {
      const { mount, size } = measure(cards[kind], comparison, round);
      sizes.add(size);
      if (round >= 0) times[kind].push(mount);
    }
  }

  if (sizes.size > 1) throw new Error(`The lists differ: ${[...sizes].join(' and ')}`);
  Object.assign(globalThis, { measured: { bare: usual(times.bare), app: usual(times.app) } });
}
