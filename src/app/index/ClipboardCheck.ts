/*
 * Reads the clipboard and, depending on the configured search mode, offers its text to the
 * assistant or looks up the goods it names. A run goes ahead only with privacy consent and a
 * loaded config, and after each longer wait it looks at the page's abort signal before showing
 * anything. One instance should serve repeated runs, since it remembers the running state and the
 * last declined text.
 */
import { when } from 'mobx'
import { keepInClipboard, readInviteFromClipboard, removeFromClipboard } from '#/bridge/copiedText.ts'
import { isFinalRefusal, isLoginMissing } from '#/net/RequestFailure.ts'
import { showClipboardGoodsDialog } from '#/rebate/clipboard/ClipboardGoodsDialog.tsx'
import { showClipboardTitleDialog } from '#/rebate/clipboard/ClipboardTitleDialog.tsx'
import { type ParsedContent, searchApi } from '#/services/platforms/SearchApi.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { isPrivacyAgreed } from '#/store/privacyConsent.ts'
import { getAccessToken } from '#/store/session.ts'
import { openAiAssistantWithMessage } from './openAiAssistantWithMessage.ts'

/** Offers to find what the user has copied in another shopping application. */
export class ClipboardCheck {
  #isRunning = false
  #declinedText = ''
  readonly #closed: AbortSignal

  constructor(closed: AbortSignal) {
    this.#closed = closed
  }

  async run() {
    if (this.#isRunning) return
    this.#isRunning = true
    try {
      if (!(await isPrivacyAgreed())) return
      // Rejects when the page closes first; the finally below still frees the next run, and the
      // caller receives the error.
      await when(() => appGlobals.hasConfig, { signal: this.#closed })
      const text = await readInviteFromClipboard()
      if (!text || this.#closed.aborted) return
      if (appGlobals.config.searchMode === 1) await this.offerToAiAssistant(text)
      else await this.findGoods(text)
    } finally {
      this.#isRunning = false
    }
  }

  private async offerToAiAssistant(text: string) {
    if (text === this.#declinedText) return
    const wanted = await showClipboardTitleDialog(text)
    if (this.#closed.aborted) return
    // Only the latest refusal is kept: after declining A and then B, A would be offered again.
    this.#declinedText = wanted ? '' : text
    if (wanted) await openAiAssistantWithMessage(text)
  }

  private async findGoods(text: string) {
    if (appGlobals.clipboardDialogOpen) return
    // Set before the request, so that a second lookup cannot start while this one waits for the
    // server.
    appGlobals.clipboardDialogOpen = true
    const found = await findGoodsIn(text)
    if (!found || this.#closed.aborted) {
      appGlobals.clipboardDialogOpen = false
      return
    }
    // Not awaited: the run ends while the dialog may still be open, so this shared flag, not
    // #isRunning, keeps a second dialog away.
    void showClipboardGoodsDialog(found).finally(() => {
      appGlobals.clipboardDialogOpen = false
    })
    await (found.hasOffer ? removeFromClipboard(text) : keepInClipboard(text))
  }
}

/**
 * What the server makes of a text. One that it refuses, perhaps to any guest, can still be searched for; without a
 * reply, or where only the session has ended, there is nothing.
 */
async function findGoodsIn(text: string): Promise<ParsedContent | undefined> {
  const isGuest = !(await getAccessToken())
  try {
    const found = await searchApi.submitParseContent(text)
    return { ...found, originContent: found.originContent || text }
  } catch (error) {
    // A missing login counts as a refusal only for a guest; for a user with a token it gives
    // undefined, and no dialog appears.
    const isRefused = isFinalRefusal(error) || (isGuest && isLoginMissing(error))
    return isRefused ? { originContent: text } : undefined
  }
}
