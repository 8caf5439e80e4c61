/*
 * Asks a yes-or-no question in a bottom sheet and gives the answer as a boolean. The buttons close
 * the sheet with true or false, and the function that showed it waits for that value.
 */
import { useClose } from '#/navigator/useEntry.ts'
import { showBottomSheet } from '#/ui/dialogs/showAppDialog.tsx'
import { Button } from '#/ui/form/Button.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'

/** Asks whether the AI assistant shall look for a copied text. Only "去查券" means yes. */
export async function showClipboardTitleDialog(text: string): Promise<boolean> {
  // The strict comparison turns every other outcome, such as a sheet that ends without an answer,
  // into false.
  return (await showBottomSheet<boolean>(<ClipboardTitleDialog text={text} />)) === true
}

function ClipboardTitleDialog({ text }: { text: string }) {
  const close = useClose()
  return (
    <div className="px-5 pt-6 pb-[calc(var(--inset-bottom)+16px)] text-center">
      <span className="mx-auto flex size-14 items-center justify-center rounded-full bg-main/12 text-main">
        <Icon name="search" size={28} />
      </span>
      <h2 className="mt-3 text-[17px] font-bold">检测到商品链接</h2>
      <p className="mt-2 line-clamp-4 break-all text-[13px] text-muted">{text}</p>
      <p className="mt-3 text-[13px]">AI 助手帮你查优惠券、比到手价</p>
      <Button size="wide" className="mt-5" onClick={() => close(true)}>
        去查券
      </Button>
      <Button size="wide" look="plain" onClick={() => close(false)}>
        暂不需要
      </Button>
    </div>
  )
}
