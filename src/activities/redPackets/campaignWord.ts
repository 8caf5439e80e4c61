import { appService } from '#/services/AppService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { askServer } from '#/ui/askServer.ts'

/** What the operator has set for a campaign. The start may have lost it, so that it is asked for once more. */
export async function readCampaignWord(key: 'aliRed' | 'taoVideoRed'): Promise<string> {
  if (!appGlobals.config[key]) await askServer(appService.fetchAppConfig)
  return appGlobals.config[key]
}
