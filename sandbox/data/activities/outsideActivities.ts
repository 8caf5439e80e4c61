/*
 * Keeps fixed lists of offers under the request path each belongs to, with their pictures
 * addressed once, when the module loads. Every path has its own field names: the id is
 * `activity_id`, `activityId` or `materialId`, and the picture's field differs as well, so entries
 * can't be moved between lists unchanged. Some ids, such as mt-1 and tb-1, recur in several lists,
 * and one list holds nothing but ids.
 */
import { banner } from '../../pictures/addresses.ts'

/**
 * Fixes the size at 690x260, so that all pictures in these lists share one shape; the rest goes to
 * `banner` as it is.
 */
const picture = (title: string, text: string, kinds: string, tone: number) =>
  banner('690x260', title, text, kinds, tone)

/** What outside platforms offer at the moment, by the path of the list. One of them is over. */
export const outsideActivities = {
  '/ku/waimai/list': [
    { activity_id: 'mt-1', type: 1, activity_image: picture('外卖红包', '美团外卖 天天可领', 'burger', 1) },
    { activity_id: 'tb-1', type: 2, activity_image: picture('淘宝闪购', '最高减 18 元', 'noodles', 0) },
    { activity_id: 'mt-2', type: 1, activity_image: picture('下午茶', '第二份半价', 'coffee', 0) },
    { activity_id: 'tb-2', type: 2, activity_image: picture('夜宵时间', '满 40 减 15', 'hotpot', 7) },
  ],
  '/ku/ele/list': [{ activity_id: 'tb-1' }, { activity_id: 'tb-2' }],
  '/mt/activity/list': [
    { activityId: 'mt-1', img: picture('外卖红包', '每天都能领', 'burger', 1) },
    { activityId: 'mt-2', img: picture('下午茶', '第二份半价', 'coffee', 0) },
    { activityId: 'mt-4', img: picture('水果生鲜', '三十分钟送到家', 'fruit', 2) },
  ],
  '/app/mt/enabled-list': [
    { materialId: 'mt-3', outerTitle: '美团外卖', listPic: picture('外卖神券', '满 30 减 12', 'burger', 1) },
    { materialId: 'mt-5', outerTitle: '到店美食', listPic: picture('到店美食', '双人餐五折起', 'hotpot', 0) },
    {
      materialId: 'mt-6',
      outerTitle: '酒店特惠',
      listPic: picture('周末酒店', '连住立减 80 元', 'bedding', 4),
    },
    { materialId: 'over', outerTitle: '景点门票', listPic: picture('景点门票', '已抢光', 'backpack', 5) },
  ],
  '/app/didi/enabled-list': [
    {
      activityId: 101,
      outerTitle: '滴滴快车',
      outImageLink: picture('打车立减', '新客最高减 15 元', 'car', 1),
    },
    {
      activityId: 102,
      outerTitle: '青桔骑行',
      outImageLink: picture('骑行月卡', '首月 9.9 元', 'bicycle', 2),
    },
    {
      activityId: 103,
      outerTitle: '滴滴加油',
      outImageLink: picture('车主加油', '每升最高省 1 元', 'pump', 4),
    },
  ],
}
