type Members = Readonly<Record<string, string | undefined>>;

/** Names come from links and answers too, so a table knows its members and nothing else. */
const table = (members: string): Members =>
  Object.freeze(
    Object.assign(
      Object.create(null) as object,
      Object.fromEntries(members.split(' ').map((text) => [text.toUpperCase(), text])),
    ),
  );

/**
 * Tables of members out of their names, apart by blanks. A member that travels under another text
 * than its name gives that text: its name is the text in capitals.
 */
export const enumerations = (tables: Record<string, string>): Record<string, Members> =>
  Object.fromEntries(Object.entries(tables).map(([name, members]) => [name, table(members)]));
