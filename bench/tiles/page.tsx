import '@/shell/install-styles';

import type { ComponentType, ReactNode } from 'react';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { MenuSectionListItem } from '@/pages/menu/tiles/menu-section';
import { PlatformImage } from '@/platform/image';
import { RuvProvider } from '@/ruv';
import { theme } from '@/ruv/themes/theme';
import { IntlContext } from '@/state/intl';
import { createFormatter, FormatterContext } from '@/state/intl/format-message';
import messages from '@/state/intl/messages/en-us';
import { FlagsLoadStatus, LdReactContext } from '@/state/launchdarkly';
import flags from '@/state/launchdarkly/default-flag-values';
import type { MainMenuNode } from '@/state/menu/unified/main-menu';
import { UIContext } from '@/state/ui';
import { noop } from '@/utils/noop';

const TILES = 50;
const WARM_UPS = 5;
const ROUNDS = 32;

interface TileProps {
  item: MainMenuNode;
}

const formatMoney = (cents: number) => `$${(cents / 100).toFixed(2)}`;

/** Every tile has another product in every round. */
const createProduct = (at: number, round: number): MainMenuNode => ({
  id: `item-${at}-${round}`,
  type: 'ITEM',
  name: `Burger ${at} of round ${round}`,
  image: { resource: { asset: { _id: `image-burger${at}-800x600-png` } }, description: '' },
  children: [],
  product: { price: 500 + at + round, calories: 300 + at },
});

const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 12,
    marginTop: 12,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: 'white',
  },
  frame: { width: 148, height: 132, overflow: 'hidden', backgroundColor: 'rgba(255, 170, 0, 0.2)' },
  picture: { width: '100%', height: '100%' },
  words: { flex: 1, paddingHorizontal: 12, gap: 8 },
  name: { fontFamily: 'Tessel', fontSize: 18, lineHeight: 20, color: '#502314' },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 12 },
  price: { fontFamily: 'Tessel-Bold', fontSize: 18, lineHeight: 24, color: '#502314' },
  calories: { fontFamily: 'Tessel-Sans', fontSize: 12, lineHeight: 16, color: 'rgba(0,0,0,0.7)' },
});

const Bare = ({ item: { name, image, product } }: TileProps) => (
  <Pressable role="link" style={styles.tile} onPress={noop}>
    <View style={styles.frame}>
      <PlatformImage
        source={{ uri: `https://nowhere.invalid/${image.resource.asset._id}` }}
        contentFit="cover"
        style={styles.picture}
      />
    </View>
    <View style={styles.words}>
      <Text numberOfLines={3} role="heading" style={styles.name}>
        {name}
      </Text>
      <View style={styles.facts}>
        <Text style={styles.price}>{formatMoney(product!.price)}</Text>
        <Text style={styles.calories}>{`${product!.calories} Cal`}</Text>
      </View>
    </View>
  </Pressable>
);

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
          <UIContext.Provider value={ui}>{children}</UIContext.Provider>
        </FormatterContext.Provider>
      </IntlContext.Provider>
    </LdReactContext.Provider>
  </RuvProvider>
);

function measure(Tile: ComponentType<TileProps>, round: number) {
  const container = document.body.appendChild(document.createElement('div'));
  const root = createRoot(container);
  const products = Array.from({ length: TILES }, (_, at) => createProduct(at, round));
  const start = performance.now();
  flushSync(() =>
    root.render(
      <App>
        {products.map((item) => (
          <Tile key={item.id} item={item} />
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

const tiles = { bare: Bare, app: MenuSectionListItem };
const times = { bare: [] as number[], app: [] as number[] };
const sizes = new Set<string>();
// By turns, so that both meet the same machine.
for (let round = -WARM_UPS; round < ROUNDS; round += 1) {
  for (const kind of ['bare', 'app'] as const) {
    const { mount, size } = measure(tiles[kind], round);
    sizes.add(size);
    if (round >= 0) times[kind].push(mount);
  }
}

if (sizes.size > 1) throw new Error(`The menus differ: ${[...sizes].join(' and ')}`);
Object.assign(globalThis, { measured: { bare: usual(times.bare), app: usual(times.app) } });
