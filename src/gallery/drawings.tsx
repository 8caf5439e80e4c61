/*
 * Shows every icon and every drawing under its name, so that a new one appears here without a
 * change to this list. The names come from the keys of the tables that hold the artwork, read once
 * at load.
 */
import { Icon, type IconName } from '#/ui/icons/Icon.tsx'
import { lineIcons, solidIcons } from '#/ui/icons/iconPaths.ts'
import { assetUrl, drawings } from '#/ui/picture/assets.ts'
import type { Section } from './frame/GalleryPage.tsx'

const pictures = Object.keys(drawings)
/**
 * Merging the two tables lists a name found in both only once. `Object.keys` returns plain
 * strings, hence the cast.
 */
const icons = Object.keys({ ...lineIcons, ...solidIcons }) as IconName[]

/**
 * Each picture appears large and as a small circle.
 */
export const sections: Section[] = [
  {
    title: 'Icons',
    view: (
      <ul className="grid grid-cols-5 gap-y-4 text-[10px] text-muted">
        {icons.map((name) => (
          <li key={name} className="flex flex-col items-center gap-1">
            <Icon name={name} colour="var(--text)" />
            {name}
          </li>
        ))}
      </ul>
    ),
  },
  {
    title: 'Pictures',
    view: (
      <ul className="grid grid-cols-3 gap-4 text-[10px] text-muted">
        {pictures.map((name) => (
          <li key={name} className="flex min-w-0 flex-col items-center gap-1">
            <span className="flex h-12 items-center gap-2">
              <img src={assetUrl(`assets/${name}.svg`)} alt="" className="h-12 rounded-lg" />
              <img src={assetUrl(`assets/${name}.svg`)} alt="" className="size-4 rounded-full" />
            </span>
            {name.split('/').at(-1)}
          </li>
        ))}
      </ul>
    ),
  },
]
