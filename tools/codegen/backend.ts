import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join, relative } from 'node:path';

import {
  buildASTSchema,
  concatAST,
  extendSchema,
  Kind,
  NoUnusedFragmentsRule,
  parse,
  specifiedRules,
  validate,
  type DocumentNode,
  type FragmentDefinitionNode,
  type GraphQLSchema,
  type OperationDefinitionNode,
} from 'graphql';

/** One backend's vocabulary: its folder under `schema/` and the module that is made of it. */
export interface Backend {
  name: string;
  folder: string;
  output: string;
  /** The module whose `queryHook`, `lazyQueryHook` and `mutationHook` make the accessors. */
  hooks: string;
  /** The client's cache needs to know which types stand behind the schema's abstract ones. */
  hasPossibleTypes?: boolean;
  /** TypeScript's types of the backend's own scalars. */
  scalars: Record<string, string>;
}

export interface Vocabulary {
  schema: GraphQLSchema;
  operations: OperationDefinitionNode[];
  /** In the order in which documents carry them. */
  fragments: FragmentDefinitionNode[];
  documents: { location: string; document: DocumentNode }[];
}

const graphqlFiles = (folder: string): string[] =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.graphql'))
    .sort()
    .map((file) => join(folder, file));

const read = (file: string) => ({
  location: relative(process.cwd(), file),
  document: parse(readFileSync(file, 'utf8')),
});

export function readSchema(folder: string): GraphQLSchema {
  return buildASTSchema(
    concatAST(graphqlFiles(join(folder, 'types')).map((file) => read(file).document)),
  );
}

/** Reads and checks everything that a backend is asked for. */
export function readVocabulary({ name, folder }: Backend): Vocabulary {
  const directives = join(folder, 'client-directives.graphql');
  const schema = existsSync(directives)
    ? extendSchema(readSchema(folder), read(directives).document)
    : readSchema(folder);
  const documents = graphqlFiles(join(folder, 'operations')).map(read);
  const definitions = documents.flatMap(({ document }) => document.definitions);
  const errors = validate(
    schema,
    { kind: Kind.DOCUMENT, definitions },
    // Some records are only read from the cache.
    specifiedRules.filter((rule) => rule !== NoUnusedFragmentsRule),
  );
  if (errors.length > 0) {
    throw new Error(`${name}: ${errors.map(({ message }) => message).join('\n')}`);
  }

  const order = readFileSync(join(folder, 'fragment-order.txt'), 'utf8').trim().split('\n');
  const fragments = definitions.filter(
    (definition): definition is FragmentDefinitionNode =>
      definition.kind === Kind.FRAGMENT_DEFINITION,
  );
  const unordered = fragments.find((fragment) => !order.includes(fragment.name.value));
  if (unordered) throw new Error(`${name}: fragment-order.txt lacks ${unordered.name.value}`);
  return {
    schema,
    documents,
    operations: definitions.filter(
      (definition): definition is OperationDefinitionNode =>
        definition.kind === Kind.OPERATION_DEFINITION,
    ),
    fragments: fragments.sort(
      (one, other) => order.indexOf(one.name.value) - order.indexOf(other.name.value),
    ),
  };
}
