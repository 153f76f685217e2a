import { test as base, type BrowserContext, type Locator, type Page } from '@playwright/test';
import { formatInTimeZone, fromZonedTime } from 'date-fns-tz';
import { chromium, type Browser } from 'playwright-core';

import { startSandbox, type Sandbox } from '../sandbox/server';
import { findBrowser } from '../tools/browser.mjs';

import { keepSession } from './earlier-session';

/** The address that the tested build has for its services. */
const BUILT_IN_SERVICES = 'localhost:4010';

interface WorkerFixtures {
  sandbox: Sandbox;
  browser: Browser;
}

interface TestFixtures {
  /** Which region and language the app of this test has; each test starts as a new phone. */
  phone: {
    region: 'US' | 'CA';
    language: 'en-US' | 'en-CA' | 'fr-CA';
    /** Then the app introduces itself first; the other phones have seen that. */
    isNew?: boolean;
  };
  errors: string[];
}

const ONBOARDING = {
  firstAppLoadNewUser: ['onboarding-order', 'onboarding-push', 'onboarding-points'],
  firstAppLoadExistingUser: ['onboarding-favorites'],
};

function finishOnboarding(flows: Record<string, string[]>) {
  if (globalThis.origin === 'null') return;
  const onboardingDocs = Object.entries(flows).map(([id, screens]) => ({
    id,
    screens: screens.map((screen) => ({ id: screen, completed: true })),
  }));
  localStorage.setItem(
    'TOVAR::ONBOARDING_STATE',
    JSON.stringify({ loyaltyEnrolled: false, onboardingDocs }),
  );
}

/** The app has introduced itself before. */
export const skipOnboarding = (phone: Pick<Page, 'addInitScript'>) =>
  phone.addInitScript(finishOnboarding, ONBOARDING);

/**
 * The animation over a start ends with its first picture. This is for phones that know their flags:
 * on the others the app hears of them while it plays.
 */
function shortenSplash() {
  const copy = globalThis.structuredClone;
  // The player gets a copy of what it plays, and nothing else in the app has layers.
  globalThis.structuredClone = <Value>(value: Value, options?: StructuredSerializeOptions) => {
    const copied = copy(value, options) as Value & { layers?: unknown; ip: number; op: number };
    if (copied?.layers) copied.op = copied.ip + 1;
    return copied;
  };
}

/** A browser without windows leaves some things out, and refuses others for a guest who isn't there. */
function completeBrowser() {
  // It tells of a lost network in the older way only.
  Reflect.deleteProperty(Navigator.prototype, 'connection');
  if (!('Notification' in globalThis)) return;
  Object.defineProperty(Notification, 'permission', { value: 'default', configurable: true });
}

/** Notes in the page when the splash has come and gone: it may do so while a busy machine looks away. */
export function watchStart() {
  const splash = () => document.querySelector('[data-testid="animated-splash"]');
  let hasBegun = false;
  const watch = new MutationObserver(() => {
    if (splash()) hasBegun = true;
    else if (hasBegun) {
      Object.assign(globalThis, { hasStarted: true });
      watch.disconnect();
    }
  });
  watch.observe(document, { childList: true, subtree: true });
}

/** Where a test's phone is, and the services that it talks to. */
const surroundings = new WeakMap<BrowserContext, { sandbox: Sandbox; region: 'US' | 'CA' }>();

/**
 * Every worker has a sandbox of its own, so that tests run side by side and each may break its
 * services: the worker's browser finds its own sandbox under the address built into the app.
 */
