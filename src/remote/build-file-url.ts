import { getAssetsAddress } from './build-image-url';

/** Where the content service has a file that is referred to as "file-ID-EXTENSION". */
export function buildFileUrl(reference: string | null | undefined, projectId: string): string {
  if (!projectId || !reference?.startsWith('file-')) return '';
  const [, id, extension] = reference.split('-');
  return id && extension ? `${getAssetsAddress('files', projectId)}/${id}.${extension}` : '';
}
