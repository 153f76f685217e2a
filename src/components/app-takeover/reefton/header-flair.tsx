import { Image, StyleSheet, View } from 'react-native';

import goldFlower from './flower-gold.webp';
import lilacFlower from './flower-lilac.webp';
import pinkFlower from './flower-pink.webp';

/** Flowers over the bar of a product's page; a press goes through to its buttons. */
export const HeaderFlair = () => (
  <View style={styles.area} aria-hidden>
    <Image source={pinkFlower} style={[styles.flower, styles.left]} />
    <Image source={goldFlower} style={[styles.flower, styles.middle]} />
    <Image source={lilacFlower} style={[styles.flower, styles.right]} />
  </View>
);

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  flower: { position: 'absolute' },
  left: { width: 46, height: 46, left: '-1%', top: '10%' },
  middle: { width: 80, height: 80, left: '25%', top: '-25%' },
  right: { width: 50, height: 50, right: '12%', top: '-20%' },
});
