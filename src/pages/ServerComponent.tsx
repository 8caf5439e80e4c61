import { Suspense } from 'react'
import type { PageComponent } from '#/store/template.ts'
import { ComponentBoundary } from './ComponentBoundary.tsx'
import { componentViews } from './components.tsx'

/** Draws one component of a server page. */
export function ServerComponent({ component: { id, property } }: { component: PageComponent }) {
  const View = componentViews[id ?? '']
  return (
    View && (
      <ComponentBoundary>
        <Suspense>
          <View property={(property ?? {}) as never} />
        </Suspense>
      </ComponentBoundary>
    )
  )
}
