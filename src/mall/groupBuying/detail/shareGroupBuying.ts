import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'
import { loadThumbnail, shareCard } from '../../goods/buy/shareCard.ts'

interface SharedActivity {
  /** 0 as long as it is not known. */
  activityId: number
  title: string
  description: string
  picUrl: string
}

/** Invites friends to buy in the same activity, with a card of the operator's mini program. */
export async function shareGroupBuying({ activityId, title, description, picUrl }: SharedActivity) {
  if (activityId < 1) return showToast('活动信息不完整')
  const thumbnail = await askServer(() => loadThumbnail(picUrl))
  if (thumbnail === undefined) return
  const path = `/pages/goods/groupon?id=${activityId}`
  await shareCard({ path, title: title || '拼团商品', description, thumbnail })
}
