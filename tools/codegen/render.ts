import { codegen } from '@graphql-codegen/core';
import * as typescriptPlugin from '@graphql-codegen/typescript';
import * as operationsPlugin from '@graphql-codegen/typescript-operations';
import {
  isEnumType,
  OperationTypeNode,
  parse,
  print,
  printSchema,
  stripIgnoredCharacters,
  type ASTNode,
} from 'graphql';

import type { Backend, Vocabulary } from './backend';
import { fragmentType, operationType, pascalCase } from './names';

const HEADER = '// Written by `npm run codegen` from schema/. Changes here are lost.\n';

const textOf = (node: ASTNode): string => JSON.stringify(stripIgnoredCharacters(print(node)));

/** Tables of the schema's enumerations, apart so that they load without the documents. */
export function renderEnumerations({ schema }: Vocabulary): string {
  const tables = Object.values(schema.getTypeMap())
    .filter((type) => isEnumType(type) && !type.name.startsWith('__'))
    .map((type) => {
      const values = isEnumType(type) ? type.getValues().map(({ value }) => String(value)) : [];
      const members = values.map((value) => `${value.toUpperCase()}: '${value}'`).join('; ');
      return `export const ${type.name} = enumeration<{ ${members} }>('${values.join(' ')}');
export type ${type.name} = (typeof ${type.name})[keyof typeof ${type.name}];`;
    });
  if (tables.length === 0) return `${HEADER}export {};\n`;
  return `${HEADER}import { enumeration } from '@/utils/graphql/enumeration';\n\n${tables.join('\n')}\n`;
}

export async function renderTypes(backend: Backend, vocabulary: Vocabulary): Promise<string> {
  const enumerations = Object.values(vocabulary.schema.getTypeMap())
    .filter((type) => isEnumType(type) && !type.name.startsWith('__'))
    .map(({ name }) => name);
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

export function renderDocuments({ fragments, operations }: Vocabulary): string {
  const lines = [
    HEADER,
    "import { lazyQueryHook, mutationHook, queryHook } from '@/remote/graphql/operation-hooks';",
    "import { createDocuments } from '@/utils/graphql/documents';",
    '',
    "import type * as Types from './types';",
    '',
    "export * from './enums';",
    "export type * from './types';",
    '',
    'const { fragment, operation } = createDocuments([',
    ...fragments.map((node) => `  ${textOf(node)},`),
    ']);',
    '',
  ];
  fragments.forEach(({ name }, at) => {
    const type = fragmentType(name.value);
    lines.push(`export const ${type}Doc = fragment<Types.${type}>(${at});`);
  });
  for (const node of operations) {
    const name = pascalCase(node.name?.value ?? '');
    const kind = node.operation === OperationTypeNode.MUTATION ? 'Mutation' : 'Query';
    const type = operationType(node.name?.value ?? '', kind);
    lines.push(
      '',
      `export const ${name}Document = operation<Types.${type}, Types.${type}Variables>(${textOf(node)});`,
    );
    if (kind === 'Mutation') {
      lines.push(`export const use${type} = mutationHook(${name}Document);`);
    } else {
      lines.push(
        `export const use${name}Query = queryHook(${name}Document);`,
        `export const use${name}LazyQuery = lazyQueryHook(${name}Document);`,
      );
    }
  }
  return `${lines.join('\n')}\n`;
}
