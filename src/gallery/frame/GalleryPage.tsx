import type { ReactNode } from 'react'
import { pushAnyRoute } from '#/navigator/stack.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'

/** One view in one or several states. */
export interface Section {
  title: string
  view: ReactNode
}

/** Every file beside this folder is a group of views: `../styles.tsx` opens at `gallery.html#styles`. */
const files = import.meta.glob<{ sections: Section[] }>(['../*.tsx', '!../main.tsx'], { eager: true })
const groups = Object.entries(files).map(([path, { sections }]) => ({
  name: path.slice('../'.length, -'.tsx'.length),
  sections,
}))

export function GalleryIndex() {
  return (
    <PageFrame>
      <nav className="divide-y divide-line pt-(--inset-top)">
        {groups.map(({ name }) => (
          <button
            key={name}
            type="button"
            className="block w-full p-4 text-left text-base"
            onClick={() => pushAnyRoute(name)}
          >
            {name}
          </button>
        ))}
      </nav>
    </PageFrame>
  )
}

/** The page of a group; nothing for a name that no group has. */
export function galleryPage(name: string): ReactNode | undefined {
  const group = groups.find((candidate) => candidate.name === name)
  if (!group) return undefined
  return (
    <PageFrame topBar={<BuildAppBar title={name} />}>
      <div className="h-full space-y-6 overflow-y-auto p-4">
        {group.sections.map(({ title, view }) => (
          <section key={title} aria-label={title}>
            <h2 className="mb-2 text-muted text-xs">{title}</h2>
            {view}
          </section>
        ))}
      </div>
    </PageFrame>
  )
}
