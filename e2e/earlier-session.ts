import { webcrypto } from 'node:crypto';

import type { Page } from '@playwright/test';

import { UserPool } from '@/platform/identity';
import { getDynamicAppConfig } from '@/utils/environment/get-dynamic-app-config';

import type { Sandbox } from '../sandbox/server';
import { userPoolOf } from '../sandbox/services/identity/user-pool';

/** What the app keeps of a sign-in, written by its own client of the identity service. */
async function makeSession(sandbox: Sandbox, email: string): Promise<Map<string, string>> {
  const kept = new Map<string, string>();
  const client = new UserPool({
    clientId: getDynamicAppConfig('US', 'dev').aws.userPoolClientId!,
    endpoint: `${sandbox.url}/identity/`,
    storage: {
      getItem: (name) => kept.get(name) ?? null,
      setItem: (name, value) => kept.set(name, value),
      removeItem: (name) => kept.delete(name),
    },
  });
  const { sessionId, challengeCode } = userPoolOf(sandbox.world).startChallenge(email);
  const session = await client.getUser(email).answerCustomChallenge(sessionId, challengeCode);
  kept.set('TOVAR::USER_AUTH_TOKEN', session.getAccessToken().payload.username!);
  return kept;
}

/** The app encrypts its session with a key that the browser makes and nobody can read. */
const KEY = webcrypto.getRandomValues(new Uint8Array(32));
const ALGORITHM = 'AES-GCM';

async function seal(value: string): Promise<string> {
  const iv = webcrypto.getRandomValues(new Uint8Array(12));
  const key = await webcrypto.subtle.importKey('raw', KEY, ALGORITHM, false, ['encrypt']);
  const text = new TextEncoder().encode(value);
  const sealed = await webcrypto.subtle.encrypt({ name: ALGORITHM, iv }, key, text);
  return [iv, new Uint8Array(sealed)].map((part) => Buffer.from(part).toString('base64')).join('.');
}

/** The browser "makes" the key with which the session is sealed. */
function lendKey([bytes, algorithm]: [number[], string]) {
  // Only pages with a secure origin have it.
  if (!globalThis.crypto.subtle) return;
  const lend = () =>
    crypto.subtle.importKey('raw', Uint8Array.from(bytes), algorithm, false, [
      'encrypt',
      'decrypt',
    ]);
  Object.assign(crypto.subtle, { generateKey: lend });
}

async function ask<Answer>(address: string, authorization: string): Promise<Answer> {
  const answer = await fetch(address, { headers: { authorization } });
  return (await answer.json()) as Answer;
}

/** What the app's last run has heard of flags and experiments: the next one begins with it. */
async function readVariants({ url }: Sandbox, country: string, storeNumber?: string) {
  const context = Buffer.from(JSON.stringify({ country, storeNumber })).toString('base64url');
  const flags = await ask<Record<string, { value: unknown }>>(
    `${url}/flags/msdk/evalx/contexts/${context}`,
    'mob-',
  );
  const variants = await ask<Record<string, { key: string }>>(
    `${url}/experiments/v1/vardata?device_id=earlier`,
    'Api-Key client-',
  );
  return {
    'TOVAR::LAUNCH_DARKLY_FLAGS': Object.entries(flags).map(([name, { value }]) => [name, value]),
    'velkaro-experiments:variants': Object.entries(variants).map(([name, { key, ...more }]) => [
      name,
      { value: key, ...more },
    ]),
  };
}

/** Leaves a guest's session on a phone whose open page is one of the app's address. */
export async function keepSession(page: Page, sandbox: Sandbox, country: string, email: string) {
  await page.addInitScript(lendKey, [[...KEY], ALGORITHM] as [number[], string]);
  const storeNumber = await page.evaluate(
    () => JSON.parse(localStorage.getItem('TOVAR::STORE') ?? '{}').store?.number,
  );
  const entries: [string, string][] = [];
  const session = await makeSession(sandbox, email);
  for (const [name, value] of session) entries.push([`velkaro-secure:${name}`, await seal(value)]);
  // Flags are asked for under what was known of the guest at last.
  const key = session.get('TOVAR::USER_AUTH_TOKEN');
  const known = { anonymous: false, key, serviceMode: 'TAKEOUT', storeNumber };
  entries.push(['TOVAR::LAUNCH_DARKLY_USER_ATTRIBUTES', JSON.stringify(known)]);
  const variants = await readVariants(sandbox, country, storeNumber);
  for (const [name, values] of Object.entries(variants)) {
    entries.push([name, JSON.stringify(Object.fromEntries(values))]);
  }
  await page.evaluate((kept) => {
    for (const [name, value] of kept) localStorage.setItem(name, value);
  }, entries);
}
