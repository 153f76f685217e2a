import { openExternalLink } from '@/ruv/components/link-base';
import { logger } from '@/utils/logger';

/** A page may name any address: scripts and the phone's own files are none to open. */
export function openOutside(address: string): void {
  if (/^\s*(javascript|data|file):/i.test(address)) {
    logger.warn({ message: 'A campaign page asked for an address that is not opened', address });
    return;
  }
  openExternalLink(address);
}
