import tailwindcss from '@tailwindcss/vite'
import react from '@vitejs/plugin-react'
import { defineConfig } from 'vite'
import packageJson from './package.json' with { type: 'json' }
import { sandboxPlugin } from './sandbox/vitePlugin.ts'
import { contentSecurityPolicy } from './scripts/android/contentSecurityPolicy.ts'
import { olderStyles } from './scripts/olderStyles.ts'

/** What can be built: the application, the gallery of its shared views, the pages it is measured against. */
const builds: Record<string, { input: string; outDir: string }> = {
  gallery: { input: 'gallery.html', outDir: 'dist-gallery' },
  floor: { input: 'floor.html', outDir: 'dist-floor' },
}
const application = { input: 'index.html', outDir: 'dist' }

/**
 * What the first tab needs comes in two pieces, however many pages share parts of it: the start picture with
 * its countdown, and what loads while that runs. What many other pages share is a third. All else comes with the
 * pages that need it.
 */
const sharedChunks = [
  { name: 'start', test: /src\/main\.ts$|@capacitor\/(preferences|splash-screen|text-zoom)\// },
  {
    name: 'firstTab',
    test: /src\/(app\/application|app\/index\/IndexPage|pages\/home\/CustomHomePage)\.tsx$/,
  },
  { name: 'shared', test: /src\//, minShareCount: 5 },
]

export default defineConfig(({ mode }) => ({
  plugins: [react(), tailwindcss(), sandboxPlugin(), contentSecurityPolicy()],
  resolve: { tsconfigPaths: true },
  css: { postcss: { plugins: [olderStyles] } },
  define: { __APP_VERSION__: JSON.stringify(packageJson.version) },
  server: { port: 4170 },
  worker: { format: 'es' },
  build: {
    target: 'chrome99',
    outDir: (builds[mode] ?? application).outDir,
    // A page looks for what it needs itself: else the first tab had to know it for each of them.
    modulePreload: { polyfill: false, resolveDependencies: () => [] },
    rolldownOptions: {
      input: (builds[mode] ?? application).input,
      output: { codeSplitting: { groups: sharedChunks } },
    },
  },
  test: {
    include: ['src/**/*.test.{ts,tsx}', '{sandbox,scripts}/**/*.test.ts'],
    environment: 'node',
    // As one file: it comes in hundreds, which every test file would load anew.
    deps: { optimizer: { ssr: { enabled: true, include: ['date-fns'] } } },
    // A busy machine takes its time to load what a test imports.
    testTimeout: 20_000,
    env: { SANDBOX_FOLDER: '' },
    silent: 'passed-only',
  },
}))
