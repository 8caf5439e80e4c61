/*
 * Turns the load status from context, which `LoadMore` provides, into a spinner or a line of text;
 * without a provider the status is idle.
 */
import { Spinner } from '#/ui/Spinner.tsx'
import type { Colour } from '#/ui/style/colours.ts'
import { CrossFade } from './CrossFade.tsx'
import { useLoadStatus } from './loadStatus.ts'

interface RefreshFooterProps {
  color?: Colour
  idleText?: string
  failText?: string
}

/** What a list with further pages shows below its last item. */
export function RefreshFooter({
  color = 'var(--on-page, var(--main))',
  idleText = '上拉加载更多',
  failText = '加载失败',
}: RefreshFooterProps) {
  const status = useLoadStatus()
  // Has no entry for loading: the spinner branch below takes that case first.
  const texts = { idle: idleText, canLoad: '松开', failed: `${failText} 点击重试` }
  return (
    <CrossFade id={status} millis={400} className="h-14 place-items-center">
      {status === 'loading' ? <Spinner colour={color} /> : <span style={{ color }}>{texts[status]}</span>}
    </CrossFade>
  )
}
