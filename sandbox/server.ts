/*
 * Serves a built folder and the sandbox's routes together on one local port. The folder has to
 * exist beforehand, or the process ends with a hint on building it.
 */
import { existsSync } from 'node:fs'
import { serve } from '@hono/node-server'
import { serveStatic } from '@hono/node-server/serve-static'
import { Hono } from 'hono'
import { sandbox } from './app.ts'
import { acceptChats } from './chatSocket.ts'
import { useFreshConnections } from './weather.ts'

/** What `vite build` has put out: the application, or the gallery of the shared views. */
const folder = process.argv[2] ?? 'dist'

if (!existsSync(folder)) {
  // `dist` leaves no mode and so no flag; `dist-views` would give `--mode views`.
  const mode = folder.replace(/^dist-?/, '')
  console.error(`Build ${folder}/ first: npx vite build${mode && ` --mode ${mode}`}`)
  process.exit(1)
}

const server = new Hono()
// Comes before the static files, as Hono tries handlers in the order of registration.
server.route('/', sandbox)
server.use(serveStatic({ root: `./${folder}` }))

const port = Number(process.env.PORT ?? 4170)
const listening = serve({ fetch: server.fetch, port, hostname: 'localhost' }, () => {
  console.log(`Vantrel is open at http://localhost:${port}`)
})
useFreshConnections(listening)
acceptChats(listening)
// A taken port is reported by this event, after `serve` has returned.
listening.on('error', (error: NodeJS.ErrnoException) => {
  if (error.code !== 'EADDRINUSE') throw error
  console.error(`Port ${port} is taken: stop what runs there, or name another one in PORT.`)
  process.exit(1)
})
