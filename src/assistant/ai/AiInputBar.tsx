/*
 * Edits the shared draft and sends it, by the key handling of the field or by the button; both end
 * in `send`. The draft lives in the store, so it outlasts this view.
 */
import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { ChatField } from '#/ui/form/ChatField.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'
import { aiChatStore } from './AiChatStore.ts'

export const AiInputBar = observer(function AiInputBar() {
  const field = useRef<HTMLTextAreaElement>(null)
  const send = () => {
    if (!aiChatStore.draft.trim()) return
    field.current?.blur()
    // Passed on untrimmed: the store takes a text for typed only if it equals the draft, and a
    // trimmed " hi " would be treated as a tapped question and leave the draft standing.
    void aiChatStore.ask(aiChatStore.draft)
  }
  return (
    <form
      className="flex shrink-0 items-end gap-2 border-line border-t px-4 py-2.5"
      onSubmit={(event) => {
        // Otherwise the browser would submit the form itself and load the page anew.
        event.preventDefault()
        send()
      }}
    >
      <ChatField
        ref={field}
        label="问题"
        placeholder="发我商品链接，马上省钱..."
        value={aiChatStore.draft}
        className="rounded-xl px-3.5 py-2.5"
        onChange={(event) => {
          aiChatStore.draft = event.target.value
        }}
        onSend={send}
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
