/*
 * Builds one section whose button starts an update check marked as on demand, without waiting for
 * its promise.
 */
import { checkAppUpdate } from '#/actions/update/checkAppUpdate.tsx'
import { AppButton } from '#/ui/form/AppButton.tsx'
import type { Section } from './frame/GalleryPage.tsx'

export const sections: Section[] = [
  {
    title: 'Offers the version that the server announces',
    view: <AppButton label="检查更新" onTap={() => void checkAppUpdate({ onDemand: true })} />,
  },
]
