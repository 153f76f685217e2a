import type { AnalyticsPlugin } from '@/platform/amplitude';
import { onAppStateChange } from '@/platform/app-state';

import { shareSessionId } from './session-id';

/** After a longer break the guest comes back for something new. */
const SESSION_OUTLIVES_MS = 5 * 60_000;

/** Counts a return to the app after a while as a session of its own. */
export function addEngagementPlugin(add: (plugin: AnalyticsPlugin) => void): void {
  add({
    name: 'engagement',
    setup: (client) => {
      let leftAt: number | undefined;
      onAppStateChange((state) => {
        if (state !== 'active') {
          leftAt ??= Date.now();
          return;
        }
        const isNewSession = leftAt !== undefined && Date.now() - leftAt > SESSION_OUTLIVES_MS;
        leftAt = undefined;
        if (isNewSession) shareSessionId(String(client.startSession()));
      });
    },
  });
}
