/*
 * Answers GraphQL queries from the imported documents. The schema is read from disk once, while
 * the module loads, and one resolver serves its fields: those of the query type find documents by
 * id or by filter, the others read from their parent and turn references into what they name. The
 * base address travels as the GraphQL context, so that `follow` can build full links.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import {
  buildSchema,
  getNamedType,
  graphql,
  type GraphQLFieldResolver,
  type GraphQLTypeResolver,
} from 'graphql';

import { fileAsset, imageAsset } from './assets';
import { documents, documentsById } from './documents';

const FOLDER = join(__dirname, '..', '..', '..', 'schema', 'content', 'types');

const schema = buildSchema(
  readdirSync(FOLDER)
    .map((name) => readFileSync(join(FOLDER, name), 'utf8'))
    .join('\n'),
);

type Source = Record<string, unknown>;

/** Stored kinds begin small: "marketingTile" is a MarketingTile. */
const typeNameOf = (kind: unknown): string => {
  const name = String(kind);
  return `${name[0]?.toUpperCase()}${name.slice(1)}`;
};

/** A reference becomes what it refers to. */
function follow(value: unknown, baseUrl: string): unknown {
  if (Array.isArray(value)) return value.map((one) => follow(one, baseUrl));
  // Null becomes `{}` here so that it can be taken apart; it then has no string id and is returned
  // as it came, like plain values.
  const { _ref: id, _page: page } = (value ?? {}) as { _ref?: unknown; _page?: string };
  if (page) return new URL(page, baseUrl).href;
  if (typeof id !== 'string') return value;
  if (id.startsWith('image-')) return imageAsset(id);
  return id.startsWith('file-') ? fileAsset(id, baseUrl) : documentsById.get(id);
}

function matches(document: Source, where: Source): boolean {
  // A null filter counts as not given. `slug_in` tests whether the list holds the document's
  // `slug`; other names need strict equality.
  return Object.entries(where).every(([name, wanted]) => {
    if (wanted === null) return true;
    return name.endsWith('_in')
      ? (wanted as unknown[]).includes(document[name.slice(0, -3)])
      : document[name] === wanted;
  });
}

interface Arguments {
  id?: string;
  where?: Source | null;
  limit?: number | null;
  offset?: number | null;
}

/** One rule for the whole schema, as the service itself has. */
const resolve: GraphQLFieldResolver<Source | undefined, string> = (
  source,
  { id, where, limit, offset }: Arguments,
  baseUrl,
  { fieldName, parentType, returnType },
) => {
  if (parentType !== schema.getQueryType()) {
    // Rich texts are asked for as they are stored, references and all: `enRaw` is `en`.
    if (fieldName.endsWith('Raw')) return source?.[fieldName.replace(/Raw$/, '')] ?? null;
    return follow(source?.[fieldName], baseUrl) ?? null;
  }
  // List and non-null wrappers are stripped, so `[Offer!]!` selects documents whose kind is
  // `offer`.
  const type = getNamedType(returnType).name;
  if (id !== undefined) {
    const document = documentsById.get(id);
    return document && typeNameOf(document._type) === type ? document : null;
  }
  // Offset 20 with limit 10 gives matches 20 to 29, counted after filtering.
  const start = offset ?? 0;
  return documents
    .filter((one) => typeNameOf(one._type) === type && matches(one, where ?? {}))
    .slice(start, limit ? start + limit : undefined);
};

const resolveType: GraphQLTypeResolver<Source, string> = ({ _type }) => typeNameOf(_type);

export const answerGraphQL = (source: string, variableValues: Source = {}, baseUrl = '') =>
  graphql({
    schema,
    source,
    variableValues,
    contextValue: baseUrl,
    fieldResolver: resolve,
    typeResolver: resolveType,
  });
