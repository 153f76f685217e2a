import { setStringAsync } from 'expo-clipboard';

/** Whether the text can now be pasted elsewhere. A page in the background may be refused. */
export const copyToClipboard = (text: string): Promise<boolean> =>
  setStringAsync(text).catch(() => false);
