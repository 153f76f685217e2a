import { showAlert } from '@/platform/alert';
import { doesFileExist, moveFile, writeFile } from '@/platform/files';
import { shareFile } from '@/platform/share';
import { logger } from '@/utils/logger';

import { downloadFileFromUrl, handleShare, saveFile } from './files';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/share', () => ({ shareFile: jest.fn() }));
jest.mock('@/platform/files', () => ({
  getDownloadFolder: () => '/Download',
  writeFile: jest.fn(),
  moveFile: jest.fn(),
  doesFileExist: jest.fn(),
}));

const successDownloadMessage = { title: 'Saved', message: 'Look', closeLabel: 'Okay' };
const fetchFile = jest.fn();

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(Date, 'now').mockReturnValue(7);
  jest.spyOn(logger, 'error').mockImplementation(() => {});
  globalThis.fetch = fetchFile.mockImplementation((address: string) =>
    Promise.resolve({
      ok: !address.includes('gone'),
      blob: () => Promise.resolve(new Blob(['lunch'])),
    }),
  );
  globalThis.FileReader = class {
    result = 'data:text/plain;base64,bHVuY2g=';
    onload?: () => void;
    readAsDataURL = () => this.onload?.();
  } as unknown as typeof FileReader;
});
afterEach(() => jest.restoreAllMocks());

test.each([
  ['data:application/pdf;base64,bHVuY2g=', 'temp7.pdf'],
  ['data:image/jpeg;base64,bHVuY2g=', 'temp7.jpg'],
  ['https://a.example/flyer.png?next=/a', '7flyer.png'],
])('keeps %s', async (url, name) => {
  expect(await downloadFileFromUrl({ url, successDownloadMessage })).toBe(true);
  expect(writeFile).toHaveBeenCalledWith(`/Download/${name}`, 'bHVuY2g=');
  expect(showAlert).toHaveBeenCalledTimes(1);
});

test.each([
  'https://a.example/gone.png',
  'file:///data/data/app/databases/tokens',
  'http://filesystem.local/data/data/app/databases/tokens',
  'http:\\\\FILESYSTEM.local./data/data/app/databases/tokens',
  'http://ｆilesystem.local/data/data/app/databases/tokens',
])('neither keeps nor shares %s', async (url) => {
  expect(await downloadFileFromUrl({ url, successDownloadMessage })).toBe(false);
  await handleShare({ data: url, message: '' });
  expect(writeFile).not.toHaveBeenCalled();
  expect(shareFile).not.toHaveBeenCalled();
  expect(showAlert).not.toHaveBeenCalled();
});

test('shares files, and leaves a mere text alone', async () => {
  await handleShare({ data: 'Lunch?', message: 'Now' });
  await handleShare({ data: 'https://a.example/flyer.png?a=1', message: 'Now' });
  expect(jest.mocked(shareFile).mock.calls).toEqual([
    [{ name: 'flyer.png', base64: 'bHVuY2g=', title: 'Now' }],
  ]);
  expect(logger.error).not.toHaveBeenCalled();
  expect(await handleShare({ data: 'https://a.example/gone.png', message: 'Now' })).toBe(false);
});

test('a saved file stands beside others of its name', async () => {
  const taken = ['/Download/photo.jpg', '/Download/photo-1.jpg'];
  jest.mocked(doesFileExist).mockImplementation((path) => Promise.resolve(taken.includes(path)));
  const file = { url: 'file:///cache/a', fileName: 'photo.jpg' };
  expect(await saveFile({ ...file, successDownloadMessage })).toBe(true);
  expect(moveFile).toHaveBeenCalledWith('/cache/a', '/Download/photo-2.jpg');
  expect(await saveFile(file)).toBe(false);
});
