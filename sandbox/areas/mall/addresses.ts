/*
 * Keeps the user's delivery addresses. Whatever comes in passes through `read`, which picks the
 * known fields, and `refusalOf`, which checks phone number and region. Then `others` clears the
 * former default if the new address claims that place, and the list is replaced as a whole.
 */
import { Hono } from 'hono'
import type { Address } from '../../accounts/Account.ts'
import { type SignedIn, signedIn } from '../../accounts/signedIn.ts'
import { regionName } from '../../data/regions.ts'
import { nextId } from '../../nextId.ts'
import { ok, refuse } from '../../reply.ts'

/** Where the user has parcels sent. One address at most is the default. */
export const addresses = new Hono<SignedIn>()

addresses.use(signedIn)

/**
 * The name of the region is looked up for each reply and not stored.
 */
const addressReply = (address: Address) => ({ ...address, areaName: regionName(address.areaId) })

addresses.get('/list', (context) => ok(context, context.var.account.mall.addresses.map(addressReply)))

addresses.get('/get-default', (context) => {
  const found = context.var.account.mall.addresses.find(({ defaultStatus }) => defaultStatus)
  return ok(context, found && addressReply(found))
})

addresses.post('/create', async (context) => {
  const { mall } = context.var.account
  const address = read(await context.req.json())
  const refusal = refusalOf(address)
  if (refusal) return refuse(context, refusal)
  const id = nextId(mall.addresses)
  // `id` stands after the spread, so the new number wins over one sent by the client.
  mall.addresses = [...others(mall.addresses, address), { ...address, id }]
  return ok(context, id)
})

addresses.put('/update', async (context) => {
  const { mall } = context.var.account
  const address = read(await context.req.json())
  // Checked first because the `map` below would pass over an unknown id and still report success.
  if (!mall.addresses.some(({ id }) => id === address.id)) return refuse(context, '收件地址不存在')
  const refusal = refusalOf(address)
  if (refusal) return refuse(context, refusal)
  // `others` may also clear the default of the address being changed, but the `map` then puts the
  // new version in its place. Its position in the list stays the same.
  mall.addresses = others(mall.addresses, address).map((other) => (other.id === address.id ? address : other))
  return ok(context, true)
})

addresses.delete('/delete', (context) => {
  const { mall } = context.var.account
  const number = Number(context.req.query('id'))
  if (!mall.addresses.some(({ id }) => id === number)) return refuse(context, '收件地址不存在')
  mall.addresses = mall.addresses.filter(({ id }) => id !== number)
  return ok(context, true)
})

/**
 * Clients may send back what they were given, `areaName` included; naming the fields keeps such
 * extras out of the account.
 */
function read({ id, name, mobile, areaId, detailAddress, defaultStatus }: Address): Address {
  return { id, name, mobile, areaId, detailAddress, defaultStatus }
}

/**
 * Gives the text of the refusal, or `undefined` when the address can be kept.
 */
function refusalOf({ mobile, areaId }: Address) {
  if (!/^1\d{10}$/.test(mobile)) return '手机号格式不正确'
  if (!regionName(areaId)) return '请选择正确的地区'
}

/** A new default takes the place of the former one. */
function others(all: Address[], { defaultStatus }: Address): Address[] {
  // Without a new default the list stays as it is, so a user may have no default at all.
  return defaultStatus ? all.map((other) => ({ ...other, defaultStatus: false })) : all
}
