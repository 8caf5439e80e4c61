/*
 * Turns short scripts of former talks into chat messages that count as read. The scripts run from
 * the oldest talk to the newest and their lines in spoken order, so ids and times both rise
 * through the result without sorting. Times are reckoned back from the moment of the call.
 */
import type { ChatMessage } from '../../accounts/chat.ts'
import { avatar } from '../../pictures/addresses.ts'
import { day } from '../../times.ts'

export const agentAvatar = avatar(7)

/** What the user and the service have said before, by how many days ago; the agent's lines begin with ">". */
const talks: [daysAgo: number, lines: string[]][] = [
  [
    40,
    [
      '你好，请问茶叶礼盒可以开发票吗',
      '>您好，可以的[可爱] 下单后在订单详情里申请，电子发票 24 小时内发到您的邮箱。',
      '好的',
      '谢谢',
    ],
  ],
  [
    33,
    [
      '包裹显示已签收，但是我没有收到',
      '>非常抱歉给您带来不便！这就帮您联系快递核实，请稍等。',
      '>快递员说放在 3 号楼的丰巢柜了，取件码已重新发到您手机上。',
      '找到了[点赞]',
      '>太好了，祝您生活愉快～',
    ],
  ],
  [
    21,
    [
      '优惠券为什么用不了',
      '>请问是哪一张优惠券呢？方便的话截个图给我们看看。',
      '满 199 减 30 的那张',
      '>这张券只限食品类目使用，您购物车里的四件套属于家纺，所以没有显示。',
      '原来如此',
      '能不能换一张',
      '>很抱歉，优惠券不能更换。不过本周五 20:00 首页会发放全场通用券，您可以留意一下[爱心]',
      '好的 我等周五',
    ],
  ],
  [
    9,
    [
      '衣服尺码偏小，想换大一码',
      '>可以的，七天内都能换。请在订单里点「申请售后」，选择换货并备注尺码。',
      '运费谁出呢',
      '>尺码问题首次换货由我们承担运费，您先垫付，收到后退到余额。',
      '明白了',
      '>收到您寄回的衣服后，我们当天发出新的。',
      '好',
    ],
  ],
  [
    1,
    [
      '在吗',
      '>在的，请讲～',
      '会员积分什么时候到账',
      '>确认收货后立即到账，您可以在「积分明细」里查看明细。',
      '看到了，谢谢！',
      '>不客气，有问题随时找我们。\n在线时间：每天 9:00-22:00',
    ],
  ],
]

export function pastChat(): ChatMessage[] {
  // Each talk has twenty ids to itself, so it may have at most twenty lines: the third talk starts
  // at 1040. Lines follow one another by 50 seconds.
  return talks.flatMap(([daysAgo, lines], talk) =>
    lines.map((line, index) => {
      // If nothing was removed, the user is speaking. The mark is looked for anywhere in the line,
      // so a user's line must not contain ">".
      const text = line.replace('>', '')
      return {
        id: 1000 + talk * 20 + index,
        createTime: Date.now() - daysAgo * day + index * 50_000,
        senderType: line === text ? 1 : 2,
        readStatus: true,
        contentType: 1,
        content: JSON.stringify({ text }),
        senderAvatar: line === text ? '' : agentAvatar,
      }
    }),
  )
}
