import { checkForOSPrompts } from '@/state/os-prompts';

import { redirectSystemPath } from './redirect-system-path';

jest.mock('@/state/os-prompts', () => ({ checkForOSPrompts: jest.fn() }));

it.each([
  ['velkaro://menu?utm_source=sms', '/menu?utm_source=sms', undefined],
  ['velkaro://OS/push', null, '/OS/push'],
  ['velkaro://OS/push?utm_source=sms', null, '/OS/push'],
  ['velkaro://signin?code=1', null, undefined],
])('%s leads to %p and opens %p', async (path, page, prompt) => {
  jest.mocked(checkForOSPrompts).mockClear();
  expect(await redirectSystemPath({ path, initial: false })).toBe(page);
  expect(jest.mocked(checkForOSPrompts).mock.lastCall?.[0]).toBe(prompt);
});
