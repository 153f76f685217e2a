import { parseISO } from 'date-fns/parseISO';

import type { PlaceholderFieldFragment } from '@/generated/sanity-graphql';
import { randomUUID } from '@/platform/random';
import type { FormatMessage, MessageId } from '@/state/intl/format-message';
import { timeToString } from '@/state/menu/day-parts';
import type { LocaleRawField, RichTextBlock, Span } from '@/utils/intl/content-locale';

import type { IncentiveFormatters } from '../day-parts';

/**
 * The texts of an offer made out to one guest are written once for all of them, with references to
 * placeholders among their paragraphs. Each leads to a value of this guest's offer.
 */

export type PlaceholderFieldsMap = Record<string, PlaceholderFieldFragment>;

export interface PlaceholderFormatters extends IncentiveFormatters {
  /** Takes cents. */
  formatCurrency: (amount: number) => string;
}

type Filled = string | RichTextBlock[];

/** Gives the text of a value, or nothing for a value that it can't write. */
type Format = (value: unknown, formatters: PlaceholderFormatters) => Filled | undefined;

/** Texts such as "DRIVE_THRU" name a message: "driveThru". */
function toMessageId(text: string): MessageId {
  const words = text
    .replace(/([a-z\d])([A-Z])/g, '$1 $2')
    .split(/[^\p{L}\p{N}]+/u)
    .filter(Boolean)
    .map((word) => word.toLowerCase());
  const [first = '', ...rest] = words;
  return [first, ...rest.map((word) => word[0]!.toUpperCase() + word.slice(1))].join(
    '',
  ) as MessageId;
}

/** The messages that content and engine name have no values. */
const formatNamed = (formatMessage: FormatMessage, text: string): string =>
  (formatMessage as (message: { id: MessageId }) => string)({ id: toMessageId(text) });

const TIME = /^([01]?\d|2[0-3]):[0-5]?\d$/;

const FORMATS: Record<string, Format> = {
  currency: (value, { formatCurrency }) =>
    typeof value === 'number' ? formatCurrency(value) : undefined,
  localized: (value, { formatMessage }) => {
    const texts = Array.isArray(value) ? value : [value];
    return texts.length > 0 && texts.every((text) => typeof text === 'string')
      ? texts.map((text) => formatNamed(formatMessage, text)).join(', ')
      : undefined;
  },
  date: (value, { formatDate }) => {
    const date = typeof value === 'number' ? new Date(value) : parseISO(String(value));
    return Number.isNaN(date.getTime()) ? undefined : formatDate(date);
  },
  time: (value, { formatTime }) =>
    TIME.test(String(value)) ? timeToString(String(value), formatTime) : undefined,
  toString: String,
  sanityBlockContent: (value) => (value as LocaleRawField).localeRaw ?? undefined,
};

const readPath = (source: unknown, path: string): unknown =>
  path
    .split(/[.[\]]+/)
    .filter(Boolean)
    .reduce((value, name) => (value as Record<string, unknown> | null | undefined)?.[name], source);

function fill(
  reference: string,
  source: object,
  fields: PlaceholderFieldsMap,
  formatters: PlaceholderFormatters,
): Filled {
  const field = fields[reference];
  if (!field) throw new Error(`Missing placeholder field with ID: ${reference}`);
  const { path, formatter } = field;
  const name = formatter ?? 'toString';
  const format = Object.hasOwn(FORMATS, name) ? FORMATS[name] : undefined;
  if (!format) throw new Error(`Unsupported formatter type: ${formatter}`);
  const value = path ? readPath(source, path) : undefined;
  if (value === undefined || value === null) {
    throw new Error(`Missing property ${path} in object ${JSON.stringify(source)}`);
  }
  const filled = format(value, formatters);
  if (filled === undefined) {
    throw new Error(`Wrong variable type on path ${path}.
          Expected: ${formatter}
          Value: ${String(value)}
          ValueType: ${typeof value}`);
  }
  return filled;
}

const isBlockContentText = ({ _type }: RichTextBlock) => _type === 'block';

const isBlockContentNewLine = (block: RichTextBlock): boolean =>
  isBlockContentText(block) && block.children?.length === 1 && block.children[0]!.text === '';

/** Puts the values into a text: what stands between two empty lines becomes one paragraph. */
export function transformSmartBlockContent<Content extends LocaleRawField>(
  blockContent: Content,
  source: object,
  fields: PlaceholderFieldsMap,
  formatters: PlaceholderFormatters,
): Content {
  const result: RichTextBlock[] = [];
  const continueParagraph = (spans: readonly Span[]) => {
    const last = result.at(-1);
    if (last && !isBlockContentNewLine(last)) {
      result[result.length - 1] = { ...last, children: [...(last.children ?? []), ...spans] };
    } else {
      const _key = randomUUID();
      result.push({ _key, _type: 'block', style: 'normal', markDefs: [], children: [...spans] });
    }
  };

  for (const block of blockContent.localeRaw ?? []) {
    if (isBlockContentNewLine(block)) result.push(block);
    else if (isBlockContentText(block)) continueParagraph(block.children ?? []);
    else if (block._type === 'reference') {
      const filled = fill(String(block._ref), source, fields, formatters);
      if (typeof filled !== 'string') result.push(...filled);
      else if (filled) {
        continueParagraph([{ _key: randomUUID(), _type: 'span', marks: [], text: filled }]);
      }
    }
  }
  return { ...blockContent, localeRaw: result };
}
