import type { MessageId } from '@/state/intl/format-message';

/** Where the fee for a far-off address has a name of its own, by state. */
export const geographicalFeeLabelIdMap: Readonly<Partial<Record<string, MessageId>>> = {
  CO: 'geographicalFeeCO',
};
