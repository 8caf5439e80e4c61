/*
 * Serves the activities of the mall from fixed data. Three kinds share the same set of routes,
 * registered in a loop; flash sale slots, rewards and the activities of one product have routes of
 * their own.
 */
import { Hono } from 'hono'
import { signedIn } from '../../accounts/signedIn.ts'
import {
  type ActivityKind,
  activitiesOf,
  activitiesOfSpu,
  activityOf,
  rewardActivities,
} from '../../data/mall/activities.ts'
import { isSoldIn, seckillSlots } from '../../data/mall/seckillSlots.ts'
import { spuOf } from '../../data/mall/spus.ts'
import { askedPage } from '../../query.ts'
import { ok } from '../../reply.ts'

/** Flash sales, group buying, goods for points and rewards. */
export const mallActivities = new Hono()

const kinds: ActivityKind[] = ['seckill', 'combination', 'point']

// Each round registers its own paths, such as `/seckill-activity/page`, with handlers that hold on
// to their `kind`.
for (const kind of kinds) {
  mallActivities.get(`/${kind}-activity/page`, (context) => {
    const { configId } = context.req.query()
    // `configId` narrows the list to goods sold in that slot; without it, nothing is filtered out.
    const found = activitiesOf(kind).filter(({ spuId }) => !configId || isSoldIn(Number(configId), spuId))
    return ok(context, askedPage(context, found))
  })

  mallActivities.get(`/${kind}-activity/list-by-ids`, (context) => {
    const ids = (context.req.query('ids') ?? '').split(',').map(Number)
    // Ids that are not found drop out, and the others keep the order in which they were asked for.
    return ok(
      context,
      ids.flatMap((id) => activityOf(kind, id) ?? []),
    )
  })

  /** Nothing for one that is gone. */
  mallActivities.get(`/${kind}-activity/get-detail`, (context) =>
    ok(context, activityOf(kind, Number(context.req.query('id')))),
  )
}

mallActivities.get('/seckill-config/list', (context) => ok(context, seckillSlots))

mallActivities.get('/reward-activity/list-by-spu-id', signedIn, (context) =>
  ok(
    context,
    rewardActivities.find(({ id }) => id === Number(context.req.query('id'))),
  ),
)

mallActivities.get('/activity/list-by-spu-id', signedIn, (context) => {
  const spu = spuOf(Number(context.req.query('spuId')))
  // An unknown product gives an empty list, not a refusal.
  return ok(context, spu ? activitiesOfSpu(spu) : [])
})
