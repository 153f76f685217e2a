import type { Page } from '@playwright/test';

import { findBarriers } from '../find-barriers';
import type { Sandbox } from '../../sandbox/server';
import { chooseRestaurant, expect, openApp, setFlags, signInEarlier, test } from '../fixtures';

/** The letters of the header's logo are a drawing, which has a name of its own. */
const isNotOfLogo = (barrier: string) => !barrier.includes('mobile-header-logo');
const ANY_CODE = /^\d\d +\d\d +\d\d$/;
const code = (page: Page) => page.getByTestId('short-code');
const readCode = async (page: Page) => (await code(page).innerText()).replaceAll(/\s/g, '');

const control = (sandbox: Sandbox, path: string, body: object) =>
  fetch(`${sandbox.url}/__control/${path}`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(body),
  });

test('a reward is redeemed at the counter, and its points are spent once', async ({
  page,
  sandbox,
  errors,
}) => {
  await chooseRestaurant(page);
  await signInEarlier(page);
  await openApp(page, '/rewards');
  await page.getByRole('button', { name: 'Fries' }).click();
  await page.getByRole('button', { name: 'Redeem in Restaurant' }).dblclick();
  await expect(page).toHaveURL('/my-code');
  await expect(page.getByTestId('remove-item')).toHaveCount(1);
  await expect(code(page)).toHaveText(ANY_CODE);
  expect((await findBarriers(page)).filter(isNotOfLogo)).toEqual([]);
  await page.setViewportSize({ width: 360, height: 740 });
  await page.mouse.move(180, 400);
  await expect(async () => {
    await page.mouse.wheel(0, 400);
    await expect(page.getByTestId('remove-item')).toBeInViewport({ timeout: 500 });
  }).toPass();

  // The till takes the code while the guest looks at the menu.
  const used = await readCode(page);
  await page.getByRole('tab', { name: 'Menu' }).click();
  await control(sandbox, 'gateway/claim', { code: used });
  await page.getByRole('tab', { name: 'My Code' }).click();
  await page.getByTestId('short-code-dismiss-action').click();
  await expect(page.getByTestId('remove-item')).toHaveCount(0);
  await expect(code(page)).toHaveText(ANY_CODE);
  expect(await readCode(page)).not.toBe(used);
  expect(errors).toEqual([]);
});

test('a card added for the till is the one that pays; cash in its place ends the code', async ({
  page,
  sandbox,
}) => {
  await setFlags(sandbox, { 'enable-id-and-pay-fe': true });
  await page.clock.install();
  await chooseRestaurant(page);
  await signInEarlier(page);
  await openApp(page, '/rewards');
  await page.getByRole('button', { name: 'Fries' }).click();
  await page.getByRole('button', { name: 'Redeem in Restaurant' }).click();

  const quickPay = page.getByTestId('quick-pay');
  await quickPay.getByTestId('method-account-visa').click();
  await quickPay.getByText('Add New Debit or Credit Card').click();
  await page.getByTestId('nameOnCard').fill('Robin Guest');
  await page.getByTestId('cardNumber').pressSequentially('5555555555554444');
  await page.getByTestId('expiry').pressSequentially('1240');
  await page.getByTestId('cvv').fill('987');
  await page.getByTestId('billingZip').fill('33132');
  await page.getByTestId('save-and-continue').click();
  await expect(quickPay.getByRole('switch')).toBeChecked();
  await expect(quickPay.getByTestId(/^method-/).first()).toContainText('MASTERCARD');

  await expect(code(page)).toHaveText(ANY_CODE);
  const used = await readCode(page);
  const countPolls = () =>
    sandbox
      .received('gateway')
      .filter((call) => JSON.stringify(call).includes('LatestPaymentTransaction')).length;
  const asked = countPolls();
  await control(sandbox, 'gateway/claim', { code: used, isCash: true });
  // One may still belong to the new code. The next is asked since the till has taken it.
  await expect.poll(countPolls, { timeout: 30_000 }).toBeGreaterThan(asked + 1);
  // The phone's clock is ahead of the till's from here on.
  await page.clock.fastForward('05:01');
  await page.getByTestId('short-code-dismiss-action').click();
  await expect(page.getByTestId('remove-item')).toHaveCount(0);
  await expect(code(page)).toHaveText(ANY_CODE);
  expect(await readCode(page)).not.toBe(used);

  // Orders are paid as before.
  await openApp(page, '/account/payment');
  await expect(page.getByRole('radio', { checked: true })).toHaveAccessibleName(/Gift Card/);
});

