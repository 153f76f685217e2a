/** @jest-environment node */
import { realFetch } from '../tools/jest/real-fetch';

import { startSandbox, type Sandbox } from './server';

let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startSandbox();
});
afterAll(() => sandbox.close());

it.each([
  [{ service: 'gatway', mode: 'error' }, /gatway.*: .*gateway/],
  [{ service: 'gatway' }, /gatway.*: .*gateway/],
  [{ service: 'maps', mode: 'broken' }, /broken.*: .*absent/],
  [{ mode: 'error' }, /Which service/],
])('says why %j can be no fault, and leaves the others in force', async (fault, reason) => {
  const post = (body: object) =>
    realFetch(`${sandbox.url}/__control/faults`, { method: 'POST', body: JSON.stringify(body) });
  await post({ service: 'maps', mode: 'error', status: 418 });
  const answer = await post(fault);
  expect(answer.status).toBe(400);
  expect(((await answer.json()) as { error: string }).error).toMatch(reason);
  expect((await realFetch(`${sandbox.url}/maps`)).status).toBe(418);
});
