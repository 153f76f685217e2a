import type { Text } from '../../../brand/text';
import { pictureAsset } from '../../../brand/pictures';

/** A document as the content service stores it. */
export type Stored = Record<string, unknown> & { _id: string; _type: string };

export const t = (en: string, fr: string): Text => ({ en, fr });

/** The same words in both languages: names, addresses. */
export const same = (text: string): Text => t(text, text);

export const ref = (type: string, id: string) => ({ _type: type, _ref: id });

/** Gives the entries of a list the keys that the service gives them. */
export const keyed = <T extends object>(entries: readonly T[]): (T & { _key: string })[] =>
  entries.map((entry, at) => ({ _key: `key-${at + 1}`, ...entry }));

/** How a line begins, and what it is then. */
const LINES: readonly [mark: RegExp, look: object][] = [
  [/^# /, { style: 'h2' }],
  [/^## /, { style: 'h3' }],
  [/^- /, { style: 'normal', listItem: 'bullet', level: 1 }],
  [/^\d+\. /, { style: 'normal', listItem: 'number', level: 1 }],
  [/^/, { style: 'normal' }],
];
const BOLD_OR_LINK = /(\*\*.+?\*\*|\[.+?\]\(.+?\))/;

function spans(line: string) {
  const markDefs: object[] = [];
  const children = line
    .split(BOLD_OR_LINK)
    .filter(Boolean)
    .map((part, at) => {
      const span = { _type: 'span', _key: `span-${at + 1}` };
      const [, bold] = /^\*\*(.+)\*\*$/.exec(part) ?? [];
      if (bold) return { ...span, marks: ['strong'], text: bold };
      const [, text, href] = /^\[(.+)\]\((.+)\)$/.exec(part) ?? [];
      if (!href) return { ...span, marks: [], text: part };
      markDefs.push({ _type: 'link', _key: `link-${at}`, href });
      return { ...span, marks: [`link-${at}`], text };
    });
  return { markDefs, children: children.length > 0 ? children : [EMPTY_SPAN] };
}
const EMPTY_SPAN = { _type: 'span', _key: 'span-1', marks: [], text: '' };

const blocks = (text: string) =>
  text.split('\n').map((line, at) => {
    const [mark, look] = LINES.find(([beginning]) => beginning.test(line))!;
    return { _type: 'block', _key: `block-${at + 1}`, ...look, ...spans(line.replace(mark, '')) };
  });

/**
 * A rich text: one paragraph a line, headings behind "# " and "## ", entries of lists behind "- " and
 * "1. ". Within it **bold** and [links](/menu).
 */
export const rich = ({ en, fr }: Text) => ({
  _type: 'localeBlockContent',
  en: blocks(en),
  fr: blocks(fr),
});

export const image = (picture: string) => ({
  _type: 'image',
  asset: ref('reference', pictureAsset(picture)),
});
export const localeImage = (picture: string, french = picture) => ({
  en: image(picture),
  fr: image(french),
});
export const localeImages = (picture: string, description: Text = t('', '')) => ({
  en: { app: image(picture), imageDescription: description.en },
  fr: { app: image(picture), imageDescription: description.fr },
});
export const ground = (picture: string) => ({ image: image(picture) });

export const file = (name: string) => ({ _type: 'file', asset: ref('reference', `file-${name}`) });

export const action = (actionText: Text, path: string) => ({
  actionText,
  actionUrl: same(path),
});
export const button = (buttonText: Text, path: string) => ({ buttonText, buttonPath: same(path) });

/** The address of a page that another of the sandbox's services shows. */
export const pageOf = (path: string) => ({ _page: path });

export const color = (hex: string) => {
  const [r, g, b] = [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16));
  return { _type: 'color', hex, alpha: 1, rgb: { _type: 'rgbaColor', r, g, b, a: 1 } };
};
