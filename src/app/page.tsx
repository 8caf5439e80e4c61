import { type ReactNode, useEffect, useState } from 'react'

export type Page<Args> = ((props: { args: Args }) => ReactNode) & { preload?: () => Promise<void> }

/** A page whose code is loaded when it is first opened, or before that with `preload`. */
export function page<Args>(load: () => Promise<Page<Args>>): Page<Args> {
  let loaded: Page<Args> | undefined

  async function preload() {
    loaded ??= await load()
  }

  function LoadedPage({ args }: { args: Args }) {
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
