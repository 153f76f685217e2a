import { fireEvent, screen } from '@testing-library/react-native';

import '@/ruv/themes/theme';

import { renderInApp } from '../../../tools/jest/render-in-app';

import { getWidthStep } from './source';

import { Picture, type PictureProps } from '.';

jest.mock('@/platform/device-display', () => ({ androidApiLevel: () => 31, pixelRatio: () => 3 }));

const image = (name: string, format = 'png') => ({
  asset: { _id: `image-${name}-800x400-${format}`, metadata: { blurHash: 'LKO2' } },
});
const picture = () => screen.getByTestId('picture-img');
const address = () => {
  const source = [picture().props.source].flat()[0] as { uri: string };
  return new URL(source.uri);
};

test.each<[string, PictureProps, string, Record<string, string>]>([
  [
    'as wide as its frame',
    { image: image('a'), width: '343px' },
    'a-800x400.png',
    { w: '1050', q: '75', fit: 'max', auto: 'format' },
  ],
  [
    'as it is when it is a vector',
    { image: image('b', 'svg'), width: '50px' },
    'b-800x400.svg',
    {},
  ],
  [
    'in the quality asked for',
    { image: image('c', 'gif'), width: '50px', quality: 30 },
    'c-800x400.gif',
    { w: '150', q: '30', fit: 'max', auto: 'format' },
  ],
])('a picture is fetched %s', (_name, props, file, options) => {
  renderInApp(<Picture {...props} />, { flags: { 'sanity-project-id': 'project' } });
  expect(address().pathname).toMatch(new RegExp(`/images/project/.*/${file}$`));
  expect(Object.fromEntries(address().searchParams)).toEqual(options);
});

test('widths go in steps, odd ones to the middle', () => {
  const widths = [0, 50, 51, 450.5, 500, 600, 601];
  expect(widths.map(getWidthStep)).toEqual([350, 50, 150, 350, 550, 650, 900]);
});

test('a picture is fetched once, and a new one forgets that the last one failed', () => {
  const { rerender } = renderInApp(<Picture image={image('a')} width="full" />);
  const first = address().href;
  fireEvent(picture().parent!.parent!, 'layout', {
    nativeEvent: { layout: { width: 90, height: 45 } },
  });
  expect(address().href).toBe(first);

  const failed = address().href;
  fireEvent(picture(), 'error', { nativeEvent: { error: 'gone' } });
  expect(JSON.stringify(picture().props.source)).not.toContain(failed);
  rerender(<Picture image={image('b')} width="full" />);
  expect(address().pathname).toMatch(/b-800x400.png$/);
});

test('children without a picture stand alone', () => {
  renderInApp(<Picture testID="frame" image={null} />);
  expect(screen.toJSON()).toBeNull();
});
