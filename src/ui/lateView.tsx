import { type ComponentType, type ReactNode, useEffect, useState } from 'react'

export type View<Props> = ((props: Props) => ReactNode) & { preload?: () => Promise<void> }

/**
 * A view whose code is loaded when it is first shown, or before that with `preload`. It shows as
 * soon as the code is there; React's own `lazy` would keep its placeholder for a third of a second.
 */
export function lateView<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  meanwhile?: (props: Props) => ReactNode,
): View<Props> {
  let loaded: ComponentType<Props> | undefined

  async function preload() {
    loaded ??= await load()
  }

  function LateView(props: Props) {
    const [Shown, show] = useState(() => loaded)
    const [failure, fail] = useState<unknown>()
    useEffect(() => {
      if (!Shown) preload().then(() => show(() => loaded), fail)
    }, [Shown])
    if (failure) throw failure
    return Shown ? <Shown {...props} /> : meanwhile?.(props)
  }

  return Object.assign(LateView, { preload })
}
