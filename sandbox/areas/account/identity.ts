import { randomUUID } from 'node:crypto'
import { Hono } from 'hono'
import type { Account } from '../../accounts/Account.ts'
import { findAccount } from '../../accounts/accounts.ts'
import { signContract } from '../../accounts/contracts.ts'
import { type SignedIn, signedIn } from '../../accounts/signedIn.ts'
import { avatar } from '../../pictures/addresses.ts'
import { agree, decline, ok } from '../../reply.ts'
import { keepUpload } from '../infra.ts'

/** Who a user is: their identity card, their face and the contract that they have signed. */
export const identity = new Hono<SignedIn>()

identity.use('/card', signedIn)
identity.use('/card/*', signedIn)
identity.use('/face', signedIn)

/** Whoever pays for others sees only whether there is a contract. */
identity.get('/card', (context) => {
  const { uid } = context.req.query()
  const { account } = context.var
  const owner = uid ? findAccount(({ id }) => id === Number(uid)) : account
  if (!owner) return ok(context)
  const contractPath = owner.contractPath && new URL(owner.contractPath, context.req.url).href
  return ok(context, owner === account ? { ...owner.papers, contractPath } : { contractPath })
})

identity.post('/card/upload', async (context) => {
  const { account } = context.var
  const { papers } = account
  const { file } = await context.req.parseBody()
  if (!(file instanceof File)) return decline(context, '请选择照片')
  if (context.req.query('type') === '4') {
    if (!papers.facePath) return decline(context, '请先完成实名认证')
    signContract(account)
    return agree(context)
  }
  if (account.contractPath) return decline(context, '合同签署成功，不允许更改')
  const photo = context.req.query('angle') === '270' ? await turnBack(file) : file
  const url = await keepUpload(photo, context.req.url)
  if (context.req.query('type') === '2') {
    papers.cardBPath = url
    return agree(context, { url })
  }
  const read = { cardName: account.realName || '陈晓晴', cardNo: '110101199003077758' }
  Object.assign(papers, read, { cardFPath: url })
  return agree(context, { url, ...read })
})

/** Photos from the camera lie on their right side. */
async function turnBack(photo: File): Promise<File> {
  const content = Buffer.from(await photo.bytes()).toString('base64')
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 300 210">
    <image href="data:image/jpeg;base64,${content}" width="210" height="300" transform="translate(0 210) rotate(-90)"/>
  </svg>`
  return new File([drawing], 'photo.svg')
}

/** Checks of faces that have begun, by the handle that the checking service knows. */
const checks = new Map<string, Account>()

/** An identity number that ends in 44 belongs to nobody. */
identity.post('/face', async (context) => {
  const { account } = context.var
  const { certName = '', certNo = '' } = await context.req.json<Record<string, string>>()
  if (!certName || certNo.endsWith('44')) return ok(context, { code: '40001' })
  Object.assign(account.papers, { cardName: certName, cardNo: certNo })
  const handle = randomUUID()
  checks.set(handle, account)
  return ok(context, { code: '10000', certify_id: handle })
})

/** Called when the checking service has found the right face. */
export function confirmFace(handle: string) {
  const account = checks.get(handle)
  checks.delete(handle)
  if (account) account.papers.facePath = avatar(account.id)
}
