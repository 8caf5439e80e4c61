import { checkAppUpdate } from '#/actions/update/checkAppUpdate.tsx'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'

/** Offers a newer version, which the user may put off here in any case. */
export async function checkUpdateOnDemand() {
  const isNewer = await askServer(() => checkAppUpdate({ onDemand: true }))
  if (isNewer === false) showToast('已是最新版本')
}
