/** Lets the guest give something along with the order. */
export function DonationContainer(_props: { isLoading: boolean }) {
  return null;
}
