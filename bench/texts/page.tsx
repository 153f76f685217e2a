import { StyleSheet, Text, View } from 'react-native';

import { TextWidget } from '@/pages/static-page/widgets/text';
import { noop } from '@/utils/noop';

import { compareMounts } from '../compare-mounts';

interface TextProps {
  item: { heading: string; about: string };
}

const block = (style: string, children: object[], markDefs: object[] = []) => ({
  _type: 'block',
  style,
  markDefs,
  children: children.map((span, at) => ({ _key: String(at), marks: [], ...span })),
});

const Widget = ({ item: { heading, about } }: TextProps) => (
  <TextWidget
    pageSlug="terms"
    widget={
      {
        _type: 'localeBlockTextWidget',
        localeBlockTextContent: {
          localeRaw: [
            block('h2', [{ text: heading }]),
            block('normal', [{ text: about }, { text: 'It counts.', marks: ['strong'] }]),
            block(
              'normal',
              [{ text: 'More is in ' }, { text: 'our terms', marks: ['terms'] }],
              [{ _key: 'terms', _type: 'link', href: '/terms' }],
            ),
          ],
        },
      } as never
    }
  />
);

const styles = StyleSheet.create({
  text: { width: '100%', marginHorizontal: 'auto', marginBottom: 24 },
  heading: {
    marginTop: 40,
    fontFamily: 'Tessel',
    fontSize: 24,
    lineHeight: 29,
    textAlign: 'center',
    color: '#502314',
  },
  paragraph: {
    marginTop: 32,
    fontFamily: 'Tessel-Sans',
    fontSize: 16,
    lineHeight: 24,
    color: '#502314',
  },
  strong: { fontFamily: 'Tessel-Bold' },
  link: { fontFamily: 'Tessel-Sans', fontSize: 15, lineHeight: 20 },
  linkText: { fontSize: 16, textDecorationLine: 'underline' },
});

const Bare = ({ item: { heading, about } }: TextProps) => (
  <View style={styles.text}>
    <View>
      <Text role="heading" aria-level={2} style={styles.heading}>
        {heading}
      </Text>
      <Text style={styles.paragraph}>
        {about}
        <Text style={styles.strong}>It counts.</Text>
      </Text>
      <Text style={styles.paragraph}>
        {'More is in '}
        <Text role="link" style={styles.link} onPress={noop}>
          <Text numberOfLines={1} style={styles.linkText}>
            our terms
          </Text>
        </Text>
      </Text>
    </View>
  </View>
);

compareMounts({
  Bare,
  Card: Widget,
  createItem: (at, round) => ({
    heading: `Orders ${at}`,
    about: `Order ${at} of round ${round}. `,
  }),
  count: 60,
});
