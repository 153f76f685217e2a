/*
 * Runs a GROQ query over the documents and image assets together, and reports how long it took in
 * milliseconds or why it failed.
 */
import { evaluate, parse } from 'groq-js';

import { imageAssets } from './assets';
import { documents } from './documents';

const dataset = [...documents, ...imageAssets];

export interface GroqAnswer {
  status?: number;
  body: object;
}

/** The service's own query language, over the same documents. */
export async function answerGroq(
  query: string,
  params: Record<string, unknown>,
): Promise<GroqAnswer> {
  const began = Date.now();
  try {
    const value = await evaluate(parse(query, { params }), { dataset, params });
    return { body: { ms: Date.now() - began, query, result: await value.get() } };
  } catch (error) {
    // Whatever throws while parsing, evaluating or reading the result lands here; an error without
    // a position is marked from the query's start.
    const { message, position } = error as Error & { position?: number };
    const failure = {
      description: message,
      start: position ?? 0,
      end: query.length,
      query,
      type: 'queryParseError',
    };
    return { status: 400, body: { error: failure } };
  }
}
