/** Texts by message id, in ICU message syntax. */
export type MessageTable = Readonly<Record<string, string>>;
