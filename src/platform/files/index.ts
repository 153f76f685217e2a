import { PermissionsAndroid, Platform } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';

const { fs } = ReactNativeBlobUtil;
const { WRITE_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS;
/** From this version on, an app may add files to the public folders without asking. */
const ANDROID_11 = 30;

/** The folder in which the guest finds what they have downloaded. */
export const getDownloadFolder = (): string => fs.dirs.LegacyDownloadDir;

/** Where files may stay until the system needs the room. */
export const getCacheFolder = (): string => fs.dirs.CacheDir || fs.dirs.DocumentDir;

async function askForPublicFolders(): Promise<void> {
  if (Number(Platform.Version) >= ANDROID_11) return;
  await PermissionsAndroid.request(WRITE_EXTERNAL_STORAGE);
}

/** Replaces a file of that name. */
export async function writeFile(path: string, base64: string): Promise<void> {
  if (path.startsWith(getDownloadFolder())) await askForPublicFolders();
  await fs.writeFile(path, base64, 'base64');
}

export const doesFileExist = (path: string): Promise<boolean> => fs.exists(path);

/** The public folders lie on another disk, where no file can be renamed to. */
export async function moveFile(from: string, to: string): Promise<void> {
  await askForPublicFolders();
  await fs.cp(from, to);
  await fs.unlink(from);
}
