/*
 * Runs the browser tests on an emulated Chinese phone against two local servers, one for the
 * application and one for the gallery. Each is started from a folder that has to be built
 * beforehand, as nothing here builds it.
 */
import { defineConfig } from '@playwright/test'
import { requireChromium } from './scripts/chromium.ts'
import { oldChromium } from './scripts/oldChromium.ts'
import { applicationPort, galleryPort } from './tests/ports.ts'

/**
 * Without an old browser this is falsy, and the project `old` is left out instead of failing.
 */
const oldBrowser = oldChromium()

/**
 * A port that is already taken stops the run, as `reuseExistingServer` is false: the tests never
 * meet a server left over from before.
 */
export default defineConfig({
  testDir: 'tests',
  outputDir: 'test-results/browser',
  fullyParallel: true,
  workers: '100%',
  forbidOnly: Boolean(process.env.CI),
  // A machine that is busy with other things may be late once; a test that fails twice has failed.
  retries: 1,
  expect: { timeout: 10_000 },
  reporter: [['list'], ['json', { outputFile: 'test-results/browser.json' }]],
  use: {
    baseURL: `http://localhost:${applicationPort}`,
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    isMobile: true,
    locale: 'zh-CN',
    timezoneId: 'Asia/Shanghai',
    contextOptions: { reducedMotion: 'reduce' },
    launchOptions: { executablePath: requireChromium() },
    trace: 'on-first-retry',
  },
  projects: [
    { name: 'today' },
    // Phones have much older web views.
    ...(oldBrowser
      ? [{ name: 'old', grep: /@old/, use: { launchOptions: { executablePath: oldBrowser } } }]
      : []),
  ],
  webServer: [
    { folder: 'dist', port: applicationPort },
    { folder: 'dist-gallery', port: galleryPort },
  ].map(({ folder, port }) => ({
    command: `node sandbox/server.ts ${folder}`,
    port,
    env: { PORT: String(port), SANDBOX_FOLDER: '' },
    reuseExistingServer: false,
  })),
})
