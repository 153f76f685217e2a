import { chooseRestaurant, expect, openApp, openLink, test } from '../fixtures';

test('links from outside lead into the app, and never out of it', async ({ page, errors }) => {
  await chooseRestaurant(page);
  await openApp(page, `/?link=${encodeURIComponent('velkaro://rewards?utm_source=sms')}`);
  await expect(page).toHaveURL('/rewards?utm_source=sms');

  await openLink(page, 'https://www.velkaro.example/offers?state=CA&utm_campaign=spring');
  await expect(page).toHaveURL('/offers?utm_campaign=spring');

  await openLink(page, 'velkaro:////evil.example/menu');
  await expect(page).toHaveURL('/');

  // A reward's page, which knows nothing of what is opened over it, leaves it alone.
  await openLink(page, 'velkaro://rewards/reward-item-coffee');
  await expect(page.getByText('Yours for your points.')).toBeVisible();
  await openLink(page, 'velkaro://menu');
  await expect(page).toHaveURL('/menu');
  await openLink(page, 'velkaro://OS/review');
  await openLink(page, 'no address');
  await expect(page).toHaveURL('/menu');
  expect(errors).toEqual([]);
});

test('a link of the deep-link service leads where the service says, also at a cold start', async ({
  page,
  sandbox,
}) => {
  const link = 'https://velkaro.branch.example/fall';
  await fetch(`${sandbox.url}/__control/deep-links`, {
    method: 'POST',
    body: JSON.stringify({ [link]: { $deeplink_path: 'offers', '~campaign': 'fall' } }),
  });
  await chooseRestaurant(page);
  await openApp(page, `/?link=${encodeURIComponent(link)}`);
  await expect(page).toHaveURL('/offers');

  await page.getByTestId('nav-with-picture-icon-Rewards').click();
  await expect(page).toHaveURL('/rewards');
  await openLink(page, link);
  await expect(page).toHaveURL('/offers');
});
