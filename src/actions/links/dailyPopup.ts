/*
 * Remembers in the preferences which popups have been shown today.
 */
import type { ActivityPopup } from '#/services/ContentService.ts'
import { readPrefString, writePrefString } from '#/store/preferences.ts'

/** A popup shows itself once a day. */
function dailyPopupKey({ id }: ActivityPopup) {
  // The date is the phone's local one, so a new key begins at local midnight.
  return `${new Date().toDateString()}_${id}`
}

export async function readDailyPopupShown(popup: ActivityPopup): Promise<boolean> {
  return (await readPrefString(dailyPopupKey(popup))) === '1'
}

export function markDailyPopupShown(popup: ActivityPopup) {
  return writePrefString(dailyPopupKey(popup), '1')
}
