import { type ComponentType, useEffect, useState } from 'react'
import type { RouteArguments } from '#/navigator/Entry.ts'

export type Page = ComponentType<{ args: RouteArguments }> & { preload?: () => Promise<void> }

/** A page whose code is loaded when it is first opened, or before that with `preload`. */
export function page(load: () => Promise<Page>): Page {
  let loaded: Page | undefined

  async function preload() {
    loaded ??= await load()
  }

  function LoadedPage({ args }: { args: RouteArguments }) {
    const [Shown, show] = useState(() => loaded)
    const [failure, fail] = useState<unknown>()
    useEffect(() => {
      if (!Shown) preload().then(() => show(() => loaded), fail)
    }, [Shown])
    if (failure) throw failure
    return Shown && <Shown args={args} />
  }

  return Object.assign(LoadedPage, { preload })
}
