import { useEffect, useState } from 'react'
import { type Fen, formatCentsAsYuan } from '#/lib/money.ts'
import { useClose } from '#/navigator/useEntry.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { Barrier } from '../dialogs/Barrier.tsx'
import { useDialogPanel } from '../dialogs/useDialogPanel.ts'
import { Coin } from './Coin.tsx'
import './redPacket.css'

type Stage = 'closed' | 'spinning' | 'opening'

/**
 * A closed red packet. A tap on its coin sets that spinning; the next one, or two seconds, open the packet. A tap
 * beside the coin closes it before that. It closes with true when it was opened.
 */
export function RedPacketPopup({ amount }: { amount: Fen }) {
  const close = useClose()
  const panel = useDialogPanel()
  const [stage, setStage] = useState<Stage>('closed')
  useEffect(() => {
    if (stage !== 'spinning') return
    const timer = setTimeout(() => setStage('opening'), 2000)
    return () => clearTimeout(timer)
  }, [stage])

  return (
    <div className="red-packet relative h-full" data-stage={stage}>
      <Barrier dismissible={stage !== 'opening'} />
      <div {...panel} className="red-packet-layer pointer-events-none absolute inset-0 outline-none">
        <div className="-translate-y-1/2 absolute inset-x-[10%] top-1/2 aspect-2/3">
          <Half
            className="red-packet-pocket"
            path="M0 244Q150 394 300 244V445a5 5 0 0 1-5 5H5a5 5 0 0 1-5-5Z"
          />
          <Half
            className="red-packet-flap"
            path="M0 319V5a5 5 0 0 1 5-5H295a5 5 0 0 1 5 5V319Q150 394 0 319Z"
            onGone={() => close(true)}
          />
          <Coin
            isSpinning={stage !== 'closed'}
            isGone={stage === 'opening'}
            onTap={() => setStage(stage === 'closed' ? 'spinning' : 'opening')}
          />
        </div>
        <div className="red-packet-words absolute inset-x-0 flex flex-col items-center gap-[15px] text-[#f8e7cb]">
          <p className="text-base">{appGlobals.config.appInfo.appName}发出的红包</p>
          <p className="text-lg">恭喜发财</p>
          <p className="text-sm">￥{formatCentsAsYuan(amount)}</p>
        </div>
      </div>
    </div>
  )
}

/** The flap reaches down over the pocket; both leave the screen as the packet opens. */
function Half({ className, path, onGone }: { className: string; path: string; onGone?: () => void }) {
  return (
    <svg
      viewBox="0 0 300 450"
      aria-hidden="true"
      className={`absolute inset-0 overflow-visible fill-[#ff5252] drop-shadow-[0_1px_2px_rgb(120_0_0/45%)] ${className}`}
      onAnimationEnd={onGone}
    >
      <path d={path} />
    </svg>
  )
}
