import { defineConfig } from '@playwright/test'
import { requireChromium } from './scripts/chromium.ts'

/** Two test runs on one machine need a port each. */
const port = Number(process.env.TEST_PORT ?? 4180)

export default defineConfig({
  testDir: 'tests',
  outputDir: 'test-results/browser',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  reporter: [['list'], ['json', { outputFile: 'test-results/browser.json' }]],
  use: {
    baseURL: `http://localhost:${port}`,
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    isMobile: true,
    locale: 'zh-CN',
    timezoneId: 'Asia/Shanghai',
    contextOptions: { reducedMotion: 'reduce' },
    launchOptions: { executablePath: requireChromium() },
    trace: 'retain-on-failure',
  },
  webServer: {
    command: 'node sandbox/server.ts',
    port,
    env: { PORT: String(port) },
    reuseExistingServer: false,
  },
})
