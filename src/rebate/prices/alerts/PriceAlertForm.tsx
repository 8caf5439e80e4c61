import { type ReactNode, useState } from 'react'
import { type Fen, formatCentsAsYuan, readAmount } from '#/lib/money.ts'
import { useClose } from '#/navigator/useEntry.ts'
import { BuildInputField } from '#/ui/form/BuildInputField.tsx'
import { Button } from '#/ui/form/Button.tsx'
import { showToast } from '#/ui/showToast.tsx'

interface PriceAlertFormProps {
  title: string
  hint: string
  /** Shown when the user confirms an empty field. */
  emptyText?: string
  /** What the field begins with. */
  price: Fen
  /** Returns whether the server has taken the price; then the dialog closes with true. */
  onConfirm: (price: Fen) => Promise<boolean>
  /** Above the field. */
  children?: ReactNode
}

/** The body of a dialog that asks below which price the user wants to be notified. */
export function PriceAlertForm({ title, hint, price, onConfirm, ...props }: PriceAlertFormProps) {
  const close = useClose()
  const [text, setText] = useState(formatCentsAsYuan(price))

  async function confirm() {
    const wanted = readAmount(text) ?? 0
    if (text === '' && props.emptyText) showToast(props.emptyText)
    else if (wanted <= 0) showToast('请输入正确的价格')
    else if (await onConfirm(wanted)) close(true)
  }

  return (
    <>
      <h2 className="text-center font-semibold text-lg">{title}</h2>
      {props.children}
      <div className="mt-4 flex h-12 items-center gap-2 rounded-xl bg-fill px-3 font-semibold text-xl">
        ¥
        <BuildInputField
          value={text}
          hint={hint}
          inputMode="decimal"
          clearable
          onChange={(typed) => setText(pricePartOf(typed))}
          onSubmit={confirm}
        />
      </div>
      <p className="mt-2 text-muted text-xs">价格低于该值时，将通过微信提醒您</p>
      <div className="mt-5 flex gap-3">
        <Button size="wide" look="outlined" onClick={() => close()}>
          取消
        </Button>
        <Button size="wide" onClick={confirm}>
          确定
        </Button>
      </div>
    </>
  )
}

/** Digits with at most two decimals. Chinese keyboards may write the point as "。". */
function pricePartOf(typed: string): string {
  return (
    typed
      .replace(/[。．]/g, '.')
      .replace(/[^\d.]/g, '')
      .match(/^\d+\.?\d{0,2}/)?.[0] ?? ''
  )
}
