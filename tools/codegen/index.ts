/**
 * Writes the modules of both backends' vocabularies from `schema/`. With `--check` it writes
 * nothing and fails when a module is not what the schema gives.
 */
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { readVocabulary, type Backend } from './backend';
import { backends } from './backends';
import {
  hasEnumerations,
  renderDocuments,
  renderDocumentTypes,
  renderEnumerations,
  renderEnumerationTypes,
  renderPossibleTypes,
  renderTypes,
} from './render';

const isCheck = process.argv.includes('--check');

/** Writes one backend's module, or names the files of it that are stale. */
async function generate(backend: Backend): Promise<string[]> {
  const vocabulary = readVocabulary(backend);
  const files = {
    ...(hasEnumerations(vocabulary) && {
      'enums.js': renderEnumerations(vocabulary),
      'enums.d.ts': renderEnumerationTypes(vocabulary),
    }),
    'types.ts': await renderTypes(backend, vocabulary),
    'index.js': renderDocuments(backend, vocabulary),
    'index.d.ts': renderDocumentTypes(backend, vocabulary),
    ...(backend.hasPossibleTypes && { 'possible-types.ts': renderPossibleTypes(vocabulary) }),
  };
  mkdirSync(backend.output, { recursive: true });
  const changed = Object.entries(files)
    .map(([name, text]) => ({ file: join(backend.output, name), text }))
    .filter(({ file, text }) => !existsSync(file) || readFileSync(file, 'utf8') !== text);
  if (!isCheck) changed.forEach(({ file, text }) => writeFileSync(file, text));
  console.log(
    `${backend.name}: ${vocabulary.operations.length} operations, ${vocabulary.fragments.length} fragments`,
  );
  return changed.map(({ file }) => file);
}

async function run() {
  const changed = (await Promise.all(backends.map(generate))).flat();
  if (isCheck && changed.length > 0) {
    throw new Error(`Not what schema/ gives; run \`npm run codegen\`:\n${changed.join('\n')}`);
  }
}

run().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
