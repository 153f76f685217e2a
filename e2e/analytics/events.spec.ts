import type { Page } from '@playwright/test';

import type { Sandbox } from '../../sandbox/server';
import {
  chooseRestaurant,
  createLine,
  expect,
  fillCart,
  openApp,
  openLink,
  signInEarlier,
  test,
} from '../fixtures';

interface AnalyticsEvent {
  event_type: string;
  device_id: string;
  session_id: number;
  event_properties?: Record<string, unknown>;
}

const eventsAt = (sandbox: Sandbox) =>
  sandbox
    .received('analytics')
    .flatMap(({ body }) => (body as { events: AnalyticsEvent[] }).events);

const described = (sandbox: Sandbox) =>
  eventsAt(sandbox).map(({ event_type, event_properties: { path, text, name } = {} }) =>
    [event_type, path ?? text ?? name].filter(Boolean).join(' '),
  );

const press = (page: Page, tab: string) => page.getByTestId(`nav-with-picture-icon-${tab}`).click();

/** As a browser tells a page that the guest looks at another one. */
const setVisibility = (page: Page, state: 'hidden' | 'visible') =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, state);

async function lookAround(page: Page) {
  await chooseRestaurant(page);
  await openApp(page);
  await press(page, 'Menu');
  await expect(page).toHaveURL('/menu');
  await press(page, 'Offers');
  await expect(page).toHaveURL('/offers');
  await setVisibility(page, 'hidden');
  await setVisibility(page, 'visible');
}

test('what a guest does arrives at each service, once and in order', async ({ page, sandbox }) => {
  await lookAround(page);
  const pages = ['/', '/menu', '/offers'];
  await expect
    .poll(() =>
      described(sandbox).filter((event) => /^(session_start|Page View|App Foreground)/.test(event)),
    )
    .toEqual([
      'session_start',
      ...pages.map((path) => `Page View ${path}`),
      'App Foreground /offers',
    ]);

  const [first, ...others] = eventsAt(sandbox);
  expect(first!.device_id).toMatch(/^[0-9a-f]{16}$/);
  expect(new Set(others.map(({ session_id }) => session_id))).toEqual(new Set([first!.session_id]));

  const bodies = (service: string) => sandbox.received(service).map(({ body }) => body as never);
  await expect
    .poll(() => bodies('deep-links').map(({ name }: { name: string }) => name))
    .toEqual(pages.map(() => 'PAGE_VIEW'));
  await expect
    .poll(() =>
      bodies('page-views')
        .flatMap(({ events }: { events: { params: { screen_name: string } }[] }) => events)
        .map(({ params }) => params.screen_name),
    )
    .toEqual(pages);
  await expect
    .poll(() =>
      bodies('marketing')
        .flatMap(({ events = [] }: { events?: { name: string }[] }) => events)
        .map(({ name }) => name),
    )
    .toContain('App Foreground');
});

test('the page to which the choice of a restaurant leads is reported as itself', async ({
  page,
  context,
  sandbox,
}) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 25.774, longitude: -80.19 });
  await openApp(page, '/store-locator?redirectUrl=/menu');
  await page
    .getByTestId('stores-nearby')
    .getByTestId('store-card')
    .filter({ hasText: '120 W Flagler St' })
    .getByTestId('store-order-button')
    .click();
  await expect.poll(() => described(sandbox)).toContain('Page View /menu');
  const view = eventsAt(sandbox).find(({ event_properties }) => event_properties?.path === '/menu');
  expect(view?.event_properties).toMatchObject({
    currentScreen: '/menu',
    previousScreen: '/store-locator',
  });
  expect(view?.event_properties).not.toHaveProperty('query');
});

test.describe('in Canada', () => {
  test.use({ phone: { region: 'CA', language: 'en-CA' } });

  test('a change of language is recorded once, under the same names as in English', async ({
    page,
    sandbox,
  }) => {
    await chooseRestaurant(page, '5101');
    await openApp(page);
    await page.getByTestId('hamburger-menu-button').click();
    await page.getByTestId('language-selector-button').click();
    await page.getByLabel('Select Français / CA').click();
    await page.getByTestId('action-button-apply-language-selection').click();
    await expect(page.getByText('Langue et région')).toBeVisible();
    await page.goBack();
    await press(page, 'Menu');
    await expect
      .poll(() =>
        described(sandbox).filter((event) =>
          /^(session_start|Page View|Modal|Locale|Button)/.test(event),
        ),
      )
      .toEqual([
        'session_start',
        'Page View /',
        'Page View /account',
        'Modal Appearance',
        'Locale Selector Modal Shown',
        'Button Click Apply',
        'Page View /',
        'Page View /menu',
      ]);
  });
});

test('the variant that the experiment service gives is recorded once, where it shows', async ({
  page,
  sandbox,
}) => {
  await page.request.post(`${sandbox.url}/__control/experiments`, {
    data: { 'cart-back-gesture': { key: 'treatment' } },
  });
  const exposures = () =>
    eventsAt(sandbox).filter(
      ({ event_type, event_properties }) =>
        event_type === '$exposure' && event_properties?.flag_key === 'cart-back-gesture',
    );
  await chooseRestaurant(page);
  await signInEarlier(page);
  // An empty cart would lead back to the menu.
  await fillCart(page, [createLine('item-fries', 'Fries', 249)]);
  await openApp(page);
  await expect.poll(() => described(sandbox)).toContain('Page View /');
  expect(exposures()).toEqual([]);
  for (const path of ['/cart', '/cart/extras']) {
    await openLink(page, `velkaro:/${path}`);
    await expect(page).toHaveURL(path);
  }
  await expect.poll(() => described(sandbox)).toContain('Page View /cart/extras');
  expect(exposures().map(({ event_properties }) => event_properties)).toEqual([
    expect.objectContaining({ variant: 'treatment' }),
  ]);
});

test('a guest who refused to be tracked is not, from the first event on', async ({
  page,
  sandbox,
}) => {
  await page.addInitScript(() => localStorage.setItem('velkaro-analytics:opt-out', 'true'));
  await lookAround(page);
  await expect.poll(() => sandbox.received('page-views').length).toBeGreaterThan(1);
  expect(sandbox.received('analytics')).toEqual([]);
});

test('services that are away or talk nonsense cost the guest nothing', async ({
  page,
  sandbox,
  errors,
}) => {
  for (const service of ['analytics', 'marketing', 'page-views']) {
    sandbox.faults.add({ service, mode: 'absent' });
  }
  for (const service of ['experiments', 'deep-links', 'performance']) {
    sandbox.faults.add({ service, mode: 'nonsense' });
  }
  await lookAround(page);
  expect(errors).toEqual([]);
  await expect(page.getByRole('dialog')).toHaveCount(0);

  sandbox.faults.clear();
  // Attempts grow rare while a service is away; leaving the app makes one at once.
  await setVisibility(page, 'hidden');
  await expect
    .poll(() => described(sandbox), { timeout: 20_000 })
    .toContain('App Foreground /offers');
});
