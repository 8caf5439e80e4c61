import { when } from 'mobx'
import { untilVisible } from '#/lib/untilVisible.ts'
import type { Entry } from './Entry.ts'
import { navigatorContext } from './stack.ts'

/** Waits for the user to come back from a page that lies over this one or from another app, which the phone takes a moment to show. */
export async function userReturnsTo(entry: Entry | undefined) {
  const isBack = () => entry?.leaving || navigatorContext.top === entry
  if (!isBack()) return when(isBack)
  await new Promise((resolve) => setTimeout(resolve, 1000))
  await untilVisible()
}
