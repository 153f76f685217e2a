import { reloadApp } from '@/platform/app-reload';
import { deviceStorage } from '@/platform/device-storage';
import { NativeAuthStorage } from '@/utils/cognito/native-auth-storage';
import { envPickerStorage } from '@/utils/environment';
import { WebLocalStorage } from '@/utils/local-storage';
import { noop } from '@/utils/noop';

/** Another environment knows neither this guest nor this cart. The pick itself goes too. */
export async function clearAllLocalDataForEnvSwitch(): Promise<void> {
  envPickerStorage?.clear();
  // The next start reads the store anew, so it has to be empty before the app reloads.
  await deviceStorage.clear().catch(noop);
  NativeAuthStorage.clear();
  WebLocalStorage.clearAll();
  WebLocalStorage.setCurrentVersion();
}

/** What was picked holds from the next start on. */
export const restartApp = (): void => reloadApp();
