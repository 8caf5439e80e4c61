import { AddressListState } from '#/mall/address/AddressListState.ts'
import type { MallAddress } from '#/services/mall/MallAddressService.ts'
import { refuse } from './kit/play.ts'
import { simulate } from './kit/simulate.ts'

/** The addresses in sight are those that the server has, with the default one among them. */
simulate('addresses', async (play) => {
  let addresses = [1, 2, 3, 4].map((id) => ({ id, name: `${id}`, defaultStatus: id === 1 }))
  await play.begin({
    '/member/address/list': () => addresses,
    '/member/address/update'({ body }) {
      if (!addresses.some(({ id }) => id === body.id)) refuse('地址不存在')
      addresses = addresses.map((address) => ({ ...address, defaultStatus: address.id === body.id }))
    },
    '/member/address/delete'({ query }) {
      if (!addresses.some(({ id }) => id === query.id)) refuse('地址不存在')
      addresses = addresses.filter(({ id }) => id !== query.id)
    },
  })
  const world = {
    'another phone deletes': () => {
      const gone = play.pick(addresses)
      addresses = addresses.filter((address) => address !== gone)
    },
  }
  if (play.chance(0.5)) play.world = world
  play.open('/addressList')
  const state = new AddressListState()
  state.start()
  const withAddress = (run: (address: MallAddress) => unknown) => () => {
    const address = play.pick(state.addresses.items)
    return address ? run(address) : false
  }
  const taps = {
    'changes the default': withAddress((address) => state.makeDefault(address)),
    removes: withAddress((address) => state.remove(address)),
  }
  await play.act(15, taps)
  await play.settle()
  if (state.addresses.failure) void state.addresses.retry()
  else if (!play.isAlone) state.start()
  await play.pass(5000)
  const [shown, kept] = [state.addresses.items, addresses].map((all) =>
    all.map(({ id, defaultStatus }) => `${id}${defaultStatus ? ' default' : ''}`).join(),
  )
  play.check(shown === kept, 'shows other addresses than the server has', [shown, kept])
})