export const test = base.extend<TestFixtures, WorkerFixtures>({
  sandbox: [
    // eslint-disable-next-line no-empty-pattern
    async ({}, provide) => {
      const sandbox = await startSandbox();
      await provide(sandbox);
      await sandbox.close();
    },
    { scope: 'worker' },
  ],
  browser: [
    async ({ sandbox }, provide) => {
      const browser = await chromium.launch({
        executablePath: findBrowser(),
        args: [
          `--host-resolver-rules=MAP ${BUILT_IN_SERVICES} 127.0.0.1:${sandbox.port}`,
          '--autoplay-policy=no-user-gesture-required',
          // Its camera shows a moving picture, and nobody is there to allow it.
          '--use-fake-device-for-media-stream',
          '--use-fake-ui-for-media-stream',
        ],
      });
      await provide(browser);
      await browser.close();
    },
    { scope: 'worker' },
  ],
  phone: [{ region: 'US', language: 'en-US' }, { option: true }],
  context: async ({ browser, phone, sandbox, baseURL, viewport }, provide) => {
    sandbox.reset();
    // Tests that say where the guest is would find a restaurant chosen.
    await setFlags(sandbox, { enableAutoSelectRestaurant: false });
    const context = await browser.newContext({ baseURL, viewport, locale: phone.language });
    await context.addInitScript((region) => {
      // A document without an origin of its own has no storage.
      if (globalThis.origin === 'null') return;
      const key = 'velkaro-environment-picker:TOVAR::INTERNAL_BUILD_ONLY_ENV_PICKER_CONFIG';
      if (!localStorage.getItem(key))
        localStorage.setItem(key, JSON.stringify({ buildRegion: region, env: 'dev' }));
    }, phone.region);
    await context.addInitScript(watchStart);
    await context.addInitScript(completeBrowser);
    if (!phone.isNew) await skipOnboarding(context);
    surroundings.set(context, { sandbox, region: phone.region });
    await provide(context);
    // A route may still wait for an answer that the test no longer needs.
    for (const open of [context, ...context.pages()])
      await open.unrouteAll({ behavior: 'ignoreErrors' });
    await context.close();
  },
  /** Uncaught errors of the page, for tests that expect none. */
  errors: async ({ page }, provide) => {
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.message));
    await provide(errors);
  },
});

export const { expect } = test;

export const setFlags = (sandbox: Sandbox, flags: Record<string, unknown>) =>
  fetch(`${sandbox.url}/__control/flags`, { method: 'POST', body: JSON.stringify(flags) });

/** The page by page one, or the single page over the cart. */
export const chooseCheckout = (sandbox: Sandbox, checkout: 'older' | 'newer') =>
  fetch(`${sandbox.url}/__control/experiments`, {
    method: 'POST',
    body: JSON.stringify({
      'enable-checkout-v2': { key: checkout === 'newer' ? 'treatment' : 'control' },
    }),
  });

/** The foot of the checkout, once the order has its price and a press counts. */
export const pricedFooter = (page: Page) =>
  page
    .getByTestId('checkout-footer')
    .filter({ hasText: '$', hasNot: page.locator('[aria-busy="true"]') });
export const orderButton = (page: Page) => pricedFooter(page).getByTestId('place-order');

/** The app begins its next run with the flags of this one, once it has heard them. */
const flagsKept = (page: Page) =>
  page.waitForFunction(() => localStorage.getItem('TOVAR::LAUNCH_DARKLY_FLAGS') !== null);

/** Opens the app and waits until the splash is gone and the app knows its flags, if it can. */
export async function openApp(page: Page, path = '/', { hasFlags = true } = {}) {
  // On a busy machine the splash may be gone before the page counts as loaded.
  await page.goto(path, { waitUntil: 'commit' });
  await page.waitForFunction(() => 'hasStarted' in globalThis);
  if (hasFlags) await flagsKept(page);
}

/** As the phone hands a link to the running app. */
export const openLink = (page: Page, link: string) =>
  page.evaluate((address) => window.postMessage({ link: address }), link);

let restaurantChoices = 0;

