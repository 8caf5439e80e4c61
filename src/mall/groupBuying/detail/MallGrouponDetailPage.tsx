import type { ArgumentsOf } from '#/navigator/routes.ts'
import { GroupActivityPage } from './activity/GroupActivityPage.tsx'
import { GroupRecordPage } from './record/GroupRecordPage.tsx'

/** Group buying of the mall: an activity with its goods, else one group. */
export function MallGrouponDetailPage({ args }: { args: ArgumentsOf<'/mallGrouponDetailPage'> }) {
  const { activityId = 0, id = 0 } = args
  return activityId > 0 ? <GroupActivityPage args={args} /> : <GroupRecordPage id={id} />
}
