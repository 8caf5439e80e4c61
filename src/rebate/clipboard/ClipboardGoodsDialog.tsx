import { reaction } from 'mobx'
import { useEffect, useEffectEvent } from 'react'
import { pushAnyRoute } from '#/navigator/stack.ts'
import { useClose, useEntry } from '#/navigator/useEntry.ts'
import type { ParsedContent } from '#/services/platforms/SearchApi.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'
import { DialogAnswers } from '#/ui/dialogs/DialogAnswers.tsx'
import { DialogButton } from '#/ui/dialogs/DialogButton.tsx'
import { showAppDialog } from '#/ui/dialogs/showAppDialog.tsx'
import { ClipboardGoodsCard } from './ClipboardGoodsCard.tsx'
import { claimClipboardOffer } from './claimClipboardOffer.ts'

/** Shows what was found for a copied text, until the user has had enough of it. */
export async function showClipboardGoodsDialog(data: ParsedContent) {
  const dialog = { isLostToLogin: true }
  while (dialog.isLostToLogin) {
    dialog.isLostToLogin = false
    const onLostToLogin = () => {
      dialog.isLostToLogin = true
    }
    const body = <ClipboardGoodsDialog data={data} onLostToLogin={onLostToLogin} />
    await showAppDialog(body, { dismissible: true })
  }
}

interface ClipboardGoodsDialogProps {
  data: ParsedContent
  onLostToLogin: () => void
}

function ClipboardGoodsDialog({ data, onLostToLogin }: ClipboardGoodsDialogProps) {
  useLossToLogin(onLostToLogin)
  const close = useClose()
  const searchEverywhere = () => {
    close()
    void pushAnyRoute('/searchResult', {
      ...data,
      keyword: data.title || data.originContent,
      showArrowBack: true,
    })
  }
  return data.title ? (
    <>
      <h2 className="text-center font-medium text-base">已为您找到</h2>
      <ClipboardGoodsCard data={data} />
      <DialogAnswers
        no="全网搜索"
        onNo={searchEverywhere}
        yes="领取优惠"
        onYes={() => claimClipboardOffer(data, close)}
      />
    </>
  ) : (
    <>
      <p className="my-2 line-clamp-2 break-all text-center text-muted">{data.originContent}</p>
      <h2 className="my-5 text-center font-medium text-base">暂无优惠，试试全网搜索相似商品</h2>
      <DialogButton look="filled" onClick={searchEverywhere}>
        全网搜索
      </DialogButton>
    </>
  )
}

/** Tells when a login has closed the dialog along with all else that lay over the index page. */
function useLossToLogin(onLoss: () => void) {
  const entry = useEntry()
  const tellLoss = useEffectEvent(() => {
    if (entry.leaving) onLoss()
  })
  useEffect(
    () =>
      reaction(
        () => userRefreshNotifier.count,
        () => queueMicrotask(tellLoss),
      ),
    [],
  )
}
