import { useCallback } from 'react';

import type { ContentOptionsFragment } from '@/generated/sanity-graphql';

import { useFeatureMenu, useMenuVariant } from '../feature-menu';

type Content = Pick<ContentOptionsFragment, 'description' | 'image' | 'name'>;

export type GetVariantContentOptions = (
  menuObject: Content & { contentOptions?: readonly (ContentOptionsFragment | null)[] | null },
) => Content;

/** What a product is called and looks like in the variant of the menu that this guest gets. */
export function useGetVariantContentOptions(): GetVariantContentOptions {
  const menuId = useMenuVariant(useFeatureMenu().featureMenu)?.menuVariantId;
  return useCallback(
    (menuObject) => {
      const own = menuObject.contentOptions?.find(
        (one) => menuId && one?.menuVariantReference?._id === menuId,
      );
      return {
        // Its texts may not be translated yet.
        description: own?.description?.localeRaw ? own.description : menuObject.description,
        image: own?.image ?? menuObject.image,
        name: own?.name?.locale ? own.name : menuObject.name,
      };
    },
    [menuId],
  );
}
