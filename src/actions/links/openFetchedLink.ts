import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'

/** Opens what the server has made a link for, mostly in an outside app; "" when it has made none. */
export type LinkOpener = '' | (() => unknown)

interface FetchedLinkOptions {
  /** Stands under the loading ring. */
  text?: string
  /** Shown when the server has made no link. */
  noLinkText?: string
  /** False: the link is only fetched. */
  openAfterFetch?: boolean
}

/** Fetches a link and opens it. Returns whether there was one. */
export async function openFetchedLink(
  fetch: () => Promise<LinkOpener>,
  options: FetchedLinkOptions = {},
): Promise<boolean> {
  const { text, noLinkText = '转链失败，请稍后重试', openAfterFetch = true } = options
  const open = await askServer(fetch, { text })
  if (open === '') showToast(noLinkText)
  else if (openAfterFetch) await open?.()
  return Boolean(open)
}
