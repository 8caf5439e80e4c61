/*
 * Shows the emoji table on two pages to swipe, above a row with page marks, a delete button and a
 * send button. It holds no text itself: each tap goes to a callback, and the owner changes its own
 * field. One pager serves both the pages and the marks, which keeps them in step.
 */
import { Icon } from '#/ui/icons/Icon.tsx'
import { PageMarks } from '#/ui/tabs/PageMarks.tsx'
import { SwipePages } from '#/ui/tabs/SwipePages.tsx'
import { useTabPager } from '#/ui/tabs/useTabPager.ts'
import { kefuEmojiTable } from '../kefuEmojiTable.ts'

const emojiOnPage = 30
/**
 * The second page takes whatever is left after the first 30, so a longer table makes that page
 * scroll and adds no third.
 */
const pages = [kefuEmojiTable.slice(0, emojiOnPage), kefuEmojiTable.slice(emojiOnPage)]

interface KefuEmojiPanelProps {
  /**
   * Receives the emoji itself, such as 😄, not its code.
   */
  onPick: (emoji: string) => void
  onDelete: () => void
  onSend: () => void
}

export function KefuEmojiPanel({ onPick, onDelete, onSend }: KefuEmojiPanelProps) {
  const pager = useTabPager(0)
  return (
    <div className="flex h-full flex-col bg-page pb-[max(var(--inset-bottom),8px)]">
      <SwipePages
        pager={pager}
        height="100%"
        pages={pages.map((emoji, index) => (
          <div key={index} className="grid h-full grid-cols-8 content-start gap-1 overflow-y-auto px-3 py-2">
            {emoji.map(({ code, unicode }) => (
              <button
                key={code}
                type="button"
                className="grid aspect-square place-items-center text-[26px] leading-none active:scale-120"
                onClick={() => onPick(unicode)}
              >
                {unicode}
              </button>
            ))}
          </div>
        ))}
      />
      <div className="flex h-10 shrink-0 items-center gap-2.5 pr-4">
        <PageMarks count={pages.length} selected={pager.selected} className="flex-1" />
        <button
          type="button"
          aria-label="删除"
          className="grid h-9 w-13 place-items-center rounded-lg bg-fill text-muted active:opacity-60"
          onClick={onDelete}
        >
          <Icon name="backspace" size={22} />
        </button>
        <button
          type="button"
          className="h-9 w-16 rounded-lg bg-main font-medium text-on-main active:opacity-80"
          onClick={onSend}
        >
          发送
        </button>
      </div>
    </div>
  )
}
