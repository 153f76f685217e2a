/*
 * Small rules that bring attribute records and event values into the form the services take. The
 * record helpers build new records, except extraMapping, which changes the one it is given. Order
 * matters for the ad opt-out: extraMapping must see its null before sanitizeValues drops it, and
 * the false it writes becomes text only in normalizeBooleans.
 */
import { FALSE, FALSE_VALS, TRUE, TRUE_VALS } from './event-names';

export type AttributeRecord = Record<string, unknown>;

/** What the services keep of a text. */
const LONGEST_TEXT = 1024;

/**
 * Goes by truthiness, so any non-empty text gives TRUE, even one that reads "False".
 */
export const booleanToString = (value: unknown): string => (value ? TRUE : FALSE);

const mapValues = (record: AttributeRecord, change: (value: unknown) => unknown): AttributeRecord =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, change(value)]));

/** Booleans, and texts that mean one, become "True" and "False". */
export const normalizeBooleans = (record: AttributeRecord): AttributeRecord =>
  mapValues(record, (value) => {
    if (typeof value === 'boolean') return booleanToString(value);
    if (typeof value !== 'string') return value;
    // The match is exact, including case and spaces; a text in neither list passes through
    // unchanged.
    if (TRUE_VALS.includes(value)) return TRUE;
    return FALSE_VALS.includes(value) ? FALSE : value;
  });

export const withoutAbsent = (record: AttributeRecord = {}): AttributeRecord =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined));

/**
 * Stricter than withoutAbsent, which keeps null and empty texts. Here 0 and false still stay, as
 * they are real values.
 */
export const sanitizeValues = (record: AttributeRecord): AttributeRecord =>
  Object.fromEntries(
    Object.entries(record).filter(
      ([, value]) => value !== undefined && value !== null && value !== '',
    ),
  );

/** A guest who never chose hasn't opted out. */
export function extraMapping<T extends AttributeRecord | undefined>(record: T): T {
  if (record && record.adsPersonalizationOptOut === null) record.adsPersonalizationOptOut = false;
  return record;
}

/**
 * Cuts only texts at the top level; texts inside nested objects or lists keep their length.
 */
export const toAttributesWithValidLengthValues = (record: AttributeRecord): AttributeRecord =>
  mapValues(record, (value) => (typeof value === 'string' ? value.slice(0, LONGEST_TEXT) : value));

export const isCommerceEvent = (name: string): boolean => name.includes('eCommerce');

/**
 * 1250 cents give 12.5; a missing amount counts as 0.
 */
export const centsToDollars = (cents: number | null | undefined): number => (cents ?? 0) / 100;
