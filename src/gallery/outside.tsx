/*
 * Builds sections for features that reach beyond the gallery: platform authorisation, the activity
 * popup, price protection and takeaway. The first two run through Actions, which hands each action
 * a show function for reporting its outcome.
 */
import { readDailyPopupShown } from '#/actions/links/dailyPopup.ts'
import { showActivityPopupDialog } from '#/actions/links/showActivityPopupDialog.tsx'
import { showPlatformAuthDialog } from '#/actions/platforms/showPlatformAuthDialog.tsx'
import { TakeawayEntryRow } from '#/activities/takeaway/TakeawayEntryRow.tsx'
import { ProtectPlatformChips } from '#/rebate/prices/protection/ProtectPlatformChips.tsx'
import { appService } from '#/services/AppService.ts'
import { contentService } from '#/services/ContentService.ts'
import { Actions } from './frame/Actions.tsx'
import type { Section } from './frame/GalleryPage.tsx'

function authorisation(title: string, platform: string): Section {
  const authorise = async (show: (answer: unknown) => void) => {
    // Awaited for its effect, as the result is dropped. If it rejects, the dialog does not open.
    await appService.fetchAppConfig()
    // Stands in for the purchase that the dialog is given to run: it reports that it was called
    // and answers false.
    const buyNothing = async () => {
      show('nothing to buy')
      return false
    }
    show(await showPlatformAuthDialog(platform, buyNothing))
  }
  return { title, view: <Actions actions={{ 授权: authorise }} /> }
}

async function showPopup(show: (answer: unknown) => void) {
  // Takes the first popup alone; an empty list leaves it undefined and ends in the report below.
  const [popup] = await contentService.fetchActivityPopups()
  if (!popup) return show('no popup')
  await showActivityPopupDialog(popup)
  // Read after the dialog's promise has settled, so the report reflects what was recorded by then.
  show(`shown today: ${await readDailyPopupShown(popup)}`)
}

export const sections: Section[] = [
  authorisation('Taobao', 'tb'),
  authorisation('Pinduoduo', 'pdd'),
  { title: 'Activity popup', view: <Actions actions={{ 活动: showPopup }} /> },
  { title: 'Price protection', view: <ProtectPlatformChips /> },
  { title: 'Takeaway', view: <TakeawayEntryRow /> },
]
