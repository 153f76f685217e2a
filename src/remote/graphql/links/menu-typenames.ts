import { ApolloLink } from '@apollo/client';
import { Kind, visit, type DocumentNode, type SelectionSetNode } from 'graphql';

import { perDocument } from './per-document';

/** Availability is asked for hundreds of menu objects at once; type names double its answer. */
const MENU_AVAILABILITY_QUERIES = new Set([
  'GetPickerAvailability',
  'GetSectionAvailability',
  'GetSection',
  'GetItemAvailability',
  'GetComboAvailability',
]);

function withoutTypename(set: SelectionSetNode): SelectionSetNode {
  const selections = set.selections.filter(
    (selection) => selection.kind !== Kind.FIELD || selection.name.value !== '__typename',
  );
  // A selection of nothing is no valid query.
  return selections.length > 0 ? { ...set, selections } : set;
}

const withoutNestedTypenames = perDocument((document): DocumentNode =>
  visit(document, {
    SelectionSet: {
      enter(set, _key, parent) {
        if (!parent || !('kind' in parent)) return undefined;
        if (parent.kind === Kind.OPERATION_DEFINITION) return undefined;
        const isExported =
          parent.kind === Kind.FIELD &&
          parent.directives?.some(({ name }) => name.value === 'export');
        return isExported ? undefined : withoutTypename(set);
      },
    },
  }),
);

export const removeNestedTypenameFromMenuQueriesLink = new ApolloLink((operation, forward) => {
  if (MENU_AVAILABILITY_QUERIES.has(operation.operationName ?? '')) {
    operation.query = withoutNestedTypenames(operation.query);
  }
  return forward(operation);
});
