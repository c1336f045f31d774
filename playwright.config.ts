import { defineConfig } from '@playwright/test';
import { phone } from './e2e/browser';

export default defineConfig({
  testDir: 'e2e',
  globalSetup: './e2e/globalSetup.ts',
  outputDir: 'dist/reports/browser',
  reporter: [['list'], ['json', { outputFile: 'dist/reports/browser.json' }]],
  fullyParallel: true,
  workers: '100%',
  // On a busy machine a page can take many seconds to load.
  timeout: 180_000,
  expect: { timeout: 30_000 },
  use: {
    ...phone,
    actionTimeout: 30_000,
    screenshot: 'only-on-failure',
    // With a film strip (`--trace on`) the tests take twice the CPU time.
    trace: { mode: 'retain-on-failure', screenshots: false },
  },
});
