import type { Store } from '@/state/store/record';

/** Text as it may stand in a path. */
export const slugify = (text: string): string =>
  text
    .toLowerCase()
    .replace(/[*+~.,;()'"!:@]/g, '')
    .replace(/\s+/g, '-');

/** The restaurant's number and address, for search engines to read. */
export function getStoreSEOSlug({ number, physicalAddress }: Store): string {
  if (!physicalAddress?.address1) return String(number ?? '');
  const { address1, city, stateProvince, postalCode } = physicalAddress;
  const parts = [address1.replace('/', '-'), city, stateProvince, postalCode];
  return `${number}/${slugify(parts.map((part) => part ?? '').join('--'))}`;
}
