/** The browser chooses the folder by itself. */
export const getDownloadFolder = (): string => '/Download';

/** Hands the file to the browser's downloads, which never replace one. */
export async function writeFile(path: string, base64: string): Promise<void> {
  const content = await (await fetch(`data:application/octet-stream;base64,${base64}`)).blob();
  const link = document.createElement('a');
  link.href = URL.createObjectURL(content);
  link.download = path.slice(path.lastIndexOf('/') + 1);
  link.click();
  URL.revokeObjectURL(link.href);
}

export const doesFileExist = (_path: string): Promise<boolean> => Promise.resolve(false);

export const moveFile = (from: string): Promise<void> =>
  Promise.reject(new Error(`A browser's page has no files to move: ${from}`));
