/*
 * Lists the stores and finds one by its id, for anybody. A list without a full position keeps the
 * stored order.
 */
import { Hono } from 'hono'
import { distanceBetween, pickUpStores } from '../../data/mall/pickUpStores.ts'
import { ok } from '../../reply.ts'

/** Where orders are collected. */
export const pickUpStoreRoutes = new Hono()

/** With a position, the nearest store comes first. */
pickUpStoreRoutes.get('/list', (context) => {
  const { latitude, longitude } = context.req.query()
  if (!latitude || !longitude) return ok(context, pickUpStores)
  const measured = pickUpStores.map((store) => {
    const { latitude: north, longitude: east } = store
    const distance =
      north && east && distanceBetween({ latitude, longitude }, { latitude: north, longitude: east })
    return { ...store, distance }
  })
  // A store whose distance is undefined counts as infinitely far and goes to the end.
  const nearness = ({ distance }: { distance?: unknown }) => Number(distance ?? Number.POSITIVE_INFINITY)
  // sort changes its array in place, but measured is a new one, so pickUpStores keeps its order.
  return ok(
    context,
    measured.sort((one, other) => nearness(one) - nearness(other)),
  )
})

pickUpStoreRoutes.get('/get', (context) =>
  ok(
    context,
    pickUpStores.find(({ id }) => id === Number(context.req.query('id'))),
  ),
)
