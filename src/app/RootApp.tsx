import { NavigatorView } from '#/navigator/NavigatorView.tsx'
import { EdgeSwipeBack } from '#/ui/page/EdgeSwipeBack.tsx'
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
