/*
 * Serves the group-buying routes of the mall. A group found with groupOf becomes a reply through
 * groupReply, whether it is reached by its id or by way of the user's own orders. Only the list of
 * the user's own groups demands a signed-in user; the detail route looks for an account but also
 * answers without one.
 */
import { Hono } from 'hono'
import { groupOf, groupReply, offeredGroups } from '../../accounts/mall/groups.ts'
import { accountOf, type SignedIn, signedIn } from '../../accounts/signedIn.ts'
import { avatar } from '../../pictures/addresses.ts'
import { askedPage } from '../../query.ts'
import { ok, refuse } from '../../reply.ts'

/** People who buy together. */
export const mallGroups = new Hono<SignedIn>()

mallGroups.get('/get-summary', (context) =>
  ok(context, { userCount: 1286, avatars: Array.from({ length: 9 }, (_, index) => avatar(index + 4)) }),
)

mallGroups.get('/get-head-list', (context) =>
  ok(context, offeredGroups(Number(context.req.query('activityId'))).map(groupReply)),
)

mallGroups.get('/page', signedIn, (context) => {
  const { status } = context.req.query()
  // An order without a combinationRecordId asks for group 0. When no group is found, the empty
  // array makes flatMap drop the order.
  const groups = context.var.account.mall.orders.flatMap(({ id, combinationRecordId = 0 }) => {
    const group = groupOf(combinationRecordId)
    return group ? { ...groupReply(group), orderId: id } : []
  })
  const found = groups.filter((group) => !status || group.status === Number(status))
  return ok(context, askedPage(context, found))
})

mallGroups.get('/get-detail', (context) => {
  const group = groupOf(Number(context.req.query('id')))
  if (!group) return refuse(context, '拼团不存在')
  const own = accountOf(context)?.mall.orders.find((order) => order.combinationRecordId === group.id)
  // The first member is left out of memberRecords, and orderId is 0 when nobody is signed in or
  // the user has no order in this group.
  return ok(context, {
    headRecord: groupReply(group),
    memberRecords: group.members.slice(1).map(({ nickname, avatar }) => ({ nickname, avatar })),
    orderId: own?.id ?? 0,
  })
})
