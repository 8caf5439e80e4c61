/*
 * Draws a tool result as a three-column grid of platform buttons. The schema reads the list first,
 * and a tap then puts a question with that platform's name to aiChatStore, so the choice goes on
 * as chat and not as navigation.
 */
import { table } from '#/lib/table.ts'
import { listOf, needed, record, text } from '#/net/schema.ts'
import { BuildPlatformIcon } from '#/ui/goods/BuildPlatformIcon.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'
import { aiChatStore } from '../AiChatStore.ts'
import { card } from './card.tsx'

const platformActions = record({ platforms: listOf(record({ name: needed(text), icon: text })) })

/**
 * From the icon code in the result to the platform key that BuildPlatformIcon takes. Two codes may
 * share a logo, as jd_takeout and jd do; a code without an entry gets the plain store icon.
 */
const logos: Record<string, string> = table({
  meituan: 'mt',
  jd_takeout: 'jd',
  taobao: 'tb',
  vipshop: 'vip',
  jd: 'jd',
})

/** Outside platforms to choose from: a tap asks what one of them offers. */
export const platformActionList = card(platformActions, ({ platforms }) => (
  <div className="grid w-full grid-cols-3 gap-2">
    {platforms.map(({ name, icon }, index) => (
      <button
        key={index}
        type="button"
        className="flex flex-col items-center gap-1.5 rounded-xl border border-line px-1 py-2.5 active:bg-fill"
        onClick={() => aiChatStore.ask(`${name}有什么优惠`)}
      >
        <span className="grid size-12 place-items-center rounded-xl bg-fill text-main">
          {logos[icon] ? (
            <BuildPlatformIcon platform={logos[icon]} size={28} />
          ) : (
            <Icon name="store" size={28} />
          )}
        </span>
        <span className="wrap-anywhere line-clamp-2 font-medium text-xs">{name}</span>
      </button>
    ))}
  </div>
))
