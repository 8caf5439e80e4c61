import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'

/** Leads out of the application; "" when the server has made no link. */
export type WayOut = '' | (() => unknown)

interface WayOutOptions {
  /** Stands under the loading ring. */
  text?: string
  /** What the user is told when there is no way. */
  noWay?: string
  /** False: the way is only looked for. */
  openAfterFetch?: boolean
}

/** Asks the server for the way to an activity and takes it. Answers whether there was one. */
export async function takeWayOut(find: () => Promise<WayOut>, options: WayOutOptions = {}): Promise<boolean> {
  const { text, noWay = '转链失败，请稍后重试', openAfterFetch = true } = options
  const wayOut = await askServer(find, { text })
  if (wayOut === '') showToast(noWay)
  else if (openAfterFetch) await wayOut?.()
  return Boolean(wayOut)
}
