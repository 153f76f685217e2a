import {
  useGetComboPlusLazyQuery,
  useGetItemPlusLazyQuery,
  useGetPickerPlusLazyQuery,
} from '@/generated/sanity-graphql';
import { withLazySimpleCache } from '@/remote/with-simple-cache';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { NotFoundMenuItemError } from '@/utils/network/errors';

import { splitTypedId } from '../menu-object-helpers';
import type { MenuObject } from './menu-data';
import { getValidDataFromQuery } from './remap-menu-object';
import { useGetVariantContentOptions } from './variant-content';

const useCombo = withLazySimpleCache(useGetComboPlusLazyQuery);
const useItem = withLazySimpleCache(useGetItemPlusLazyQuery);
const usePicker = withLazySimpleCache(useGetPickerPlusLazyQuery);

/**
 * Fetches a whole product by its typed id, such as "item-" and the item's id, once a run. Fails when
 * there is none; other kinds give nothing.
 */
export function useGetMenuObjectLazyQuery(): (typedId: string) => Promise<MenuObject | undefined> {
  const getVariantContentOptions = useGetVariantContentOptions();
  const [combo] = useCombo();
  const [item] = useItem();
  const [picker] = usePicker();
  return useStableCallback(async (typedId) => {
    const { type, id } = splitTypedId(typedId);
    const queries = { combo, item, picker };
    if (!Object.hasOwn(queries, type)) return undefined;
    const run = queries[type as keyof typeof queries];
    const { data, error } = await run({ variables: { id }, allowFromCache: true });
    const menuObject = getValidDataFromQuery(data, getVariantContentOptions);
    if (error || !menuObject) throw error ?? new NotFoundMenuItemError(typedId);
    return menuObject;
  });
}
