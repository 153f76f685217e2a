import { buildFileUrl } from './build-file-url';

test('the address of a file, or none for what is no file', () => {
  expect(buildFileUrl('file-heart-json', 'p1')).toMatch(/\/files\/p1\/[^/]+\/heart\.json$/);
  expect(buildFileUrl('file-heart-json', '')).toBe('');
  for (const reference of [null, 'image-heart-json', 'file-heart']) {
    expect(buildFileUrl(reference, 'p1')).toBe('');
  }
});
