import { parse, type DefinitionNode, type DocumentNode } from 'graphql';

/** The types that a document asks with and is answered with. Nothing of it exists at run time. */
export interface TypedDocument<Data, Variables> extends DocumentNode {
  __apiType?: (variables: Variables) => Data;
}

const SPREAD = /\.\.\.(?!on\b)(\w+)/g;

/**
 * Makes the documents of one backend out of the texts of its definitions. A definition is kept
 * once, however many documents carry it, and read when a document that needs it is first used:
 * starting the app costs nothing. `fragments` fixes the order in which documents carry them.
 */
export function createDocuments(fragments: readonly string[]) {
  const texts = new Map(fragments.map((text) => [/^fragment (\w+)/.exec(text)?.[1] ?? '', text]));
  const parsed = new Map<string, DefinitionNode>();

  const definition = (text: string): DefinitionNode => {
    const known = parsed.get(text) ?? parse(text, { noLocation: true }).definitions[0]!;
    parsed.set(text, known);
    return known;
  };

  function collect(text: string, needed: Set<string>): Set<string> {
    for (const [, name = ''] of text.matchAll(SPREAD)) {
      if (needed.has(name)) continue;
      needed.add(name);
      collect(texts.get(name) ?? '', needed);
    }
    return needed;
  }

  function prepare(text: string): readonly DefinitionNode[] {
    const needed = collect(text, new Set());
    const carried = [...texts].filter(([name]) => needed.has(name));
    return [text, ...carried.map(([, fragment]) => fragment)].map(definition);
  }

  function document<Data = unknown, Variables = unknown>(
    text: string,
  ): TypedDocument<Data, Variables> {
    let definitions: readonly DefinitionNode[] | undefined;
    return {
      kind: 'Document',
      get definitions() {
        definitions ??= prepare(text);
        return definitions;
      },
    } as unknown as TypedDocument<Data, Variables>;
  }

  return {
    operation: document,
    fragment: <Data>(at: number) => document<Data, never>(fragments[at] ?? ''),
  };
}
