/*
 * Stores uploaded files under random names and serves them again by name.
 */
import { randomUUID } from 'node:crypto'
import { extname } from 'node:path'
import { Hono } from 'hono'
import { getMimeType } from 'hono/utils/mime'
import { ok, refuse } from '../reply.ts'
import { keep, readKept } from '../store.ts'

/** Files that users add. */
export const infra = new Hono()

infra.post('/file/upload', async (context) => {
  const { file } = await context.req.parseBody()
  if (!(file instanceof File)) return refuse(context, '请选择文件')
  return ok(context, await keepUpload(file, context.req.url))
})

/** Returns the address of the file from now on, on the server that `asked` names. */
export async function keepUpload(file: File, asked: string): Promise<string> {
  // Of the user's file name just the extension survives, without characters other than dots,
  // letters, digits and underscores: `.j-pg` becomes `.jpg`. The UUID has the 36 characters that
  // the route below expects.
  const name = randomUUID() + extname(file.name).replace(/[^.\w]/g, '')
  keep(name, await file.bytes())
  return new URL(`/app-api/infra/file/${name}`, asked).href
}

infra.get('/file/:name{[-\\w]{36}\\.?\\w*}', (context) => {
  const name = context.req.param('name')
  const file = readKept(name)
  if (!file) return context.notFound()
  // Users choose the content. With `sandbox`, a page among the files runs no scripts when it is
  // opened directly.
  return context.body(file, 200, {
    'Content-Type': getMimeType(name) ?? 'application/octet-stream',
    'Content-Security-Policy': 'sandbox',
  })
})
