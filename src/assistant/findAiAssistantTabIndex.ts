import { appGlobals } from '#/store/appGlobals.ts'

/** The place of the assistant among the tabs of the index page, or -1. */
export function findAiAssistantTabIndex(): number {
  const items = appGlobals.template.property?.tabBar?.items
  return Array.isArray(items) ? items.findIndex(({ url }) => `${url}`.startsWith('/aiAssistantPage')) : -1
}
