import { appService } from '#/services/AppService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'

/** What the operator has set for a campaign. The start may have lost it, so that it is asked for once more. */
export async function readCampaignWord(key: 'aliRed' | 'taoVideoRed'): Promise<string> {
  const hasConfig = appGlobals.config[key] || (await askServer(appService.fetchAppConfig))
  if (hasConfig && !appGlobals.config[key]) showToast('该活动没有口令')
  return appGlobals.config[key]
}
