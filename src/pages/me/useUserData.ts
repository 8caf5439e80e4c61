import { useState } from 'react'
import { appGlobals } from '#/store/appGlobals.ts'
import { useReturnIntoSight } from '#/ui/useReturnIntoSight.ts'
import { useComponentData } from '../useComponentData.ts'

/**
 * What a component of an observed view shows of the signed-in user. It loads anew each time the page is seen again.
 * Undefined for a guest, until it has come, and in place of what belongs to an earlier user.
 */
export function useUserData<Data>(load: () => Promise<Data>): Data | undefined {
  const userId = appGlobals.currentUser?.id
  const [generation, setGeneration] = useState(0)
  useReturnIntoSight(() => setGeneration(generation + 1))
  const loaded = useComponentData(
    async () => (userId === undefined ? undefined : { userId, data: await load() }),
    generation,
  )
  return loaded?.userId === userId ? loaded?.data : undefined
}
