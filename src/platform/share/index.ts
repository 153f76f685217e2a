import { shareAsync } from 'expo-sharing';

import { getCacheFolder, writeFile } from '@/platform/files';

export interface SharedFile {
  name: string;
  base64: string;
  /** Above the list of apps, where the system shows one. */
  title?: string;
}

/** Opens the system's share sheet, which takes files of this device only. */
export async function shareFile({ name, base64, title }: SharedFile): Promise<void> {
  const path = `${getCacheFolder()}/${name}`;
  await writeFile(path, base64);
  await shareAsync(`file://${encodeURI(path)}`, { dialogTitle: title }).catch(
    (error: { code?: string }) => {
      // Pressed again, while the sheet was open.
      if (error.code !== 'ERR_SHARING_IN_PROGRESS') throw error;
    },
  );
}
