import type { UpdateState } from '@/platform/ota-updates';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { logger } from '@/utils/logger';

const running: UpdateState = {
  current: { updateId: 'new', isEmbeddedLaunch: false, createdAt: '2026-12-20', manifest: {} },
  isUpdateAvailable: true,
  lastCheckSinceStart: new Date(),
};
const older = { updateId: 'old', appVersion: '7.9.0', createdAt: '2026-11-01T00:00:00.000Z' };

it.each([
  ['a first run, with nothing to compare', null, ['[OTA] No updates found']],
  ['the first run of an update', older, ['[OTA] Update applied!']],
  ['a later run of it', { ...older, updateId: 'new' }, ['[OTA] No updates found']],
])('%s', async (_name, stored, messages) => {
  const info = jest.spyOn(logger, 'info').mockReset();
  WebLocalStorage.setItem(StorageKeys.LAST_VERSION_INFO, stored);

  // Each case is a start of its own.
  await jest.isolateModulesAsync(async () => {
    jest.doMock('@/utils/local-storage', () => ({ StorageKeys, WebLocalStorage }));
    jest.doMock('@/utils/logger', () => ({ logger }));
    const { logUpdate } = await import('./use-ota-logger');
    await logUpdate(running);
    await logUpdate(running);
  });

  expect(info.mock.calls.map(([record]) => (record as { message: string }).message)).toEqual(
    messages,
  );
  expect(WebLocalStorage.getItem(StorageKeys.LAST_VERSION_INFO)).toEqual({
    updateId: 'new',
    isEmbeddedLaunch: false,
    createdAt: '2026-12-20',
    appVersion: '8.0.0',
  });
});
