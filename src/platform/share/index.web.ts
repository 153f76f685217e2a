import type { SharedFile } from './index';

/** Rejects where the browser has no share sheet. */
export async function shareFile({ name, base64, title }: SharedFile): Promise<void> {
  if (!navigator.share) throw new Error('This browser can’t share');
  const bytes = Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));
  await navigator
    .share({ title, files: [new File([bytes], name)] })
    .catch((error: DOMException) => {
      // The guest has closed the sheet, or pressed again while it was open.
      if (!['AbortError', 'InvalidStateError'].includes(error.name)) throw error;
    });
}
