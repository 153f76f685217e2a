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
 * than its name gives that text: its name is the text in capitals. A table is made at its first use.
 */
export function enumerations(tables: Record<string, string>): Record<string, Members> {
  const all: Record<string, Members> = {};
  for (const [name, members] of Object.entries(tables)) {
    let made: Members | undefined;
    Object.defineProperty(all, name, { get: () => (made ??= table(members)), enumerable: true });
  }
  return all;
}
