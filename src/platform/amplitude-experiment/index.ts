import { encodeBase64Url } from '@/platform/base64';
import { createSyncStorage } from '@/platform/sync-storage';

const DEFAULT_ADDRESS = 'https://api.lab.amplitude.com';
const VARIANTS_KEY = 'velkaro-experiment-variants';
const TIMEOUT_MS = 10_000;

export interface Variant {
  value?: string;
  payload?: Record<string, unknown>;
}
export type Variants = Record<string, Variant>;

export interface ExperimentUser {
  device_id: string;
  user_id?: string;
}

export interface ExperimentClient {
  /** Settles when the attempt has ended; a failed one leaves the variants as they were. */
  fetch(): Promise<void>;
  all(): Variants;
  clear(): void;
}

/** The experiment service over its documented web interface; variants are kept between runs. */
export function createExperimentClient({
  deploymentKey,
  getUser,
  address = DEFAULT_ADDRESS,
}: {
  deploymentKey: string;
  getUser: () => Promise<ExperimentUser>;
  address?: string;
}): ExperimentClient {
  const storage = createSyncStorage('experiments');
  let variants: Variants = readStored();

  function readStored(): Variants {
    try {
      return JSON.parse(storage.getItem(VARIANTS_KEY) ?? '{}') as Variants;
    } catch {
      return {};
    }
  }

  return {
    async fetch() {
      const aborter = new AbortController();
      const timer = setTimeout(() => aborter.abort(), TIMEOUT_MS);
      try {
        const response = await fetch(`${address}/sdk/v2/vardata?v=0`, {
          headers: {
            authorization: `Api-Key ${deploymentKey}`,
            'x-amp-exp-user': encodeBase64Url(JSON.stringify(await getUser())),
          },
          signal: aborter.signal,
        });
        if (!response.ok) return;
        const served = (await response.json()) as Record<string, Variant & { key?: string }>;
        variants = Object.fromEntries(
          Object.entries(served).map(([flag, { value, key, payload }]) => [
            flag,
            { value: value ?? key, ...(payload ? { payload } : undefined) },
          ]),
        );
        storage.setItem(VARIANTS_KEY, JSON.stringify(variants));
      } catch {
        // The variants of the last fetch stay in force.
      } finally {
        clearTimeout(timer);
      }
    },
    all: () => ({ ...variants }),
    clear() {
      variants = {};
      storage.removeItem(VARIANTS_KEY);
    },
  };
}
