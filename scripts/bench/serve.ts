import { spawn } from 'node:child_process'

let port = 4285

/** Serves a built folder with the sandbox behind it. */
export async function serve(folder: string) {
  const address = `http://localhost:${++port}/`
  const server = spawn('node', ['sandbox/server.ts', folder], {
    env: { ...process.env, PORT: String(port), SANDBOX_FOLDER: '' },
    stdio: 'ignore',
  })
  while (!(await fetch(address).catch(() => null))) await new Promise((resolve) => setTimeout(resolve, 100))
  return { address, stop: () => server.kill() }
}
