/**
 * Tables of members out of their names, apart by blanks. A member that travels under another text
 * than its name gives that text: its name is the text in capitals.
 */
export const enumerations = (tables: Record<string, string>) =>
  Object.fromEntries(
    Object.entries(tables).map(([name, members]) => [
      name,
      Object.freeze(
        Object.fromEntries(members.split(' ').map((text) => [text.toUpperCase(), text])),
      ),
    ]),
  );
