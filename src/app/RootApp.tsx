import { EdgeSwipeBack } from '#/app/edgeSwipe/EdgeSwipeBack.tsx'
import { NavigatorView } from '#/navigator/NavigatorView.tsx'
import { ToastView } from '#/ui/showToast.tsx'

/** The stack of pages, and the messages over it. */
export function RootApp() {
  return (
    <>
      <EdgeSwipeBack>
        <NavigatorView />
      </EdgeSwipeBack>
      <ToastView />
    </>
  )
}
