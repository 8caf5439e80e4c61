import { Hono } from 'hono'
import { ok } from '../reply.ts'

export const app = new Hono()

app.get('/common', (context) => ok(context, { appInfo: { appName: 'Vantrel', companyName: '万程优选科技' } }))
app.get('/version', (context) => ok(context, { enable: 0 }))
app.post('/log', (context) => ok(context))
