/*
 * Draws a red packet button that measures itself when tapped and pushes a see-through view with
 * its own centre as a coordinate. That view draws the same icon again at that point, growing into
 * place, and puts a card with the rebate and the amount above or below it. The position is taken
 * once, at the tap, and is not measured again while the view is open.
 */
import type { Fen } from '#/lib/money.ts'
import { formatDecimal } from '#/lib/numbers.ts'
import { pushView } from '#/navigator/stack.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { Barrier } from '../dialogs/Barrier.tsx'
import { useDialogPanel } from '../dialogs/useDialogPanel.ts'
import { Icon } from '../icons/Icon.tsx'

interface Showcase {
  /** What goods or an order bring back, without the red packet. */
  rebate: string
  /** Of the red packet. */
  amount: Fen
}

/** A red packet that adds to a rebate. A tap dims the page around it and says what it brings. */
export function RedPacketShowcase(showcase: Showcase) {
  return (
    <button
      type="button"
      aria-label="红包说明"
      className="finger-sized align-middle text-main"
      onClick={({ currentTarget }) => {
        const { x, y, width, height } = currentTarget.getBoundingClientRect()
        // The rectangle counts from the window's edge, so the left edge of `root` is taken off x:
        // a 40 wide button at 300, with `root` at 100, has its middle at 220. Without a `root`
        // nothing is taken off.
        const left = document.getElementById('root')?.getBoundingClientRect().left ?? 0
        const middle = { x: x - left + width / 2, y: y + height / 2 }
        pushView(<Spotlight {...showcase} middle={middle} />, { seeThrough: true })
      }}
    >
      <Icon name="redPacket" size={20} />
    </button>
  )
}

function Spotlight({ rebate, amount, middle }: Showcase & { middle: { x: number; y: number } }) {
  // The card goes to the side with more room. In a window 800 high, an icon at 600 gives `bottom`
  // 232, so the card ends 32 pixels above the icon's middle; one at 200 gives `top` 232.
  const isInLowerHalf = middle.y > innerHeight / 2
  return (
    <div className="relative h-full">
      <Barrier dismissible />
      <div {...useDialogPanel()} className="pointer-events-none absolute inset-0 outline-none">
        <div
          className="-translate-1/2 absolute grid size-11 place-items-center rounded-full bg-surface text-main transition duration-300 starting:scale-300 starting:opacity-0"
          style={{ left: middle.x, top: middle.y }}
        >
          <Icon name="redPacket" size={20} />
        </div>
        <div
          className="absolute inset-x-4 mx-auto w-fit rounded-lg bg-surface px-4 py-3 shadow-lg"
          style={isInLowerHalf ? { bottom: innerHeight - middle.y + 32 } : { top: middle.y + 32 }}
        >
          <h2 className="font-semibold">约返￥{rebate}</h2>
          <p className="mt-1">
            {appGlobals.config.appInfo.appName}红包￥{formatDecimal(amount / 100)}
          </p>
        </div>
      </div>
    </div>
  )
}
