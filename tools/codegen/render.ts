import { codegen } from '@graphql-codegen/core';
import * as typescriptPlugin from '@graphql-codegen/typescript';
import * as operationsPlugin from '@graphql-codegen/typescript-operations';
import {
  isAbstractType,
  isEnumType,
  OperationTypeNode,
  parse,
  print,
  printSchema,
  stripIgnoredCharacters,
  type GraphQLEnumType,
} from 'graphql';

import { fragmentType, operationType, pascalCase } from '../../src/utils/graphql/names';

import type { Backend, Vocabulary } from './backend';

const HEADER = '// Written by `npm run codegen` from schema/. Changes here are lost.\n';

const enumerationsOf = ({ schema }: Vocabulary) =>
  Object.values(schema.getTypeMap())
    .filter(isEnumType)
    .filter(({ name }) => !name.startsWith('__'));

export const hasEnumerations = (vocabulary: Vocabulary) => enumerationsOf(vocabulary).length > 0;

const membersOf = (type: GraphQLEnumType) => type.getValues().map(({ value }) => String(value));

/** Tables of the schema's enumerations, apart so that they load without the documents. */
export function renderEnumerations(vocabulary: Vocabulary): string {
  const tables = enumerationsOf(vocabulary).map(
    (type) => `  ${type.name}: '${membersOf(type).join(' ')}',\n`,
  );
  return `${HEADER}const { enumerations } = require('@/utils/graphql/enumerations');

module.exports = enumerations({\n${tables.join('')}});\n`;
}

export function renderEnumerationTypes(vocabulary: Vocabulary): string {
  const types = enumerationsOf(vocabulary).map((type) => {
    const members = membersOf(type).map((value) => `readonly ${value.toUpperCase()}: '${value}'`);
    return `export const ${type.name}: { ${members.join('; ')} };
export type ${type.name} = (typeof ${type.name})[keyof typeof ${type.name}];\n`;
  });
  return `${HEADER}${types.join('')}`;
}

export async function renderTypes(backend: Backend, vocabulary: Vocabulary): Promise<string> {
  const enumerations = enumerationsOf(vocabulary).map(({ name }) => name);
  const output = await codegen({
    filename: 'types.ts',
    schema: parse(printSchema(vocabulary.schema)),
    documents: vocabulary.documents,
    config: {
      scalars: { ID: 'string', ...backend.scalars },
      strictScalars: true,
      enumsAsTypes: true,
      onlyOperationTypes: true,
      dedupeOperationSuffix: true,
      inlineFragmentTypes: 'combine',
      useTypeImports: true,
      immutableTypes: false,
      namingConvention: { typeNames: pascalCase, enumValues: 'keep' },
    },
    plugins: [{ typescript: {} }, { operations: {} }],
    pluginMap: { typescript: typescriptPlugin, operations: operationsPlugin },
  });
  // The tables' own types stand for the enumerations.
  const withoutEnumerations = output.replaceAll(
    /(?:\/\*\*[^/]*\*\/\n)?export type (\w+) =((?:\n  \| '[^']*')+| '[^']*');\n/g,
    (text, name: string) => (enumerations.includes(name) ? '' : text),
  );
  const used = enumerations.filter((name) => new RegExp(`\\b${name}\\b`).test(withoutEnumerations));
  const imports = used.length ? `import type { ${used.join(', ')} } from './enums';\n\n` : '';
  return HEADER + imports + withoutEnumerations;
}

/** The members of each union and interface, as the client's cache asks for them. */
export function renderPossibleTypes({ schema }: Vocabulary): string {
  const table = Object.values(schema.getTypeMap())
    .filter(isAbstractType)
    .map((type) => [type.name, schema.getPossibleTypes(type).map(({ name }) => name)]);
  return `${HEADER}const possibleTypes: Record<string, string[]> = ${JSON.stringify(
    Object.fromEntries(table),
  )};
export default possibleTypes;\n`;
}

/**
 * The module holds the definitions' texts and nothing else: what it exports is made of them when it
 * loads. Written out, the exports would take more room in the app than the texts.
 */
export function renderDocuments({ hooks }: Backend, vocabulary: Vocabulary): string {
  const definitions = [...vocabulary.fragments, ...vocabulary.operations].map(
    (node) => `  ${JSON.stringify(stripIgnoredCharacters(print(node)))},\n`,
  );
  const documents = `createDocuments(hooks, [\n${definitions.join('')}])`;
  const exported = hasEnumerations(vocabulary)
    ? `Object.defineProperties(${documents}, Object.getOwnPropertyDescriptors(require('./enums')))`
    : documents;
  return `${HEADER}const hooks = require('${hooks}');
const { createDocuments } = require('@/utils/graphql/documents');

module.exports = ${exported};\n`;
}

/** What the module exports, for the compiler. */
export function renderDocumentTypes({ hooks }: Backend, vocabulary: Vocabulary): string {
  const { fragments, operations } = vocabulary;
  const lines = [
    `${HEADER}import type * as Hooks from '${hooks}';`,
    "import type { TypedDocument } from '@/utils/graphql/documents';",
    '',
    "import type * as Types from './types';",
    '',
    ...(hasEnumerations(vocabulary) ? ["export * from './enums';"] : []),
    "export type * from './types';",
    '',
  ];
  for (const { name } of fragments) {
    const type = fragmentType(name.value);
    lines.push(`export const ${type}Doc: TypedDocument<Types.${type}, never>;`);
  }
  for (const node of operations) {
    const name = pascalCase(node.name?.value ?? '');
    const kind = node.operation === OperationTypeNode.MUTATION ? 'Mutation' : 'Query';
    const type = operationType(node.name?.value ?? '', kind);
    const types = `<Types.${type}, Types.${type}Variables>`;
    lines.push('', `export const ${name}Document: TypedDocument${types};`);
    const accessors =
      kind === 'Mutation'
        ? [[type, 'mutationHook']]
        : [
            [`${name}Query`, 'queryHook'],
            [`${name}LazyQuery`, 'lazyQueryHook'],
          ];
    for (const [accessor, hook] of accessors) {
      lines.push(`export const use${accessor}: ReturnType<typeof Hooks.${hook}${types}>;`);
    }
  }
  return `${lines.join('\n')}\n`;
}
