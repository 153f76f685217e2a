import type { DocumentNode } from 'graphql';

// What both modules stand on is loaded already.
import '@/utils/graphql/documents';

/** The bench counts here how many definitions have been read. */
const counter = globalThis as { readDefinitions?: number };

const load = {
  // Each is evaluated where it is required.
  gateway: () => require('@/generated/graphql-gateway') as Record<string, unknown>,
  content: () => require('@/generated/sanity-graphql') as Record<string, unknown>,
};

const isDocument = (value: unknown): value is DocumentNode =>
  (value as DocumentNode | undefined)?.kind === 'Document';

function measure(name: keyof typeof load) {
  counter.readDefinitions = 0;
  const began = performance.now();
  const exported = load[name]();
  const loaded = performance.now();
  const readAtStart = counter.readDefinitions;

  const documents = Object.values(exported).filter(isDocument);
  const definitions = new Set(documents.flatMap((document) => document.definitions));
  const prepared = performance.now();
  const names = new Set([...definitions].map((node) => ('name' in node ? node.name?.value : '')));
  return {
    load: loaded - began,
    prepare: prepared - loaded,
    readAtStart,
    doubles: definitions.size - names.size,
  };
}

console.log(JSON.stringify({ gateway: measure('gateway'), content: measure('content') }));
