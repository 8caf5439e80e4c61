import type { ComponentType } from 'react'
import { AppPlaceholder } from './AppPlaceholder.tsx'

/**
 * A component of a server page: it gets its own settings, loads its own data and frames itself. Each
 * names the settings that it reads, so none of them fits all.
 */
export type PageComponentView = ComponentType<{ property: never }>

/**
 * Component type to view. A type that is not here draws nothing. What belongs to the frame of the
 * page (search bar, goods list, popover, floating button) is not here either: see `DirPage`.
 */
export const componentViews: Record<string, PageComponentView> = {
  AppPlaceholder,
}