/** The guest has chosen a restaurant before; without one the menu leads to the finder. */
export async function chooseRestaurant(
  page: Page,
  restaurant: '1101' | '1102' | '1103' | '1112' | '5101' | '5102' = '1101',
) {
  restaurantChoices += 1;
  const choice = { number: restaurant, id: restaurantChoices };
  await page.addInitScript(({ number, id }) => {
    // Only at the next load: what the guest changes from then on stays.
    if (Number(sessionStorage.getItem('restaurant-choice')) >= id) return;
    sessionStorage.setItem('restaurant-choice', String(id));
    const store = { _id: `restaurant_${number}`, number };
    localStorage.setItem('TOVAR::STORE', JSON.stringify({ store }));
    localStorage.setItem('TOVAR::SERVICE_MODE', JSON.stringify({ serviceMode: 'TAKEOUT' }));
  }, choice);
}

/** It is that time of today in Miami, for the phone and its services: `12:00`. */
export async function setTimeOfDay(page: Page, timeOfDay: string) {
  const { clock } = surroundings.get(page.context())!.sandbox.world;
  const zone = 'America/New_York';
  const today = formatInTimeZone(clock.now(), zone, 'yyyy-MM-dd');
  const time = fromZonedTime(`${today}T${timeOfDay}`, zone);
  clock.advance(time.getTime() - clock.now().getTime());
  await page.clock.install({ time });
}

/** Lets the page's own clock run ahead until that shows: the app has waited long enough by then. */
export const skipTimeUntil = (page: Page, awaited: Locator) =>
  expect(async () => {
    await page.clock.runFor(4000);
    await expect(awaited).toBeVisible({ timeout: 250 });
  }).toPass({ intervals: [100] });

/** Closes a layer: one that is just opening may miss a press. */
export const pressUntilGone = (layer: Locator, press: () => Promise<void>) =>
  expect(async () => {
    if (await layer.isVisible()) await press();
    await expect(layer).toBeHidden({ timeout: 3000 });
  }).toPass();

/**
 * The guest has signed in before: the app opens with them. Until then the page is an empty one, on
 * which a test may change what the phone has stored.
 */
export async function signInEarlier(page: Page, email = 'guest@velkaro.example') {
  await page.addInitScript(shortenSplash);
  await page.goto('/favicon.ico');
  const { sandbox, region } = surroundings.get(page.context())!;
  await keepSession(page, sandbox, region, email);
}

/** Signs a guest in on the sheet that is open, as a guest does it. */
export async function signInOnSheet(page: Page, email = 'guest@velkaro.example') {
  await page.getByTestId('continue-with-email').click();
  await page.getByTestId('signin-email-input').fill(email);
  await page.getByTestId('signin-button').click();
  await page.getByTestId('OTP-code-input').fill('123456');
  // The toast that says so may be gone before a busy machine looks.
  await sessionKept(page);
}

/** The same from the header of the page that is open. */
export async function signIn(page: Page, email?: string) {
  await page.getByTestId('mobile-nav-signup-link').click();
  await signInOnSheet(page, email);
}

/** The session is encrypted before it is stored, a moment after the guest sees that they are in. */
export const sessionKept = (page: Page) =>
  page.waitForFunction(() =>
    ['USER_AUTH_TOKEN', 'refreshToken'].every((token) =>
      Object.keys(localStorage).some((name) => name.endsWith(token)),
    ),
  );

/** A line as the app keeps it. The price is that of all its units, in cents. */
export const createLine = (id: string, name: string, price: number, quantity = 1) => ({
  cartId: id,
  lineId: id,
  _id: id,
  sanityId: id,
  type: 'Item',
  name,
  quantity,
  price,
  children: [],
});

/** Puts lines into the cart of a phone that opens the app next. */
export const fillCart = (page: Page, lines: readonly object[]) =>
  page.evaluate((cart) => {
    localStorage.setItem('TOVAR::CART', JSON.stringify(cart));
    // The app keeps this one as a text within a text; without it, the cart counts as forgotten.
    const now = JSON.stringify(new Date().toISOString());
    localStorage.setItem('TOVAR::ORDER_LAST_UPDATE', JSON.stringify(now));
  }, lines);
