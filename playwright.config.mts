import { defineConfig } from '@playwright/test';
import { findChromium } from './scripts/chromium.mjs';

export default defineConfig({
  testDir: 'e2e',
  globalSetup: './e2e/buildApp.ts',
  outputDir: 'test-results/journeys',
  fullyParallel: true,
  workers: 4,
  // Beside others a browser may be starved for a moment. What fails twice has failed.
  retries: 1,
  // A busy machine may take its time; a journey fails for what never comes.
  timeout: 600_000,
  expect: { timeout: 90_000 },
  reporter: [['list'], ['json', { outputFile: 'test-results/journeys.json' }]],
  use: {
    actionTimeout: 90_000,
    viewport: { width: 360, height: 640 },
    hasTouch: true,
    isMobile: true,
    permissions: ['geolocation'],
    // In Bengaluru.
    geolocation: { latitude: 12.97, longitude: 77.59 },
    screenshot: 'only-on-failure',
    trace: 'retain-on-failure',
    // Without an installed browser Playwright takes its own.
    launchOptions: {
      executablePath: findChromium(),
      args: ['--use-fake-device-for-media-stream'],
    },
  },
});
