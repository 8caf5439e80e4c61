import { ServerComponent } from '#/pages/ServerComponent.tsx'
import type { Section } from './GalleryPage.tsx'

/** A component of a server page, as wide as it stands there. */
export function serverComponent(title: string, id: string, property: object): Section {
  return {
    title,
    view: (
      <div className="-mx-4">
        <ServerComponent component={{ id, property: { ...property } }} />
      </div>
    ),
  }
}
