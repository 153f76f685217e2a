/** What a reward takes off a product before it is in the cart. All prices are in cents. */
interface Redemption {
  unitPrice: number;
  quantity: number;
  pointCost: number | null | undefined;
  /** The guest's points that are still free. */
  stagedCartPoints: number;
  /** How many times the reward is on the line that is changed or replaced. */
  timesApplied: number;
  /** How many units the order takes beside its other lines. */
  rewardsLeft: number;
}

export function computeDiscountPrice({
  unitPrice,
  quantity,
  pointCost,
  stagedCartPoints,
  timesApplied,
  rewardsLeft,
}: Redemption): number {
  const most = Math.min(rewardsLeft, quantity);
  // A reward may be a gift.
  const affordable = pointCost ? Math.floor(stagedCartPoints / pointCost) + timesApplied : most;
  return unitPrice * Math.min(affordable, most);
}
