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
  // The application, and on the next port the gallery of the shared views.
  webServer: ['dist', 'dist-gallery'].map((folder, index) => ({
    command: `node sandbox/server.ts ${folder}`,
    port: port + index,
    env: { PORT: String(port + index) },
    reuseExistingServer: false,
  })),
})
