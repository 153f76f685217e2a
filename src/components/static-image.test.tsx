import { screen } from '@testing-library/react-native';

import '@/ruv/themes/theme';
import { StaticImages } from '@/state/content/static-images';

import { renderInApp } from '../../tools/jest/render-in-app';

import { StaticImage } from './static-image';

const lottie = { asset: { url: 'https://content.test/fries.json' } };
const image = { asset: { _id: 'image-a-80x40-png' } };

jest.mock('@/generated/sanity-graphql', () => ({
  useFeatureStaticImagesQuery: () => ({
    data: { FeatureStaticImages: { staticImagesList: mockList } },
  }),
}));
const mockList = [
  { uniqueId: 'confetti-fries', lottie, image },
  { uniqueId: 'favorite-loader', image },
  { uniqueId: 'dot-loader' },
];

test('an animation goes before an image, and what the service lacks is not there', () => {
  renderInApp(<StaticImage source={StaticImages.ConfettiFries} alt="Hooray" />);
  screen.getByLabelText('Hooray');
  expect(screen.queryByTestId('picture-img')).toBeNull();

  renderInApp(<StaticImage source={StaticImages.FavoriteLoader} />);
  screen.getByTestId('picture-img');

  for (const source of [StaticImages.DotLoader, StaticImages.LocationPermissions]) {
    renderInApp(<StaticImage source={source} />);
    expect(screen.toJSON()).toBeNull();
  }
});
