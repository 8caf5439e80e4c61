/*
 * Lets the user write a message, or send a picture, goods or an order, and hands each to a
 * callback of the chat. The text lives in the field's DOM element, where typing, the emoji panel
 * and sending all work on it, while `KefuInputBarState` holds the open panel and the running
 * uploads. A panel takes the keyboard's place below the bar and closes when the field gets the
 * focus back.
 */
import { observer } from 'mobx-react-lite'
import { type ReactNode, useRef } from 'react'
import { useBackHandler } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { showBottomSheet } from '#/ui/dialogs/showAppDialog.tsx'
import { ChatField } from '#/ui/form/ChatField.tsx'
import { Icon, type IconName } from '#/ui/icons/Icon.tsx'
import { KefuGoodsPickerSheet } from '../pickers/KefuGoodsPickerSheet.tsx'
import { KefuOrderPickerSheet } from '../pickers/KefuOrderPickerSheet.tsx'
import { deleteBeforeCursor, insertAtCursor } from './editField.ts'
import { emojiToCodes } from './emojiText.ts'
import { KefuEmojiPanel } from './KefuEmojiPanel.tsx'
import { KefuInputBarState } from './KefuInputBarState.ts'
import { KefuToolsPanel } from './KefuToolsPanel.tsx'
import { KeyboardPlace, useKeyboardHeight } from './KeyboardPlace.tsx'
import { useFocusAgain } from './useFocusAgain.ts'

interface KefuInputBarProps {
  /** False while the chat connects again. */
  enabled: boolean
  /**
   * Gets trimmed text that is never empty, with its emoji written as codes.
   */
  onSendText: (text: string) => void
  onSendPicture: (address: string) => void
  onSendGoods: (goods: object) => void
  onSendOrder: (order: object) => void
}

/** Where the user writes to the customer service, and sends pictures, goods and orders. */
export const KefuInputBar = observer(function KefuInputBar(props: KefuInputBarProps) {
  const { enabled, onSendText, onSendPicture, onSendGoods, onSendOrder } = props
  const state = usePageState((closed) => new KefuInputBarState(closed))
  const field = useRef<HTMLTextAreaElement>(null)
  const { openPanel } = state
  useKeyboardHeight()
  useFocusAgain(field, enabled)
  // Answers whether there was a panel to close. `openPanel` is the value of this render, so
  // closing the panel first doesn't change the answer.
  useBackHandler(() => {
    const wasOpen = openPanel !== undefined
    state.closePanel()
    return wasOpen
  })

  // Does nothing while the field is not mounted.
  const edit = (change: (field: HTMLTextAreaElement) => void) => field.current && change(field.current)

  const sendInputText = () =>
    edit((input) => {
      // The check of `enabled` is needed here as well: an emoji panel that was already open keeps
      // its send button while the chat reconnects. Text that isn't sent stays in the field.
      const text = input.value.trim()
      if (!enabled || !text) return
      // Codes are put in at the last moment, so the field shows emoji and its limit counts those:
      // 😄 takes 2 of the 500, while "[笑掉牙]" would take 5.
      onSendText(emojiToCodes(text))
      input.value = ''
    })

  /** Closes the panel once the keyboard covers its place. */
  const giveWay = () =>
    setTimeout(() => document.activeElement === field.current && state.closePanel(), keyboardComesWithin)

  // Closes the panel, then waits for the sheet. Its result is what `PickerSheet` closed with;
  // without one nothing is sent.
  const sendPicked = async (sheet: ReactNode, send: (picked: object) => void) => {
    state.closePanel()
    const picked = await showBottomSheet<object>(sheet)
    if (picked) send(picked)
  }

  return (
    <>
      <div
        className={`flex shrink-0 items-end gap-2 border-line border-t bg-surface px-3 pt-2 pb-[max(var(--inset-bottom),8px)] ${openPanel ? '[--inset-bottom:0px]' : ''}`}
      >
        <ChatField
          ref={field}
          label="消息"
          placeholder="输入消息..."
          maxLength={500}
          disabled={!enabled}
          className="rounded-lg px-3 py-[7.5px]"
          onFocus={giveWay}
          onSend={sendInputText}
        />
        <PanelButton
          label="表情"
          icon="smile"
          isOpen={openPanel === 'emoji'}
          enabled={enabled}
          onTap={() => state.toggleInputPanel('emoji')}
        />
        <PanelButton
          label="更多"
          icon={openPanel === 'tools' ? 'close' : 'plus'}
          isOpen={openPanel === 'tools'}
          enabled={enabled}
          onTap={() => state.toggleInputPanel('tools')}
        />
      </div>
      {openPanel && (
        <KeyboardPlace>
          {openPanel === 'emoji' ? (
            <KefuEmojiPanel
              onPick={(emoji) => edit((input) => insertAtCursor(input, emoji))}
              onDelete={() => edit(deleteBeforeCursor)}
              onSend={sendInputText}
            />
          ) : (
            <KefuToolsPanel
              isUploading={state.uploads > 0}
              onPicture={() => state.pickAndSendPicture(onSendPicture)}
              onGoods={() => sendPicked(<KefuGoodsPickerSheet />, onSendGoods)}
              onOrder={() => sendPicked(<KefuOrderPickerSheet />, onSendOrder)}
            />
          )}
        </KeyboardPlace>
      )}
    </>
  )
})

/**
 * In milliseconds, counted from the focus. If the field has lost the focus again by then, the
 * panel stays. The constant may stand below the component because it is read when the focus comes,
 * long after the module has loaded.
 */
const keyboardComesWithin = 400

interface PanelButtonProps {
  label: string
  icon: IconName
  isOpen: boolean
  enabled: boolean
  onTap: () => void
}

/**
 * `aria-expanded` also selects the highlighted look, so the two can't disagree.
 */
function PanelButton({ label, icon, isOpen, enabled, onTap }: PanelButtonProps) {
  return (
    <button
      type="button"
      aria-label={label}
      aria-expanded={isOpen}
      disabled={!enabled}
      className="grid size-9 shrink-0 place-items-center rounded-lg bg-fill text-muted enabled:active:opacity-60 disabled:opacity-50 aria-expanded:bg-main/15 aria-expanded:text-main"
      onClick={onTap}
    >
      <Icon name={icon} size={18} />
    </button>
  )
}
