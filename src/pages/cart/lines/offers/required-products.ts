import type { RequiredProduct } from '@/state/loyalty/evaluation/feedback/cart-requirement';
import type { IncentiveEvaluationResult } from '@/state/loyalty/incentives';

/** One product of each group has to be in the cart. */
type Groups = readonly (readonly { id: string; quantity: number }[])[];

type Requirement = Pick<IncentiveEvaluationResult, 'currentValue' | 'targetValue'>;

const readGroups = ({ targetValue }: Requirement): Groups =>
  Array.isArray(targetValue) ? (targetValue as Groups) : [];

export const getRequiredIds = (requirement: Requirement): string[] => [
  ...new Set(readGroups(requirement).flatMap((group) => group.map(({ id }) => id))),
];

/** What the cart still needs, without the groups of which it has enough, or nobody knows anything. */
export function getMissingProducts(
  requirement: Requirement,
  toProduct: (id: string) => Pick<RequiredProduct, 'name' | 'onPress'> | undefined,
): RequiredProduct[][] {
  const inCart = (requirement.currentValue ?? {}) as Record<string, number>;
  return readGroups(requirement)
    .map((group) => {
      const needed = new Map<string, number>();
      for (const { id, quantity } of group) needed.set(id, (needed.get(id) ?? 0) + quantity);
      return [...needed].flatMap(([id, quantity]) => {
        const product = toProduct(id);
        return product
          ? { id, ...product, quantity: Math.max(quantity - (inCart[id] ?? 0), 0) }
          : [];
      });
    })
    .filter((group) => group.length > 0 && group.every(({ quantity }) => quantity > 0));
}
