/*
 * Starts the sandbox server as a child process on a free port, waits until it answers and hands
 * back its address.
 */
import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { createServer } from 'node:net'

// These signals would end Node without an `exit` event. Leaving through `process.exit` raises it,
// so that the server below is killed too.
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(1))

/** Serves a built folder with the sandbox behind it, until this run ends. */
export async function serve(folder: string): Promise<string> {
  const port = await findFreePort()
  const address = `http://localhost:${port}/`
  const server = spawn(process.execPath, ['sandbox/server.ts', folder], {
    env: { ...process.env, PORT: String(port), SANDBOX_FOLDER: '' },
    stdio: 'ignore',
  })
  process.on('exit', () => server.kill())
  // A refused connection becomes null and is tried again after 100 ms; a reply of any status ends
  // the wait.
  while (!(await fetch(address).catch(() => null))) await new Promise((resolve) => setTimeout(resolve, 100))
  return address
}

async function findFreePort() {
  const probe = createServer().listen(0)
  await once(probe, 'listening')
  const address = probe.address()
  probe.close()
  return typeof address === 'object' ? address?.port : undefined
}
