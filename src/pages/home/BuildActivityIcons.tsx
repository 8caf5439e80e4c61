import { observer } from 'mobx-react-lite'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { ShakeWidget } from '#/ui/ShakeWidget.tsx'
import type { HomeTabState } from './HomeTabState.ts'

interface BuildActivityIconsProps {
  state: HomeTabState
  /** The page has a floating button in the same corner. */
  isAboveButton: boolean
}

/** Small pictures at the edge of the home tab; each opens the popup of its activity again. */
export const BuildActivityIcons = observer(function BuildActivityIcons(props: BuildActivityIconsProps) {
  const { state, isAboveButton } = props
  return (
    <div
      className={`absolute right-0.5 space-y-1 ${isAboveButton ? 'bottom-41' : 'bottom-[calc(var(--inset-bottom)+80px)]'}`}
    >
      {state.activityIcons.map((popup, index) => (
        <ShakeWidget key={index} shakes={state.shakes.get(popup.id) ?? 0}>
          <button
            type="button"
            aria-label="查看活动"
            className="block active:opacity-60"
            onClick={() => state.showActivityPopupAfterDelay(popup, 0)}
          >
            <NetworkImageView
              address={popup.img}
              width={60}
              height={60}
              alignment="50% 25%"
              className="rounded drop-shadow-md"
            />
          </button>
        </ShakeWidget>
      ))}
    </div>
  )
})
