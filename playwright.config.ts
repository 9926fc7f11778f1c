import { defineConfig } from '@playwright/test';
import { availableParallelism } from 'node:os';
import { installedChromium } from './scripts/chromium.ts';

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  // Each keeps up to one core busy, and a test that has to wait for one may fail.
  workers: availableParallelism() < 8 ? 4 : 6,
  timeout: 60_000,
  // A busy machine may let one wait run out; what fails twice is a fault.
  retries: 1,
  expect: { timeout: 10_000 },
  reporter: [['list']],
  use: {
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    locale: 'id-ID',
    timezoneId: 'Asia/Jakarta',
    actionTimeout: 10_000,
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: installedChromium(),
      args: ['--disable-background-networking', '--disable-component-update', '--disable-sync'],
    },
  },
});
