import { useGetComboLazyQuery } from '@/generated/sanity-graphql';

import type { FetchCombo } from './fill-missing-data';

/** Fails when the content service does: a meal without this would seem to cost too little. */
export function useFetchCombo(): FetchCombo {
  const [fetchCombo] = useGetComboLazyQuery();
  return async (options) => {
    const { data, error } = await fetchCombo(options);
    if (error) throw error;
    return { data };
  };
}
