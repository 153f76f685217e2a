import { Pressable, StyleSheet, Text, View } from 'react-native';

import { MenuSectionListItem } from '@/pages/menu/tiles/menu-section';
import { PlatformImage } from '@/platform/image';
import type { MainMenuNode } from '@/state/menu/unified/main-menu';
import { noop } from '@/utils/noop';

import { compareMounts, formatMoney } from '../compare-mounts';

interface TileProps {
  item: MainMenuNode;
}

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

compareMounts({ Bare, Card: MenuSectionListItem, createItem: createProduct, count: 50 });
