import type { ApolloClient, TypedDocumentNode } from '@apollo/client';

import {
  GetComboAvailabilityDocument,
  GetComboDocument,
  GetItemAvailabilityDocument,
  GetItemDocument,
  GetPickerAvailabilityDocument,
  GetPickerDocument,
  GetSectionAvailabilityDocument,
  GetSectionDocument,
} from '@/generated/sanity-graphql';
import { MenuDataError, NotFoundMenuItemError } from '@/utils/network/errors';

import { fixTypes } from './fix-types';
import type { MenuData } from './menu-data';

/** By kind: what an object looks like, and what tells whether it is sold. */
const DOCUMENTS = {
  item: [GetItemDocument, GetItemAvailabilityDocument],
  combo: [GetComboDocument, GetComboAvailabilityDocument],
  picker: [GetPickerDocument, GetPickerAvailabilityDocument],
  section: [GetSectionDocument, GetSectionAvailabilityDocument],
} as const;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** Two views of the same object as one: lists are merged by position. */
export function mergeContent(one: unknown, other: unknown): unknown {
  if (!isRecord(one) || !isRecord(other)) return other ?? one;
  if (Array.isArray(one) && Array.isArray(other)) {
    const longer = one.length >= other.length ? one : other;
    return longer.map((_, at) => mergeContent(one[at], other[at]));
  }
  const merged = { ...one };
  for (const [key, value] of Object.entries(other)) merged[key] = mergeContent(one[key], value);
  return merged;
}

/** The whole object, whether or not it is sold; null when there is none. */
export async function loadMenuObject(
  client: ApolloClient,
  uri: string,
  type: string,
  id: string,
): Promise<MenuData | null> {
  if (!Object.hasOwn(DOCUMENTS, type)) throw new NotFoundMenuItemError(type);
  const field = type.charAt(0).toUpperCase() + type.slice(1);
  const ask = async (document: object): Promise<unknown> => {
    const query = document as TypedDocumentNode<Record<string, unknown>, { id: string }>;
    const variables = { id };
    const { data } = await client.query({
      query,
      variables,
      context: { uri },
      fetchPolicy: 'no-cache',
    });
    return data?.[field];
  };
  const answers = await Promise.all(DOCUMENTS[type as keyof typeof DOCUMENTS].map(ask)).catch(
    (error: unknown) => {
      throw new MenuDataError(`An error occurred loading menu ${type}`, error);
    },
  );
  const merged = mergeContent(...(answers as [unknown, unknown])) as MenuData | null | undefined;
  return merged ? fixTypes(merged) : null;
}
