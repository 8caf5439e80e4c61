import { observer } from 'mobx-react-lite'
import { platformDisplayName } from '#/bridge/outsideApps.ts'
import { platformLogoAsset } from '#/ui/goods/platformLogo.ts'
import { ShakeWidget } from '#/ui/ShakeWidget.tsx'
import type { PlatformAuthMonitor } from './PlatformAuthMonitor.ts'

/** An icon opposite the back button that reminds the user to authorise the operator; nothing once that is done. */
export const FloatingPlatformIcon = observer(function FloatingPlatformIcon({
  monitor,
}: {
  monitor: PlatformAuthMonitor
}) {
  const { platform, authMissing, shakes } = monitor
  if (!authMissing) return null
  return (
    <button
      type="button"
      aria-label={`${platformDisplayName(platform)}授权`}
      className="finger-sized absolute top-[calc(var(--inset-top)+10px)] right-4"
      onClick={() => monitor.showAuthDialog()}
    >
      <ShakeWidget shakes={shakes}>
        <img src={platformLogoAsset(platform)} alt="" className="size-9 rounded-full shadow-md" />
      </ShakeWidget>
    </button>
  )
})
