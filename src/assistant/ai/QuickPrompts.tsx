/*
 * Makes a row of buttons from `quickPrompts`; a tap hands the entry's question to
 * `aiChatStore.ask`. An entry without a `question` asks its label. The label is also the key, so
 * labels must differ.
 */
import { Icon } from '#/ui/icons/Icon.tsx'
import { aiChatStore } from './AiChatStore.ts'
import { quickPrompts } from './suggestions.ts'

/** Questions that are asked often, in a row to swipe. */
export function QuickPrompts() {
  return (
    <div className="scroll-x flex shrink-0 gap-2 px-4 py-2">
      {quickPrompts.map(({ icon, label, question = label }) => (
        <button
          key={label}
          type="button"
          className="flex h-8 shrink-0 items-center gap-1 rounded-full border border-line px-3 text-[13px] active:bg-fill"
          onClick={() => aiChatStore.ask(question)}
        >
          <Icon name={icon} size={14} />
          {label}
        </button>
      ))}
    </div>
  )
}
