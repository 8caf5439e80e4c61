import { appGlobals } from '#/store/appGlobals.ts'

/** The place of the assistant among the tabs of the index page, or -1. */
export function findAiAssistantTabIndex(): number {
  return appGlobals.tabs.findIndex(({ url }) => url?.startsWith('/aiAssistantPage'))
}
