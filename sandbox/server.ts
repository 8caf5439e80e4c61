import { existsSync } from 'node:fs'
import { serve } from '@hono/node-server'
import { serveStatic } from '@hono/node-server/serve-static'
import { sandbox } from './app.ts'

if (!existsSync('dist/index.html')) {
  console.error('Build the application first: npm run build')
  process.exit(1)
}

sandbox.use('*', serveStatic({ root: './dist' }))

const port = Number(process.env.PORT ?? 4170)
serve({ fetch: sandbox.fetch, port, hostname: '127.0.0.1' }, () => {
  console.log(`Vantrel is open at http://localhost:${port}`)
})
