/** When the kitchen is to have the order ready. */
export function PickupTimeSelector(_props: { isDisabled?: boolean }) {
  return null;
}
