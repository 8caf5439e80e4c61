/*
 * Loads the sandbox when the development server is configured, ties its chats and connection
 * handling to Vite's HTTP server, and then sends each request either to the sandbox or on to Vite.
 */
import { getRequestListener } from '@hono/node-server'
import type { Plugin } from 'vite'

/** Answers the requests of the development server from the sandbox, on the same port. */
export function sandboxPlugin(): Plugin {
  return {
    name: 'sandbox',
    async configureServer(server) {
      const { sandbox, isSandboxPath } = await import('./app.ts')
      const { acceptChats } = await import('./chatSocket.ts')
      const { useFreshConnections } = await import('./weather.ts')
      useFreshConnections(server.httpServer)
      acceptChats(server.httpServer)
      const answer = getRequestListener(sandbox.fetch)
      // Registered inside the hook, this runs before Vite's own middlewares, whose HTML fallback
      // could otherwise answer a sandbox path.
      server.middlewares.use((request, response, next) => {
        if (isSandboxPath(request.url ?? '')) void answer(request, response)
        else next()
      })
    },
  }
}
