/*
 * Keeps the draft of a text message and hands it on trimmed when the form is submitted.
 */
import { useState } from 'react'

interface KefuInputBarProps {
  /** False while there is no connection. */
  enabled: boolean
  onSendText: (text: string) => void
  onSendPicture: (address: string) => void
  onSendGoods: (goods: object) => void
  onSendOrder: (order: object) => void
}

/** Where the user writes to the customer service. */
export function KefuInputBar({ enabled, onSendText }: KefuInputBarProps) {
  const [text, setText] = useState('')
  function send() {
    // The check holds for a submit that comes while the field is disabled, and keeps blank
    // messages back. " 你好 " goes out as "你好".
    if (!enabled || !text.trim()) return
    onSendText(text.trim())
    // Cleared without waiting for delivery: a message that fails stays in the chat with its own
    // retry button.
    setText('')
  }
  return (
    <form
      action={send}
      className="flex gap-2 border-line border-t bg-surface px-3 pt-2 pb-[max(var(--inset-bottom),8px)]"
    >
      <input
        placeholder="输入消息..."
        maxLength={500}
        enterKeyHint="send"
        disabled={!enabled}
        className="h-9 min-w-0 flex-1 rounded-lg bg-fill px-3 outline-none"
        value={text}
        onChange={(event) => setText(event.target.value)}
      />
    </form>
  )
}
