/*
 * Runs the dialog for a copied text, from showing it to opening the goods or a search. Showing
 * happens in a loop: the dialog reports through a callback that a login has closed it, and the
 * loop then shows it anew with the same data. With an offer the user can claim it or search;
 * without one, only the search is left.
 */
import { reaction } from 'mobx'
import { useEffect, useEffectEvent } from 'react'
import { buyAtPlatform } from '#/actions/platforms/platformAuth.ts'
import { openLinkWithTitle } from '#/bridge/openLink.ts'
import { pushAnyRoute } from '#/navigator/stack.ts'
import { useClose, useEntry } from '#/navigator/useEntry.ts'
import type { ParsedContent } from '#/services/platforms/SearchApi.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'
import { DialogAnswers } from '#/ui/dialogs/DialogAnswers.tsx'
import { showAppDialog } from '#/ui/dialogs/showAppDialog.tsx'
import { Button } from '#/ui/form/Button.tsx'
import { detailRouteForPlatType, platformOfType } from '#/ui/page/goodsDetailRoute.ts'
import { ClipboardGoodsCard } from './ClipboardGoodsCard.tsx'

/** Shows what was found for a copied text. A dialog that a login has closed opens again. */
export async function showClipboardGoodsDialog(data: ParsedContent) {
  // Starts as true only to let the loop run a first time.
  const dialog = { wasClosedByLogin: true }
  while (dialog.wasClosedByLogin) {
    // Reset before each showing; otherwise a dialog that the user dismissed after a login would
    // keep coming back.
    dialog.wasClosedByLogin = false
    const onClosedByLogin = () => {
      dialog.wasClosedByLogin = true
    }
    const body = <ClipboardGoodsDialog data={data} onClosedByLogin={onClosedByLogin} />
    await showAppDialog(body, { dismissible: true })
  }
}

interface ClipboardGoodsDialogProps {
  data: ParsedContent
  onClosedByLogin: () => void
}

function ClipboardGoodsDialog({ data, onClosedByLogin }: ClipboardGoodsDialogProps) {
  useClosedByLogin(onClosedByLogin)
  const close = useClose()
  const words = data.title || data.originContent
  const searchEverywhere = () => {
    close()
    // The keyword comes after the spread, so it wins over one in the data.
    void pushAnyRoute('/searchResult', { ...data, keyword: words, showArrowBack: true })
  }
  return data.hasOffer ? (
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
      <p className="my-2 line-clamp-2 break-all text-center text-muted">{words}</p>
      <h2 className="my-5 text-center font-medium text-base">暂无优惠，试试全网搜索相似商品</h2>
      <Button size="wide" onClick={searchEverywhere}>
        全网搜索
      </Button>
    </>
  )
}

/** Calls back when a login has closed the dialog along with everything else over the index page. */
function useClosedByLogin(onClosed: () => void) {
  const entry = useEntry()
  // As an effect event it calls the latest onClosed, although the effect below subscribes just
  // once.
  const notifyIfClosed = useEffectEvent(() => {
    if (entry.leaving) onClosed()
  })
  // The reaction fires on a change of the count, not at the start, and its disposer serves as the
  // cleanup. The microtask lets the synchronous work of the same refresh finish first, so that
  // `leaving` is read after the entry has been closed.
  useEffect(
    () =>
      reaction(
        () => userRefreshNotifier.count,
        () => queueMicrotask(notifyIfClosed),
      ),
    [],
  )
}

/** Opens the goods that were found, and closes the dialog that offers them. An unknown platform needs no authorisation. */
async function claimClipboardOffer(data: ParsedContent, close: () => void) {
  // Closing happens inside the callback, so the dialog stays up until buyAtPlatform runs it. It
  // closes before the goods open, so the close is not aimed at a stack that already has the new
  // page.
  await buyAtPlatform(platformOfType[data.platType ?? 0] ?? '', async () => {
    close()
    await openClipboardGoods(data)
    return true
  })
}

async function openClipboardGoods(data: ParsedContent) {
  // Only type 1 with a short link leaves by that link; the same type without one goes to a detail
  // page like the rest.
  if (data.platType === 1 && data.shortUrl) return openLinkWithTitle(data.shortUrl)
  const { name, args } = detailRouteForPlatType(data.platType, { ...data })
  void pushAnyRoute(name, args)
}
