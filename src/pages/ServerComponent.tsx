import type { PageComponent } from '#/store/template.ts'
import { ComponentBoundary } from './ComponentBoundary.tsx'
import { componentViews } from './components.tsx'

interface ServerComponentProps {
  component: PageComponent
  /** The components that the page knows. */
  views?: typeof componentViews
}

/** Draws one component of a server page. */
export function ServerComponent({ component, views = componentViews }: ServerComponentProps) {
  const { id, property } = component
  const View = views[id ?? '']
  return (
    View && (
      <ComponentBoundary>
        <View property={(property ?? {}) as never} />
      </ComponentBoundary>
    )
  )
}
