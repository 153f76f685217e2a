import { editPhoto } from '@/platform/camera/edit-photo';

import { FlipMode, normalizeCameraOptions, PhotoFormat } from './options';
import { getNormalizedImage, getPhotoManipulationConfig, processPhoto } from './process-photo';

jest.mock('@/platform/camera/edit-photo', () => ({ editPhoto: jest.fn() }));

const DEFAULTS = { format: 'jpeg', maxSize: 3, maxWidth: 1080, maxHeight: 1920 };
const PHOTO = { uri: 'file:///cache/a.JPG?1', base64: 'AAAA', width: 3024, height: 4032 };
const { Front, Back } = FlipMode;

test.each([
  ['', DEFAULTS],
  ['a::b"}', DEFAULTS],
  ['null', DEFAULTS],
  ['{"enablePreview":true}', { enablePreview: true }],
  // A page's object would stop the screen that shows it.
  ['{"promptText":{},"maxWidth":"1","format":"gif","flippable":true}', { flippable: true }],
  ['5', {}],
])('options %j', (text, expected) => {
  expect(normalizeCameraOptions(text)).toEqual(expected);
});

test('a photo is changed only as far as the page asks', () => {
  const { JPEG, PNG } = PhotoFormat;
  const small = { ...PHOTO, width: 1000, height: 1500 };
  const resize = { width: 1080, height: 1920 };
  const jpeg = { format: 'jpeg', base64: true };
  expect(getPhotoManipulationConfig(PHOTO, Back, JPEG, 3, 1080, 1920)).toEqual({
    configuration: [{ resize }],
    saveOption: jpeg,
  });
  expect(getPhotoManipulationConfig(small, Front, PNG, 3, 1080, 1920, true)).toEqual({
    configuration: [{ rotate: 180 }, { flip: 'vertical' }],
    saveOption: { ...jpeg, format: 'png' },
  });
  expect(getPhotoManipulationConfig(PHOTO, Front)).toEqual({ configuration: [], saveOption: jpeg });
  const ofMegabytes = (bytes: number) => ({ ...PHOTO, base64: 'A'.repeat((bytes * 4) / 3) });
  const { saveOption: kept } = getPhotoManipulationConfig(ofMegabytes(3_145_728), Back, JPEG, 3);
  const { saveOption: large } = getPhotoManipulationConfig(ofMegabytes(3_145_731), Back, JPEG, 3);
  expect([kept.compress, large.compress]).toEqual([undefined, 0.8]);
});

test('without an edited photo the page gets the one that was taken', async () => {
  expect(await processPhoto(PHOTO, Back)).toBe('AAAA');
  jest.mocked(editPhoto).mockResolvedValue('BBBB');
  expect(await processPhoto(PHOTO, Back)).toBe('BBBB');
});

test('an overlay without a head is a PNG', () => {
  expect(getNormalizedImage('AAAA')).toBe('data:image/png;base64,AAAA');
  expect(getNormalizedImage('https://a.example/b.png')).toBe('https://a.example/b.png');
});
