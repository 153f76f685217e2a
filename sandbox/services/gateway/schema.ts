import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { buildSchema, type GraphQLSchema } from 'graphql';

const FOLDER = join(__dirname, '..', '..', '..', 'schema', 'gateway', 'types');

/** The schema that the app's own operations are made from. */
export function loadSchema(): GraphQLSchema {
  const files = readdirSync(FOLDER).filter((name) => name.endsWith('.graphql'));
  return buildSchema(files.map((name) => readFileSync(join(FOLDER, name), 'utf8')).join('\n'));
}
