/*
 * Draws the start screen, with two parts that come and go separately: the slogan follows a prop
 * from the parent, and the failure notice follows `appGlobals.startHasFailed`. That field is read
 * while drawing, inside `observer`, so a change redraws the screen without the parent. A tap on
 * the notice calls `initAppData`.
 */
import { observer } from 'mobx-react-lite'
import { networkFailure } from '#/net/RequestFailure.ts'
import { initAppData } from '#/services/startData.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { EmptyStateView } from '#/ui/list/EmptyStateView.tsx'

/** The start picture, white in every theme. `index.html` shows the same picture until the code is there. */
export const BuildSplashContent = observer(function BuildSplashContent(props: { sloganShown: boolean }) {
  // `decoding="sync"` asks the browser to show the picture together with the rest, not a moment
  // later.
  return (
    <div className="absolute inset-0 bg-white text-black">
      <img
        src="/assets/images/start.svg"
        alt="Vantrel"
        decoding="sync"
        className="size-full object-contain"
      />
      {props.sloganShown && (
        <p className="absolute inset-x-0 top-[calc(var(--inset-top)+150px)] text-center text-xl">
          买<span className="text-main">好</span>货 更<span className="text-main">省</span>钱
        </p>
      )}
      {appGlobals.startHasFailed && (
        <div className="absolute inset-x-0 bottom-[calc(var(--inset-bottom)+48px)]">
          <EmptyStateView message={networkFailure} textColor="#666666" onTap={initAppData} />
        </div>
      )}
    </div>
  )
})
