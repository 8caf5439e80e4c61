import tailwindcss from '@tailwindcss/vite'
import react from '@vitejs/plugin-react'
import { defineConfig } from 'vite'
import packageJson from './package.json' with { type: 'json' }
import { sandboxPlugin } from './sandbox/vitePlugin.ts'

export default defineConfig(({ mode }) => ({
  plugins: [react(), tailwindcss(), sandboxPlugin()],
  resolve: { tsconfigPaths: true },
  define: { __APP_VERSION__: JSON.stringify(packageJson.version) },
  server: { port: 4170 },
  build: {
    target: 'chrome120',
    outDir: mode === 'gallery' ? 'dist-gallery' : 'dist',
    rolldownOptions: { input: mode === 'gallery' ? 'gallery.html' : 'index.html' },
  },
  test: {
    include: ['src/**/*.test.{ts,tsx}', 'sandbox/**/*.test.ts'],
    environment: 'node',
    silent: 'passed-only',
  },
}))
