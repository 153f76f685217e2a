/** Readers of content fields, which arrive narrowed to the current language. */

export interface Span {
  text?: string;
  [field: string]: unknown;
}

export interface RichTextBlock {
  _type?: string;
  children?: Span[];
  [field: string]: unknown;
}

export interface LocaleField<T = string> {
  locale?: T | null;
}

export interface LocaleRawField {
  localeRaw?: RichTextBlock[] | null;
}

export interface LocaleImages<Image = unknown> {
  locale?: { app?: Image | null; imageDescription?: string | null } | null;
}

type Maybe<T> = T | null | undefined;

export const maybeLocale = <T>(field: Maybe<LocaleField<T>>): T | null => field?.locale ?? null;
export const maybeLocaleRaw = (field: Maybe<LocaleRawField>) => field?.localeRaw ?? null;
export const maybeLocaleImages = <Image>(field: Maybe<LocaleImages<Image>>): Image | null =>
  field?.locale?.app ?? null;

/** True once the last call of a mutation has ended well. */
export function mutationDidSucceed(state: {
  called: boolean;
  loading: boolean;
  error?: unknown;
  data?: unknown;
}): boolean {
  return state.called && !state.loading && !state.error && Boolean(state.data);
}

type Document = Record<string, unknown>;

export const getLocaleTextBlock = (doc: Maybe<Document>, key: string) =>
  (doc?.[key] as Maybe<LocaleRawField>)?.localeRaw;

export function getLocaleImage(doc: Maybe<Document>, key: string) {
  const locale = (doc?.[key] as Maybe<LocaleImages>)?.locale;
  return locale ? { image: locale.app, alt: locale.imageDescription } : undefined;
}

export const getFirstStringInLocaleBlockContent = (field: Maybe<LocaleRawField>): string =>
  field?.localeRaw?.[0]?.children?.[0]?.text ?? '';

export const getDescriptionFromSanityLocaleImages = (field: Maybe<LocaleImages>): string =>
  field?.locale?.imageDescription ?? '';

export function blockContentToPlainText(blocks: Maybe<readonly RichTextBlock[]>): string {
  return (blocks ?? [])
    .map(({ _type, children }) =>
      _type === 'block' && children ? children.map(({ text }) => text ?? '').join('') : '',
    )
    .join(' ')
    .trim();
}

/** Stands in for a picture that a document lacks. */
export const emptySanityImage = () => ({ asset: { _id: '', url: '' } });

const escapeForPattern = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/** Every place where a text holds the key in double braces. */
export const replaceKeyRegex = (key: string) => new RegExp(`{{${escapeForPattern(key)}}}`, 'g');

export function parseSanityBlock<Blocks extends Maybe<RichTextBlock[]>>(
  blocks: Blocks,
  key: string,
  value: unknown,
): Blocks {
  if (!blocks?.length) return blocks;
  const pattern = replaceKeyRegex(key);
  return blocks.map((block) =>
    block.children
      ? {
          ...block,
          children: block.children.map((span) =>
            span.text === undefined
              ? span
              : { ...span, text: span.text.replace(pattern, () => String(value)) },
          ),
        }
      : block,
  ) as Blocks;
}

/** Fills the keys in the map's order, each into the result of the one before. */
export function parseSanityBlockMultipleValues<Blocks extends Maybe<RichTextBlock[]>>(
  blocks: Blocks,
  variables: Record<string, unknown>,
): Blocks {
  return Object.entries(variables).reduce(
    (filled, [key, value]) => parseSanityBlock(filled, key, value),
    blocks,
  );
}

/** Fills placeholders in rich texts of a document, named "field" or "parent.field". */
export function parseSanityObject<Doc extends Document>({
  doc,
  localeBlockKeys,
  variables,
}: {
  doc: Doc;
  localeBlockKeys: readonly string[];
  variables: Record<string, unknown>;
}): Doc {
  const filled: Document = {};
  const fill = (field: LocaleRawField) => ({
    localeRaw: parseSanityBlockMultipleValues(field.localeRaw, variables),
  });
  for (const name of localeBlockKeys) {
    const [parent = '', child, ...deeper] = name.split('.');
    if (deeper.length) continue;
    const field = doc[parent] as Maybe<Document>;
    if (!field) continue;
    try {
      if (child === undefined) {
        filled[parent] = fill(field as LocaleRawField);
        continue;
      }
      const inner = field[child] as Maybe<LocaleRawField>;
      if (!child || !inner?.localeRaw) continue;
      filled[parent] = { ...((filled[parent] as Document) ?? field), [child]: fill(inner) };
    } catch {
      // One text that an editor got wrong stays as it is, and the others are filled.
    }
  }
  return { ...doc, ...filled };
}
