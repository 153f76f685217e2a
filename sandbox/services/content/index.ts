/*
 * Routes requests for content by path: GraphQL and GROQ queries go to their engines, and image and
 * file paths to the asset readers. The two query handlers first bring GET and posted requests to
 * the same arguments. Nothing is kept between requests, so a reset has nothing to undo.
 */
import type { CreateService, SandboxRequest, SandboxResponse } from '../../core/service';

import { readFile, readImage, type Asset } from './assets';
import { answerGraphQL } from './graphql';
import { answerGroq } from './groq';

/**
 * Null or empty text gives undefined, which lets the default variables of `answerGraphQL` apply.
 * Malformed JSON throws.
 */
const read = (text: string | null | undefined) =>
  (text ? JSON.parse(text) : undefined) as Record<string, unknown> | undefined;

/** Values of variables come as an object or as its text. */
const readVariables = (value: unknown) =>
  typeof value === 'string' ? read(value) : (value as Record<string, unknown> | undefined);

async function graphQL(request: SandboxRequest): Promise<SandboxResponse> {
  const { query, baseUrl, method } = request;
  const posted = request.json<{ query?: string; variables?: unknown }>();
  const body = await (method === 'GET'
    ? answerGraphQL(query.get('query') ?? '', read(query.get('variables')), baseUrl)
    : answerGraphQL(posted?.query ?? '', readVariables(posted?.variables), baseUrl));
  // A query that fails to parse or validate has no `data` key and gives 400. An error inside a
  // resolver still leaves `data`, perhaps null, so it gives 200 with the errors in the body.
  return { status: 'data' in body ? 200 : 400, body };
}

async function groq(request: SandboxRequest): Promise<SandboxResponse> {
  if (request.method !== 'GET') {
    const posted = request.json<{ query?: string; params?: Record<string, unknown> }>();
    return answerGroq(posted?.query ?? '', posted?.params ?? {});
  }
  // Parameters are the entries whose names begin with `$`, and their values are JSON: `$size=5`
  // gives the number 5, while a text needs its quotes, as in `$name="fries"`.
  const params = [...request.query]
    .filter(([name]) => name.startsWith('$'))
    .map(([name, value]) => [name.slice(1), JSON.parse(value) as unknown]);
  return answerGroq(request.query.get('query') ?? '', Object.fromEntries(params));
}

const send = (asset: Asset | undefined): SandboxResponse =>
  asset
    ? {
        headers: { 'content-type': asset.type, 'cache-control': 'max-age=3600' },
        body: asset.body,
      }
    : { status: 404, body: 'No such file' };

/** The content service: what the brand's editors have written, drawn and filmed. */
export const createContentService: CreateService = () => ({
  handle(request) {
    const { path, query } = request;
    // What follows the last slash: `/images/a/b.png` gives `b.png`.
    const file = path.slice(path.lastIndexOf('/') + 1);
    if (path.startsWith('/v1/graphql/')) return graphQL(request);
    if (/^\/v[1X]\/data\/query\//.test(path)) return groq(request);
    if (path.startsWith('/images/')) return send(readImage(file, query.get('w')));
    if (path.startsWith('/files/')) return send(readFile(file));
    return { status: 404, body: 'No such address' };
  },
  reset() {
    // Nobody edits here.
  },
});
