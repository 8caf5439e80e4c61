import { appGlobals } from '#/store/appGlobals.ts'
import { useComponentData } from '../useComponentData.ts'
import { useMePage } from './MePageContext.ts'

/**
 * What a component of an observed view shows of the signed-in user. Undefined for a guest, until it has come,
 * and in place of what belongs to an earlier user.
 */
export function useUserData<Data>(load: () => Promise<Data>): Data | undefined {
  const userId = appGlobals.currentUser?.id
  const { userLoads } = useMePage()
  const loaded = useComponentData(
    async () => (userId === undefined ? undefined : { userId, data: await load() }),
    userLoads,
  )
  return loaded?.userId === userId ? loaded?.data : undefined
}
