import type { Sandbox } from '../../sandbox/server';
import { chooseRestaurant, expect, openApp, signInEarlier, test } from '../fixtures';

const casesIn = (sandbox: Sandbox) =>
  sandbox
    .received('gateway')
    .map((call) => JSON.stringify(call))
    .filter((call) => call.includes('mutation CreateSupportCase'));

test('anybody finds their topic and sends one message, also after a refusal', async ({
  page,
  sandbox,
  errors,
}) => {
  await openApp(page, '/support/categories');
  await page.getByRole('link', { name: 'Rewards' }).click();
  await page.getByRole('button', { name: 'My points' }).click();
  const send = page.getByTestId('submit-button');
  const outcome = page.getByTestId('after-submission-message');
  await send.click();
  await expect(page.getByText('This field is required')).toHaveCount(4);
  expect(casesIn(sandbox)).toHaveLength(0);

  await page.getByTestId('name-input').fill('Ann');
  await page.getByTestId('email-input').fill('ann@velkaro.example');
  await page.getByTestId('comments-input').fill('I have asked before');
  await page.getByTestId('faq-support-tos').click();
  await send.click();
  await expect(outcome).toContainText('already received your request');
  await expect(outcome).toBeInViewport({ ratio: 0.99 });
  // An answer without a number is no success.
  await page.getByTestId('comments-input').fill('My points are lost');
  await send.click();
  await expect(outcome).toContainText('couldn’t send your message');
  await page.getByTestId('comments-input').fill('Where are my points?');
  await send.dblclick();
  await expect(outcome).toContainText('Thank you');
  await expect(outcome).toBeInViewport({ ratio: 0.99 });
  await expect(send).toBeDisabled();
  expect(casesIn(sandbox)).toHaveLength(3);
  expect(errors).toEqual([]);
});

test('an account that loads late leaves what was typed', async ({ page, sandbox }) => {
  await chooseRestaurant(page);
  await signInEarlier(page);
  await fetch(`${sandbox.url}/__control/faults`, {
    method: 'POST',
    body: JSON.stringify({
      service: 'gateway',
      mode: 'slow',
      delayMs: 5000,
      times: 1,
      match: 'GetMe',
    }),
  });
  await openApp(page, '/support/form?categoryId=support-restaurants&subcategoryId=support-visit');
  const comments = page.getByTestId('comments-input');
  await comments.fill('The fries were cold');
  await expect(page.getByTestId('email-input')).toHaveValue('guest@velkaro.example');
  await expect(comments).toHaveValue('The fries were cold');

  // The finder lies over the form, and leads back to it.
  const restaurant = page.getByTestId('store-address-input');
  await restaurant.click();
  await page.getByTestId('modal-close-button').click();
  await restaurant.click();
  await page.getByRole('button', { name: 'Select', exact: true }).first().click();
  await expect(restaurant).toContainText(/\d+ .+, .+, [A-Z]{2}/);
  await expect(comments).toHaveValue('The fries were cold');
});
