import type { ArgumentsOf } from '#/navigator/routes.ts'
import { useClose } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { AlipayWebviewPageState } from './AlipayWebviewPageState.ts'
import { WebPageFrame } from './WebPageFrame.tsx'

/** A payment page of Alipay; it closes when the payment goes on in the Alipay app. */
export function AlipayWebviewPage({ args }: { args: ArgumentsOf<'/alipayWebview'> }) {
  const close = useClose()
  const state = usePageState((closed) => new AlipayWebviewPageState(closed, args.url, close))
  return <WebPageFrame page={state.page} progressColour="#2196f3" statusBarIconBrightness="dark" />
}
