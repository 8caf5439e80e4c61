import { Hono, type MiddlewareHandler } from 'hono'
import { accountOf, type SignedIn, signedIn } from '../../accounts/signedIn.ts'
import { ok, refuse } from '../../reply.ts'

/** What the signed-in user has searched for. */
export const searches = new Hono<SignedIn>()

const mostKept = 20
const pauseBetweenClearings = 60_000
/** By account. */
const lastClearing = new Map<number, number>()

searches.use(signedIn)

searches.get('/', (context) => ok(context, context.var.account.searches))

searches.delete('/clear', (context) => {
  const { account } = context.var
  const now = Date.now()
  if (now - (lastClearing.get(account.id) ?? 0) < pauseBetweenClearings) {
    return refuse(context, '操作太频繁，请一分钟后再试')
  }
  lastClearing.set(account.id, now)
  account.searches = []
  return ok(context, true)
})

/** Asked at the start of every search. Each has a name of its own for what was typed. */
const searchPaths: Record<string, string> = {
  '/tao/goods/search': 'keyWords',
  '/taoke-self/goods/search': 'title',
}

export const rememberSearches: MiddlewareHandler = async (context, next) => {
  await next()
  const key = searchPaths[context.req.path.replace('/app-api', '')]
  const typed = key && context.req.query(key)?.trim()
  const account = typed && accountOf(context)
  if (!account || typed === account.searches[0]) return
  account.searches = [typed, ...account.searches.filter((word) => word !== typed)].slice(0, mostKept)
}
