import { useState } from 'react'
import { appService } from '#/services/AppService.ts'
import { contentService } from '#/services/ContentService.ts'
import { readDailyPopupShown } from '#/ui/outside/dailyPopup.ts'
import { showActivityPopupDialog } from '#/ui/outside/showActivityPopupDialog.tsx'
import { showPlatformAuthDialog } from '#/ui/outside/showPlatformAuthDialog.tsx'

/** Opens a dialog and tells how it ended. */
function Opener({ open }: { open: (tell: (text: string) => void) => Promise<unknown> }) {
  const [answer, setAnswer] = useState('')
  return (
    <div className="flex items-center gap-3">
      <button
        type="button"
        className="rounded-full bg-main px-5 py-2 text-on-main"
        onClick={async () => setAnswer(String((await open(setAnswer)) ?? 'left'))}
      >
        打开
      </button>
      <output>{answer}</output>
    </div>
  )
}

async function authorise(platform: string, tell: (text: string) => void) {
  await appService.fetchAppConfig()
  return showPlatformAuthDialog(platform, { buyDirectly: () => tell('bought') })
}

async function showPopup() {
  const [popup] = await contentService.fetchActivityPopups()
  if (!popup) return 'no popup'
  await showActivityPopupDialog(popup)
  return `shown today: ${await readDailyPopupShown(popup)}`
}

export const sections = [
  { title: 'Taobao', view: <Opener open={(tell) => authorise('tb', tell)} /> },
  { title: 'Pinduoduo', view: <Opener open={(tell) => authorise('pdd', tell)} /> },
  { title: 'Activity popup', view: <Opener open={showPopup} /> },
]
