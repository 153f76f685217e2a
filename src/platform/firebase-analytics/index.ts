import { createDeliveryQueue, post } from '@/platform/delivery';

interface PageView {
  name: 'page_view';
  params: { screen_name: string; screen_class: string };
  time: number;
}

let address: string | undefined;

/** The vendor takes events only from its native package; they leave only where an address is set. */
export function setPageViewAddress(next: string | undefined): void {
  address = next;
}

const queue = createDeliveryQueue<PageView>({
  deliver: async (events) => {
    if (address) await post(address, { events });
  },
});

export function sendPageView(screenName: string): void {
  if (!address) return;
  const params = { screen_name: screenName, screen_class: screenName };
  queue.add({ name: 'page_view', params, time: Date.now() });
}
