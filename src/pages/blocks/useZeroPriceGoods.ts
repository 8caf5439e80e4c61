import { taobaoApi } from '#/services/platforms/TaobaoApi.ts'
import { useComponentData } from '../useComponentData.ts'

const most = 5

/** The first goods that gift money pays for, without those for which the user has some already. */
export function useZeroPriceGoods() {
  return useComponentData(async () => {
    const { items } = await taobaoApi.fetchTljGoodsList(1)
    return items.filter(({ tljSend }) => !tljSend).slice(0, most)
  })
}
