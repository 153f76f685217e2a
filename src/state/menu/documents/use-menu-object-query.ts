import {
  useGetComboPlusQuery,
  useGetItemPlusQuery,
  useGetPickerPlusQuery,
  type GetComboPlusQuery,
  type GetItemPlusQuery,
  type GetPickerPlusQuery,
} from '@/generated/sanity-graphql';
import { withSimpleCache } from '@/remote/with-simple-cache';

import { MenuObjectTypes } from '../menu-object-types';
import type { MenuObject } from './menu-data';
import { getValidDataFromQuery } from './remap-menu-object';
import { useGetVariantContentOptions } from './variant-content';

const useCombo = withSimpleCache(useGetComboPlusQuery);
const useItem = withSimpleCache(useGetItemPlusQuery);
const usePicker = withSimpleCache(useGetPickerPlusQuery);

/** The product behind a line of the cart, fetched once a run. Other kinds ask for nothing. */
export function useGetMenuObjectQuery({
  sanityId,
  menuObjectType,
  onCompleted,
}: {
  sanityId?: string | null;
  menuObjectType?: MenuObjectTypes;
  /** Not for what was known already. */
  onCompleted?: (menuObject: MenuObject) => void;
}) {
  const getVariantContentOptions = useGetVariantContentOptions();
  const optionsFor = (type: MenuObjectTypes) => ({
    variables: { id: sanityId ?? '' },
    skip: !sanityId || menuObjectType !== type,
    onCompleted: (answer: GetComboPlusQuery | GetItemPlusQuery | GetPickerPlusQuery) => {
      const menuObject = getValidDataFromQuery(answer, getVariantContentOptions);
      if (menuObject) onCompleted?.(menuObject);
    },
  });
  const combo = useCombo(optionsFor(MenuObjectTypes.COMBO));
  const item = useItem(optionsFor(MenuObjectTypes.ITEM));
  const picker = usePicker(optionsFor(MenuObjectTypes.PICKER));
  const ofOtherKind = menuObjectType === MenuObjectTypes.PICKER ? picker : combo;
  const { data, error, loading, refetch } =
    menuObjectType === MenuObjectTypes.ITEM ? item : ofOtherKind;
  return {
    data: getValidDataFromQuery(data, getVariantContentOptions) ?? undefined,
    error,
    loading,
    refetch,
  };
}
