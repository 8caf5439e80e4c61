import { Hono } from 'hono'
import { type SignedIn, signedIn } from '../accounts/signedIn.ts'
import { messageKinds } from '../data/account/messages.ts'
import { cities } from '../data/cities.ts'
import { regions } from '../data/regions.ts'
import { askedPage } from '../query.ts'
import { ok } from '../reply.ts'

/** Messages to the signed-in user, and lists of names and cities. */
export const system = new Hono<SignedIn>()

const banks = ['中国工商银行', '中国农业银行', '中国银行', '中国建设银行', '招商银行', '中国邮政储蓄银行']

const names: Record<string, unknown[]> = {
  system_notify_template_type: messageKinds,
  brokerage_bank_name: banks.map((label, index) => ({ label, value: index + 1 })),
}

system.get('/dict-data/type', (context) => ok(context, names[context.req.query('type') ?? ''] ?? []))

system.get('/area/cityList', (context) =>
  ok(
    context,
    cities.map(({ name, tag }) => ({ name, tag })),
  ),
)

system.get('/area/treeSimple', (context) => ok(context, regions))

system.use('/notify-message/*', signedIn)

system.get('/notify-message/app-get-unread-count', (context) =>
  ok(context, context.var.account.messages.filter((message) => !message.readStatus).length),
)

system.get('/notify-message/app-my-page', (context) => {
  const { readStatus, templateType } = context.req.query()
  const found = context.var.account.messages.filter(
    (message) =>
      message.templateType === Number(templateType) &&
      (!readStatus || message.readStatus === (readStatus === 'true')),
  )
  return ok(context, askedPage(context, found, 20))
})

system.put('/notify-message/app-update-read', (context) => {
  const ids = context.req.query('ids')?.split(',').map(Number)
  for (const message of context.var.account.messages)
    message.readStatus ||= Boolean(ids?.includes(message.id))
  return ok(context, true)
})
