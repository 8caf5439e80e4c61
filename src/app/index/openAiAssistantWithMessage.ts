import { showIndexTab } from '#/actions/showIndexTab.ts'
import { removeFromClipboard } from '#/bridge/copiedText.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { appGlobals } from '#/store/appGlobals.ts'

/** Asks the AI assistant about a copied text, in its tab when it has one. */
export async function openAiAssistantWithMessage(text: string) {
  await removeFromClipboard(text)
  const tab = findAiAssistantTabIndex()
  if (tab < 0) {
    void pushNamedRoute('/aiAssistantPage', { initialMessage: text })
    return
  }
  appGlobals.pendingAiMessage = text
  showIndexTab(tab)
}

/** The place of the assistant among the tabs of the index page, or -1. */
function findAiAssistantTabIndex(): number {
  return appGlobals.tabs.findIndex(({ url }) => url?.startsWith('/aiAssistantPage'))
}