test('the card for the till stays when a gift card is added', async ({ page, sandbox }) => {
  await setFlags(sandbox, { 'enable-id-and-pay-fe': true });
  await chooseRestaurant(page);
  await signInEarlier(page, 'regular@velkaro.example');
  await openApp(page, '/my-code');
  const quickPay = page.getByTestId('quick-pay').getByRole('switch');
  await quickPay.click();
  await expect(quickPay).toBeChecked();
  await openApp(page, '/payment/add-gift-card');
  await page.getByTestId('add-giftcard-input').pressSequentially('6006491111111111');
  await page.getByTestId('save-and-continue').click();
  await expect(page.getByTestId('close-now')).toBeVisible();
  await openApp(page, '/my-code');
  await expect(quickPay).toBeEnabled();
  await expect(quickPay).toBeChecked();
});

test('a lost code comes back with a press, and stands without a network', async ({
  page,
  sandbox,
}) => {
  await control(sandbox, 'flags', { 'enable-qr-code-loyalty-id': true });
  await chooseRestaurant(page);
  await signInEarlier(page);
  sandbox.faults.add({
    service: 'gateway',
    mode: 'cut',
    match: 'CreateOrderSelectionByMultipleType',
    times: 1,
  });
  await openApp(page, '/my-code');
  await page.getByTestId('short-code-error-box').getByRole('button').click();
  await expect(code(page)).toHaveText(ANY_CODE);

  const held = await readCode(page);
  await page.context().setOffline(true);
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await expect(page.getByTestId('redemption-qr-code')).toBeVisible();
  expect(await readCode(page)).toBe(held);
});

const LATE_WORDS = {
  'in cards': ['It holds for five minutes.', 'Points for lunch', 'See offers'],
  'in one card': ['Or let them scan it'],
};
for (const [design, words] of Object.entries(LATE_WORDS)) {
  test(`what comes late goes below the codes, which stay where the guest holds them, ${design}`, async ({
    page,
    sandbox,
  }) => {
    const isRedesign = design === 'in one card';
    await setFlags(sandbox, {
      'enable-qr-code-loyalty-id': true,
      'enable-my-code-redesign': isRedesign,
    });
    await chooseRestaurant(page);
    await signInEarlier(page);
    for (const match of ['featureLoyaltyInRestaurantRedemption', 'featureLoyaltyMyCodeContent'])
      sandbox.faults.add({ service: 'content', mode: 'slow', delayMs: 5000, match, times: 1 });
    await openApp(page, '/my-code');
    const readTops = async () => {
      const codes = [code(page), page.getByTestId('redemption-qr-code')];
      return Promise.all(codes.map(async (one) => (await one.boundingBox())?.y));
    };
    await expect(code(page)).toHaveText(ANY_CODE);
    const tops = await readTops();
    // The title, beside the tab's name.
    await expect(page.getByText('My Code', { exact: true })).toHaveCount(isRedesign ? 1 : 2);
    for (const late of words) await expect(page.getByText(late)).toBeVisible();
    expect(await readTops()).toEqual(tops);

    // The next visit has the usual layout, each part of it once.
    await page.getByRole('tab', { name: 'Menu' }).click();
    await page.getByRole('tab', { name: 'My Code' }).click();
    await expect(page.getByText(words.at(-1)!, { exact: true })).toHaveCount(1);
    await expect.poll(async () => (await readTops())[0]).toBeGreaterThan(tops[0]!);
  });
}
