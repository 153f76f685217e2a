import { defineConfig } from '@playwright/test';

const port = Number(process.env.APP_PORT ?? 8095);

/** The exported app in Chromium at the size of a usual phone. `e2e/fixtures.ts` has the rest. */
export default defineConfig({
  testDir: 'e2e',
  testMatch: '**/*.spec.ts',
  fullyParallel: true,
  workers: 4,
  // A machine that stalls for a moment must not cost a whole run; a real fault fails twice.
  retries: process.env.CI ? 1 : 0,
  // Beside other work a start takes five times as long as alone. What is there sooner waits for nothing.
  timeout: 120_000,
  expect: { timeout: 15_000 },
  reporter: [['list']],
  outputDir: 'test-results',
  use: { baseURL: `http://localhost:${port}`, viewport: { width: 412, height: 915 } },
  webServer: {
    command: `node e2e/serve.mjs dist/web ${port}`,
    port,
    reuseExistingServer: !process.env.CI,
  },
});
