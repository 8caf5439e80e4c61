import type { ArgumentsOf } from '#/navigator/routes.ts'
import { useBackHandler, useClose } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { WebPageFrame } from '#/ui/web/WebPageFrame.tsx'
import { WebTitleBar } from '#/ui/web/WebTitleBar.tsx'
import { PayWebviewPageState } from './PayWebviewPageState.ts'

/** The payment page of a bank. It closes by itself soon after the payment has ended. */
export function PayWebviewPage({ args }: { args: ArgumentsOf<'/payWebview'> }) {
  const close = useClose()
  const state = usePageState((closed) => new PayWebviewPageState(args, closed, close))
  useBackHandler(() => {
    state.leave()
    return true
  })
  return (
    <WebPageFrame
      page={state.page}
      topBar={args.appBar ?? <WebTitleBar {...args} />}
      progressColour="#2196f3"
    />
  )
}
