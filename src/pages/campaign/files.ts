import { showAlert } from '@/platform/alert';
import { doesFileExist, getDownloadFolder, moveFile, writeFile } from '@/platform/files';
import { shareFile } from '@/platform/share';
import { logger } from '@/utils/logger';

import { CampaignMessage } from './messages';

export interface SuccessMessage {
  title: string;
  message: string;
  /** What the alert's only button says. */
  closeLabel: string;
}

const EXTENSIONS: Record<string, string> = {
  'image/jpg': 'jpg',
  svg: 'svg',
  'image/svg+xml': 'svg',
  '@file/msword': 'doc',
  '@file/vnd.openxmlformats-officedocument.wordprocessingml.document': 'docx',
  '@file/plain': 'txt',
  'video/mp4': 'mp4',
  'application/pdf': 'pdf',
  'image/png': 'png',
};

/** Common types whose own name is no extension. */
const FURTHER_EXTENSIONS: Record<string, string> = { 'image/jpeg': 'jpg', 'text/plain': 'txt' };

const getMediaType = (text: string): string => /^([^;]+):([^;]+)/.exec(text)?.[2] ?? '';

/** Whether a text carries the file itself. */
export const isBase64 = (text: string): boolean => text.startsWith('data:');

export const getBase64Type = (text: string): string | undefined => EXTENSIONS[getMediaType(text)];

export function getFileExtension(text: string): string {
  if (isBase64(text)) {
    const type = getMediaType(text);
    return getBase64Type(text) ?? FURTHER_EXTENSIONS[type] ?? type.replace(/^.*\W/, '');
  }
  return text.slice(text.lastIndexOf('.') + 1).replace(/\?.*/, '');
}

export function extractNameAndFileType(address: string) {
  const fileNameWithExtension = address.slice(address.lastIndexOf('/') + 1);
  const dot = fileNameWithExtension.lastIndexOf('.');
  return {
    fileName: dot < 0 ? fileNameWithExtension : fileNameWithExtension.slice(0, dot),
    fileType: dot < 0 ? '' : fileNameWithExtension.slice(dot + 1),
    fileNameWithExtension,
  };
}

/** A query may hold slashes of its own. */
const getName = (address: string): string =>
  extractNameAndFileType(address.replace(/[?#].*/, '')).fileNameWithExtension;

/**
 * A page may name any address, but gets only what is on the web. The phone's `fetch` reads the app's
 * own files at addresses that begin with "http://filesystem.local", and takes "ｆ" for an "f".
 */
function toWebAddress(address: string): string {
  const { protocol, hostname, href } = new URL(address);
  const isOnWeb = /^(?!filesystem\.local)[\w.:[\]-]+$/.test(hostname);
  if (protocol === 'https:' || (protocol === 'http:' && isOnWeb)) return href;
  throw new Error(`Not an address of the web: ${address}`);
}

const readAsDataUrl = (content: Blob): Promise<string> =>
  new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(content);
  });

/** The file behind an address, as a data URL. */
async function assetUrlToBase64(address: string): Promise<string> {
  const response = await fetch(toWebAddress(address));
  if (!response.ok) throw new Error(`Status ${response.status} for ${address}`);
  return readAsDataUrl(await response.blob());
}

const getContent = (dataUrl: string): string => dataUrl.slice(dataUrl.indexOf(',') + 1);

const tellSuccess = ({ title, message, closeLabel }: SuccessMessage): void =>
  showAlert({ title, message, buttons: [{ text: closeLabel }] });

interface Download {
  url: string;
  successDownloadMessage?: SuccessMessage;
}

/** Keeps a file where the guest finds it. */
export async function downloadFileFromUrl({
  url,
  successDownloadMessage,
}: Download): Promise<boolean> {
  try {
    const isFile = isBase64(url);
    const name = isFile ? `temp${Date.now()}.${getFileExtension(url)}` : Date.now() + getName(url);
    const data = isFile ? url : await assetUrlToBase64(url);
    await writeFile(`${getDownloadFolder()}/${name}`, getContent(data));
    if (successDownloadMessage) tellSuccess(successDownloadMessage);
    return true;
  } catch (error) {
    logger.error({ error, message: 'Failed to download file from campaign on app' });
    return false;
  }
}

/** Hands a file to another app, or gives false; a text that is none is left alone. */
export async function handleShare({ message, data }: { message: string; data: string }) {
  if (!isBase64(data) && !data.startsWith('http')) return true;
  try {
    await shareFile(
      isBase64(data)
        ? { name: `temp${Date.now()}.${getFileExtension(data)}`, base64: getContent(data) }
        : {
            name: getName(data) || new URL(data).hostname,
            base64: getContent(await assetUrlToBase64(data)),
            title: message,
          },
    );
    return true;
  } catch (error) {
    logger.error({
      error,
      message: 'Failed to share asset from campaign',
      campaignMessage: CampaignMessage.share.source,
    });
    return false;
  }
}

async function createUniqueFileName(folder: string, name: string): Promise<string> {
  const { fileName, fileType } = extractNameAndFileType(name);
  let free = name;
  for (let n = 1; await doesFileExist(`${folder}/${free}`); n += 1) {
    free = fileType ? `${fileName}-${n}.${fileType}` : `${name}-${n}`;
  }
  return free;
}

interface Save extends Download {
  fileName: string;
}

/** Moves a file of this device into the download folder, beside others of its name. */
export async function saveFile({ url, fileName, successDownloadMessage }: Save): Promise<boolean> {
  if (!successDownloadMessage) return false;
  try {
    const folder = getDownloadFolder();
    const name = await createUniqueFileName(folder, fileName);
    await moveFile(url.replace(/^file:\/\//, ''), `${folder}/${name}`);
    tellSuccess(successDownloadMessage);
    return true;
  } catch (error) {
    logger.error({ error, message: 'Failed to save downloaded file on Android' });
    return false;
  }
}
