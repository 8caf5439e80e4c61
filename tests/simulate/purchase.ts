import { authorisations } from '#/actions/platforms/authorisePlatform.ts'
import { GoodsActions } from '#/rebate/goods/GoodsActions.ts'
import { phone } from './kit/phone.ts'
import { simulate } from './kit/simulate.ts'

const goods = { platform: 'pdd', goodsId: '1' } as const

/** Outside goods open through a link that brings the rebate to a user who has authorised the operator. */
simulate('purchase', async (play) => {
  let isAuthorised = play.chance(0.3)
  let areSold = true
  const link = () => `https://mobile.yangkeduo.com/goods?${isAuthorised ? 'with' : 'without'}-rebate`
  await play.begin({
    '/pdd/auth/query': () => (isAuthorised ? 1 : 0),
    '/pdd/goods/word': () => (areSold ? { link: link(), longLink: link() } : {}),
  })
  play.world = {
    'the goods are sold out, or not': () => {
      areSold = !areSold
    },
  }
  let wasAuthorised = false
  phone.apps = {
    'AppLauncher.canOpenUrl': () => ({ value: true }),
    'AppLauncher.openUrl'({ url }: { url: string }) {
      play.say(`  opens ${url}`)
      play.check(!wasAuthorised || !url.includes('without'), 'the rebate of an authorised user is lost')
      return { completed: true }
    },
  }
  const closed = play.open('/detail')
  const page = { ...goods, goods: { ...goods, title: '杯子' }, isLoaded: true, areSold: true }
  const actions = new GoodsActions(page as unknown as ConstructorParameters<typeof GoodsActions>[0], closed)
  actions.start()
  function authorise() {
    isAuthorised = true
    authorisations.count++
    return true
  }
  const buy = () => {
    wasAuthorised = isAuthorised
    return actions.buy()
  }
  const taps = {
    buys: buy,
    'buys again': buy,
    'authorises on another page': () => (play.chance(0.2) ? void authorise() : false),
  }
  /** The dialog that asks for the authorisation also offers to buy without. */
  const answer = (_: string, { buyDirectly }: { buyDirectly?: () => Promise<boolean> }) =>
    play.pick([authorise, buyDirectly, () => undefined])?.()
  await play.act(20, taps, { answer })
  await play.settle()
})
