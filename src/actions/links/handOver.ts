import { navigatorContext } from '#/navigator/stack.ts'
import { whileLoading } from '#/ui/loading.tsx'

/**
 * Runs the requests that lead out of the application behind the loading layer, then what they answer
 * with. Nothing opens when the page on which the user tapped has closed meanwhile.
 */
export async function handOver(prepare: () => Promise<(() => unknown) | undefined>) {
  const page = navigatorContext.top
  const open = await whileLoading(prepare)
  if (!page?.leaving) await open?.()
}
