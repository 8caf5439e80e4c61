/*
 * Replays questions the user once asked through the same recommendation code that makes replies,
 * and returns them as finished conversations. The talks are listed from the newest, so ids count
 * down from 1000 as age grows.
 */
import type { Conversation } from '../../accounts/Account.ts'
import { recommendGoods } from '../../assistant/recommend.ts'
import { day, minute } from '../../times.ts'

/** What the user has asked the assistant, by how many days ago. */
const talks: [daysAgo: number, ...questions: string[]][] = [
  [0.1, '帮我找一款适合送给妈妈的保温杯，要316不锈钢、能装一升以上、保温12小时的', '保温杯'],
  [0.6, '每日坚果'],
  [1, '跑鞋', '推荐跑鞋，预算500'],
  [2, 'AirPods'],
  [3, '四件套'],
  [5, '牛奶'],
  [6, '儿童保温杯'],
  [9, '蓝牙耳机', '更多蓝牙耳机'],
  [12, '想买洗衣液'],
  [16, '电饭煲'],
  [21, '茶叶'],
  [28, ''],
  [33, '羽绒服'],
  [40, '面膜'],
  [47, '零食'],
  [55, '纸巾'],
  [63, '行李箱'],
  [70, '口红'],
  [78, '拖鞋'],
  [85, '咖啡'],
  [96, '雨伞'],
  [110, '台灯'],
  [124, '猫粮'],
]

/** The newest first; in one of them nothing was asked. */
export function pastConversations(): Conversation[] {
  return talks.map(([daysAgo, ...questions], talk) => {
    const createTime = Date.now() - daysAgo * day
    const asked = questions.filter((question) => question !== '')
    return {
      id: 1000 - talk,
      title: asked[0]?.slice(0, 20) ?? '',
      createTime,
      messages: asked.flatMap((content, index) => {
        // Question and reply take two ids, and each talk has twenty, enough for ten questions. The
        // second question of the third talk gets 9962, its reply 9963.
        const id = 10_000 - talk * 20 + index * 2
        const time = createTime + index * minute
        // `earlier` tells how many questions came before in this talk, so a repeated wish can be
        // told from a first one.
        const reply = recommendGoods({ question: content, earlier: index })
        return [
          { id, role: 'USER', createTime: time, content },
          { id: id + 1, role: 'ASSISTANT', createTime: time, ...reply },
        ]
      }),
    }
  })
}
