import { useRouter } from 'expo-router';
import { useEffect, useState } from 'react';

import { useAppSelector } from '@/state/global-state';
import type { RequiredProduct } from '@/state/loyalty/evaluation/feedback/cart-requirement';
import {
  IncentiveEvaluationErrorCodes,
  type IncentiveEvaluationResult,
} from '@/state/loyalty/incentives';
import type { MenuObject } from '@/state/menu/documents/menu-data';
import { useGetMenuObjectLazyQuery } from '@/state/menu/documents/use-menu-object';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { logger } from '@/utils/logger';
import { routes } from '@/utils/routing/routes';

import { getMissingProducts, getRequiredIds } from './required-products';

/** The products that an offer still asks for, each with the way to its page. */
export function useFeedbackAdditionalInfo({ loyaltyOfferId }: { loyaltyOfferId: string }) {
  const router = useRouter();
  const getMenuObject = useGetMenuObjectLazyQuery();
  const requirement = useAppSelector(({ loyalty }) =>
    loyalty.offers.offersFeedbackMap[loyaltyOfferId]?.find(
      ({ code }) => code === IncentiveEvaluationErrorCodes.UNSATISFIED_CART_REQUIREMENTS,
    ),
  );
  const [known, setKnown] = useState<{
    of: IncentiveEvaluationResult;
    products: RequiredProduct[][];
  }>();

  const load = useStableCallback(async (asked: IncentiveEvaluationResult) => {
    const found = new Map<string, MenuObject>();
    const find = async (id: string) => {
      try {
        const menuObject = await getMenuObject(`item-${id}`);
        if (menuObject) found.set(id, menuObject);
      } catch (error) {
        logger.error({ error, message: `Failed to fetch menu object with ID ${id}` });
      }
    };
    await Promise.all(getRequiredIds(asked).map(find));
    return getMissingProducts(asked, (id) => {
      const menuObject = found.get(id);
      if (!menuObject) return undefined;
      const path = `${routes.menu}/${menuObject._type.toLowerCase()}-${id}`;
      return {
        name: menuObject.name?.locale?.trim() ?? '',
        onPress: () => router.navigate(path),
      };
    });
  });

  useEffect(() => {
    if (!requirement) return undefined;
    let isOutdated = false;
    void load(requirement).then((products) => {
      if (!isOutdated) setKnown({ of: requirement, products });
    });
    return () => {
      isOutdated = true;
    };
  }, [requirement, load]);

  const isKnown = known !== undefined && known.of === requirement;
  return {
    loading: requirement !== undefined && !isKnown,
    /** Absent when there is nothing to lead to. */
    requiredProducts: isKnown && known.products.length > 0 ? known.products : undefined,
  };
}
