/*
 * Draws one way to pay as a radio button with icon, title and optional subtitle. It keeps no
 * choice itself: `isChosen` comes from the parent, and a tap is only reported through `onTap`.
 */
import { Icon } from '#/ui/icons/Icon.tsx'
import { SelectionMark } from '../SelectionMark.tsx'
import type { PayChannel } from './payChannels.ts'

interface PayChannelRowProps {
  channel: PayChannel
  /**
   * Shown as given; the row doesn't fall back on `channel.subtitle`, so the parent has to pass
   * that.
   */
  subtitle?: string
  isChosen: boolean
  onTap: () => void
}

export function PayChannelRow({ channel, subtitle, isChosen, onTap }: PayChannelRowProps) {
  return (
    // biome-ignore lint/a11y/useSemanticElements: a radio button of the browser keeps a state of its own
    <button
      type="button"
      role="radio"
      aria-checked={isChosen}
      className="flex min-h-16 w-full items-center gap-3 px-4 py-2.5 text-left active:bg-fill"
      onClick={onTap}
    >
      <Icon name={channel.icon} size={28} colour={channel.colour} />
      <span className="min-w-0 flex-1">
        <span className="block text-[15px]">{channel.title}</span>
        {subtitle && <span className="mt-0.5 block text-muted text-xs">{subtitle}</span>}
      </span>
      <SelectionMark on={isChosen} />
    </button>
  )
}
