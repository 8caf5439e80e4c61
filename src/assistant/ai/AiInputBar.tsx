import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { Icon } from '#/ui/icons/Icon.tsx'
import { aiChatStore } from './AiChatStore.ts'

export const AiInputBar = observer(function AiInputBar() {
  const field = useRef<HTMLTextAreaElement>(null)
  const send = () => {
    if (!aiChatStore.draft.trim()) return
    field.current?.blur()
    void aiChatStore.ask(aiChatStore.draft)
  }
  return (
    <form
      className="flex shrink-0 items-end gap-2 border-line border-t px-4 py-2.5"
      onSubmit={(event) => {
        event.preventDefault()
        send()
      }}
    >
      <textarea
        ref={field}
        rows={1}
        aria-label="问题"
        placeholder="发我商品链接，马上省钱..."
        enterKeyHint="send"
        value={aiChatStore.draft}
        className="field-sizing-content max-h-[calc(3lh+20px)] min-w-0 flex-1 resize-none rounded-xl bg-fill px-3.5 py-2.5 leading-normal caret-main outline-none placeholder:text-muted"
        onChange={(event) => {
          aiChatStore.draft = event.target.value
        }}
        onKeyDown={(event) => {
          // Enter also picks a word in a Chinese keyboard.
          if (event.key !== 'Enter' || event.nativeEvent.isComposing) return
          event.preventDefault()
          send()
        }}
      />
      <button
        type="submit"
        aria-label="发送"
        className="finger-sized grid size-10.5 shrink-0 place-items-center rounded-xl bg-main text-on-main active:opacity-80"
      >
        <Icon name="send" size={20} />
      </button>
    </form>
  )
})
