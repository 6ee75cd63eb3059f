import { defineConfig } from '@playwright/test';

// The journeys and their server must agree with the browser on what day it is.
process.env.TZ = 'Asia/Dubai';

const patience = process.env.SLOW ? 3 : 1;

export default defineConfig({
  testDir: 'test/journeys',
  // Throw-away journeys run only when they are asked for by name.
  testMatch:
    process.argv.some((word) => word.includes('scratch')) || process.env.TEST_WORKER_INDEX ? '*.ts' : '*.journey.ts',
  outputDir: `${process.env.BUILD ?? '.build/web'}-results`,
  fullyParallel: true,
  forbidOnly: !!process.env.CI,
  workers: process.env.BUILD ? 2 : '50%',
  timeout: patience * 90_000,
  expect: { timeout: patience * 15_000 },
  reporter: 'list',
  use: {
    viewport: { width: 375, height: 812 },
    isMobile: true,
    hasTouch: true,
    locale: 'en-GB',
    timezoneId: process.env.TZ,
    actionTimeout: patience * 15_000,
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: process.env.CHROMIUM,
      args: ['--disable-background-networking', '--disable-component-update', '--disable-sync', '--no-first-run'],
    },
  },
});
