/*
 * Defines two pages of offers through `offerPage`, each with its own service. Their `load`
 * functions translate the different field names of the services into the one shape that the cards
 * know.
 */
import { takeawayService } from '#/services/activities/TakeawayService.ts'
import { meituanApi } from '#/services/platforms/MeituanApi.ts'
import { offerPage } from './offerPage.tsx'

/** Eating out, shops, hotels and tickets. */
export const MtActivityPage = offerPage({
  title: '美团优惠',
  banner: { title: '吃喝玩乐', text: '外卖 | 到店 | 酒店 | 门票统统省', colours: '#FFC300, #FFA500' },
  claim: { label: '立即领取', linkType: 9 },
  // Ids become strings, as the cards and links expect. `||` also replaces an empty title, so a
  // card is never without a name.
  async load() {
    const offers = await meituanApi.fetchMtEnabledList()
    return offers.map(({ materialId, outerTitle, listPic }) => ({
      id: String(materialId),
      title: outerTitle || '美团优惠',
      picture: listPic,
    }))
  },
  // Of the codes that come back, only the web address is shared.
  fetchAddress: async (id) => (await meituanApi.fetchMtActivityCode(id)).web,
})

/** Rides. */
export const DidiActivityPage = offerPage({
  title: '打车优惠',
  banner: { title: '优惠出行', text: '打车 | 单车 | 车主服务单单优惠', colours: '#FF8C00, #FF6A00' },
  claim: { label: '领券打车', linkType: 14 },
  // Here the id is `activityId` and the picture `outImageLink`; the rest goes as above.
  async load() {
    const offers = await takeawayService.fetchDidiEnabledList()
    return offers.map(({ activityId, outerTitle, outImageLink }) => ({
      id: String(activityId),
      title: outerTitle || '滴滴打车',
      picture: outImageLink,
    }))
  },
  fetchAddress: async (id) => (await takeawayService.fetchDidiWord(id, 'h5')).link,
})
