import { createSyncStorage } from '@/platform/sync-storage';

const DEFAULT_ADDRESS = 'https://api.lab.amplitude.com';
const VARIANTS_KEY = 'variants';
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
  let variants = readStored();
  let latest: { user: string; ended: Promise<void> } | undefined;

  function readStored(): Variants {
    try {
      return JSON.parse(storage.getItem(VARIANTS_KEY) ?? '{}') as Variants;
    } catch {
      return {};
    }
  }

  async function load(user: string) {
    const aborter = new AbortController();
    const timer = setTimeout(() => aborter.abort(), TIMEOUT_MS);
    try {
      const response = await fetch(`${address}/v1/vardata?${user}`, {
        headers: { authorization: `Api-Key ${deploymentKey}` },
        signal: aborter.signal,
      });
      if (!response.ok) return;
      const served = readVariants(await response.json());
      // Another guest has come meanwhile: these are not theirs.
      if (!served || latest?.user !== user) return;
      variants = served;
      storage.setItem(VARIANTS_KEY, JSON.stringify(variants));
    } catch {
      // The variants of the last fetch stay in force.
    } finally {
      clearTimeout(timer);
      if (latest?.user === user) latest = undefined;
    }
  }

  return {
    async fetch() {
      const user = new URLSearchParams({ ...(await getUser()) }).toString();
      // The app and a change of identity may both ask for the same guest.
      if (latest?.user !== user) {
        latest = { user, ended: Promise.resolve().then(() => load(user)) };
      }
      return latest.ended;
    },
    all: () => ({ ...variants }),
    clear() {
      variants = {};
      storage.removeItem(VARIANTS_KEY);
    },
  };
}

function readVariants(answer: unknown): Variants | undefined {
  if (typeof answer !== 'object' || answer === null || Array.isArray(answer)) return undefined;
  const served = Object.entries(answer as Record<string, (Variant & { key?: string }) | null>);
  return Object.fromEntries(
    served.map(([experiment, variant]) => {
      const { key, value = key, payload } = variant ?? {};
      return [experiment, { value, ...(payload ? { payload } : undefined) }];
    }),
  );
}
