import { Pressable, StyleSheet, Text, View } from 'react-native';

import {
  OfferListItem,
  type OfferListItemContent,
} from '@/pages/loyalty/offers/cards/offer-list-item';
import { PlatformImage } from '@/platform/image';
import { noop } from '@/utils/noop';

import { compareMounts } from '../compare-mounts';

interface CardProps {
  item: OfferListItemContent;
}

const createOffer = (at: number, round: number): OfferListItemContent => ({
  name: `Offer ${at} of round ${round}`,
  description: 'A burger for you, fries to share.',
  image: { asset: { _id: `image-offer${at}-800x600-png` } },
});

const styles = StyleSheet.create({
  card: {
    borderRadius: 16,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: 'rgba(0,0,0,0.1)',
    backgroundColor: 'white',
  },
  content: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingRight: 12 },
  ground: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    padding: 12,
    backgroundColor: 'rgba(255, 170, 0, 0.2)',
  },
  frame: { width: 97, height: 97, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  words: { flex: 1, gap: 4, paddingVertical: 12 },
  name: { fontFamily: 'Tessel', fontSize: 16, lineHeight: 20, color: '#502314' },
  description: { fontFamily: 'Tessel-Sans', fontSize: 12, lineHeight: 16, color: '#502314' },
});

const Bare = ({ item: { name, description, image } }: CardProps) => (
  <View style={styles.card}>
    <Pressable role="button" style={styles.content} onPress={noop}>
      <View style={styles.ground}>
        <View style={styles.frame}>
          <PlatformImage
            source={{ uri: `https://nowhere.invalid/${image?.asset?._id}` }}
            contentFit="contain"
            style={styles.picture}
          />
        </View>
      </View>
      <View style={styles.words}>
        <Text numberOfLines={2} role="heading" style={styles.name}>
          {name}
        </Text>
        <Text numberOfLines={2} style={styles.description}>
          {description}
        </Text>
      </View>
    </Pressable>
  </View>
);

const Card = ({ item }: CardProps) => <OfferListItem {...item} id={item.name} onPress={noop} />;

compareMounts({ Bare, Card, createItem: createOffer, count: 100 });
