import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import { type GoodsToCollect, goodsRelationApi } from '#/services/account/GoodsRelationApi.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'

/** Adds goods to the favourites or takes them out, and returns whether they are among them now. */
export async function toggleGoodsCollect(isCollected: boolean, goods: GoodsToCollect): Promise<boolean> {
  let isCollectedNow = isCollected
  await ensureLoggedIn(async () => {
    const { goodsId, platform } = goods
    const isDone = await askServer(() =>
      isCollected
        ? goodsRelationApi.deleteProductRelation(goodsId, platform)
        : goodsRelationApi.createProductRelation(goods),
    )
    if (!isDone) return
    isCollectedNow = !isCollected
    if (isCollectedNow) showToast('收藏成功')
  })
  return isCollectedNow
}
