import { parse, type DefinitionNode, type DocumentNode } from 'graphql';

import { fragmentType, operationType, pascalCase } from './names';

/** The types that a document asks with and is answered with. Nothing of it exists at run time. */
export interface TypedDocument<Data, Variables> extends DocumentNode {
  __apiType?: (variables: Variables) => Data;
}

/** What makes the accessors of an operation out of its document. */
interface Hooks {
  queryHook: (document: TypedDocument<never, never>) => unknown;
  lazyQueryHook: (document: TypedDocument<never, never>) => unknown;
  mutationHook?: (document: TypedDocument<never, never>) => unknown;
}

const DEFINITION = /^(\w+) (\w+)/;
const SPREAD = /\.\.\.(?!on\b)(\w+)/g;

/**
 * Makes one backend's module out of the texts of its definitions: each document under its exported
 * name, beside its accessors. A definition is kept once, however many documents carry it, and read
 * when a document that needs it is first used. Documents carry fragments in the order given here.
 */
export function createDocuments(hooks: Hooks, definitions: readonly string[]) {
  const fragments = new Map<string, string>();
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
      collect(fragments.get(name) ?? '', needed);
    }
    return needed;
  }

  function prepare(text: string): readonly DefinitionNode[] {
    const needed = collect(text, new Set());
    const carried = [...fragments].filter(([name]) => needed.has(name));
    return [text, ...carried.map(([, fragment]) => fragment)].map(definition);
  }

  function documentOf(text: string): TypedDocument<never, never> {
    let prepared: readonly DefinitionNode[] | undefined;
    return {
      kind: 'Document',
      get definitions() {
        prepared ??= prepare(text);
        return prepared;
      },
    } as unknown as TypedDocument<never, never>;
  }

  const documents: Record<string, unknown> = {};
  for (const text of definitions) {
    const [, kind, name = ''] = DEFINITION.exec(text) ?? [];
    const document = documentOf(text);
    if (kind === 'fragment') {
      fragments.set(name, text);
      documents[`${fragmentType(name)}Doc`] = document;
      continue;
    }
    const exported = pascalCase(name);
    documents[`${exported}Document`] = document;
    if (kind === 'mutation') {
      documents[`use${operationType(name, 'Mutation')}`] = hooks.mutationHook?.(document);
    } else {
      documents[`use${exported}Query`] = hooks.queryHook(document);
      documents[`use${exported}LazyQuery`] = hooks.lazyQueryHook(document);
    }
  }
  return documents;
}
