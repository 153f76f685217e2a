import type { ApolloLink } from '@apollo/client';
import { Kind, visit, type DocumentNode } from 'graphql';

import { perDocument } from './per-document';

/** Marks an operation that makes sense only for a signed-in guest. */
export const AUTH_REQUIRED_DIRECTIVE = 'authRequired';
/** Marks a query whose answer the gateway's edge may keep: it goes out by its hash. */
export const USECACHE_DIRECTIVE = 'useCache';

function hasDirective(document: DocumentNode, name: string): boolean {
  let found = false;
  visit(document, {
    Directive(node) {
      if (node.name.value === name) found = true;
    },
  });
  return found;
}

const removeDirective = (document: DocumentNode, name: string): DocumentNode =>
  visit(document, {
    Directive: (node) => (node.name.value === name ? null : undefined),
  });

const isAuthRequired = perDocument((document) => hasDirective(document, AUTH_REQUIRED_DIRECTIVE));
const withoutAuthRequired = perDocument((document) =>
  removeDirective(document, AUTH_REQUIRED_DIRECTIVE),
);
const withoutUseCache = perDocument((document) => removeDirective(document, USECACHE_DIRECTIVE));

export const isRequestAuthProtected = (operation: ApolloLink.Operation): boolean =>
  isAuthRequired(operation.query);

export const isCacheRequest = (document: DocumentNode): boolean =>
  document.definitions.some(
    (definition) =>
      definition.kind === Kind.OPERATION_DEFINITION &&
      definition.directives?.some(({ name }) => name.value === USECACHE_DIRECTIVE),
  );

/** The servers don't know these directives and would refuse them. */
export function stripAuthDirective(operation: ApolloLink.Operation): void {
  operation.query = withoutAuthRequired(operation.query);
}

export function stripUseCacheDirective(operation: ApolloLink.Operation): void {
  operation.query = withoutUseCache(operation.query);
}
