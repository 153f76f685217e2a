import type { DocumentNode } from 'graphql';

/** Documents are constants, so each is read once and not again for every request. */
export function perDocument<T>(read: (document: DocumentNode) => T): (document: DocumentNode) => T {
  const known = new WeakMap<DocumentNode, { value: T }>();
  return (document) => {
    let entry = known.get(document);
    if (!entry) {
      entry = { value: read(document) };
      known.set(document, entry);
    }
    return entry.value;
  };
}
