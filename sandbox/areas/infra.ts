import { Hono } from 'hono'
import { ok, refuse } from '../reply.ts'

/** Files that users add, kept until the sandbox stops. */
export const infra = new Hono()

const files: File[] = []

infra.post('/file/upload', async (context) => {
  const { file } = await context.req.parseBody()
  if (!(file instanceof File)) return refuse(context, '请选择文件')
  const number = files.push(file)
  const { origin } = new URL(context.req.url)
  return ok(context, `${origin}/app-api/infra/file/${number}/${encodeURIComponent(file.name)}`)
})

infra.get('/file/:number/:name', (context) => {
  const file = files[Number(context.req.param('number')) - 1]
  if (!file) return context.notFound()
  return context.body(file.stream(), 200, {
    'Content-Type': file.type || 'application/octet-stream',
    'Content-Security-Policy': 'sandbox',
  })
})
