import { observer } from 'mobx-react-lite'
import { useLayoutEffect, useRef, useState } from 'react'
import { copyText } from '#/actions/share/copyText.ts'
import type { Question } from '../conversation/messages.ts'

/** A long question shows its first line until it is tapped. A long press copies it. */
export const QuestionBubble = observer(function QuestionBubble({ question }: { question: Question }) {
  const { text, isOpen } = question
  const line = useRef<HTMLSpanElement>(null)
  const [isCut, setCut] = useState(isOpen)
  useLayoutEffect(() => {
    const { scrollHeight = 0, clientHeight = 0 } = line.current ?? {}
    if (!isOpen) setCut(scrollHeight > clientHeight)
  }, [isOpen])
  return (
    <div className="flex justify-end py-2 pr-4 pl-14">
      <button
        type="button"
        aria-expanded={isCut ? isOpen : undefined}
        className="min-w-0 rounded-xl bg-main px-3.5 py-2.5 text-left text-on-main leading-normal"
        onClick={() => {
          question.isOpen = isCut && !isOpen
        }}
        onContextMenu={(event) => {
          event.preventDefault()
          void copyText(text, '已复制')
        }}
      >
        <span
          ref={line}
          // A link begins in the line that shows, instead of leaving it half empty.
          className={`whitespace-pre-wrap ${isOpen ? 'wrap-anywhere line-clamp-8' : 'line-clamp-1 break-all'}`}
        >
          {text}
        </span>
        {isCut && <span className="block text-right text-xs opacity-90">{isOpen ? '▲ 收起' : '▼ 展开'}</span>}
      </button>
    </div>
  )
})
