/** Says how soon an order is ready that isn't put off. */
export function PickupNowEtaIndicator() {
  return null;
}
