/*
 * Draws a card with a title, a row of steps joined by chevrons and, where it is offered, a switch
 * for WeChat reminders. Both price tabs use it with the same WeChatNotice, so the switch agrees
 * between them.
 */
import { observer } from 'mobx-react-lite'
import { Fragment, type ReactNode } from 'react'
import { Switch } from '#/ui/form/Switch.tsx'
import { Icon, type IconName } from '#/ui/icons/Icon.tsx'
import { IconPatch } from '#/ui/icons/IconPatch.tsx'
import type { Colour } from '#/ui/style/colours.ts'
import type { WeChatNotice } from './WeChatNotice.ts'

interface GuideStep {
  icon: IconName
  /**
   * Also the React key, so the labels within one guide must differ.
   */
  label: string
  /**
   * Falls back to the app's main colour.
   */
  colour?: Colour
}

interface PriceGuideProps {
  title: ReactNode
  steps: GuideStep[]
  notice: WeChatNotice
}

/** How watched prices work, step by step, and the switch for notifications through WeChat. */
export const PriceGuide = observer(function PriceGuide({ title, steps, notice }: PriceGuideProps) {
  // The switch takes its position from notice.isOn, not from the tap. Turning it on leads to
  // WeChat, so isOn changes only after a later refresh. Observing the notice is what redraws it
  // then.
  return (
    <section className="rounded-2xl bg-surface p-3">
      <div className="flex min-h-7 items-center justify-between gap-2">
        <h2 className="flex items-center gap-1 font-semibold text-base">{title}</h2>
        {notice.isOffered && (
          <span className="flex items-center text-main text-xs">
            开启微信提醒
            <span className="scale-70">
              <Switch label="微信提醒" on={notice.isOn} onChange={(on) => notice.turn(on)} />
            </span>
          </span>
        )}
      </div>
      <ol className="mt-2 flex">
        {steps.map(({ icon, label, colour = 'var(--main)' }, index) => (
          <Fragment key={label}>
            {index > 0 && <Icon name="chevronRight" size={14} className="mt-3 shrink-0 text-faint" />}
            <li className="flex min-w-0 flex-1 flex-col items-center gap-1.5 text-balance text-center text-[11px]">
              <IconPatch icon={icon} colour={colour} className="size-10 rounded-full" />
              {label}
            </li>
          </Fragment>
        ))}
      </ol>
    </section>
  )
})
