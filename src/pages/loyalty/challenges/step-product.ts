import type { QuestRequirement } from '@/state/loyalty/quests/use-quest-detail';

/** Of the product as it comes. */
export function computeProductCalories(product: QuestRequirement): number {
  if (!('mainItem' in product)) {
    return 'nutritionWithModifiers' in product
      ? (product.nutritionWithModifiers?.calories ?? 0)
      : 0;
  }
  const choices = (product.options ?? []).flatMap((slot) => slot?.options ?? []);
  return choices.reduce(
    (sum, choice) =>
      sum + (choice?.defaultAmount ?? 0) * (choice?.option?.nutritionWithModifiers?.calories ?? 0),
    product.mainItem?.nutritionWithModifiers?.calories ?? 0,
  );
}
