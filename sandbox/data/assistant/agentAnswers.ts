/*
 * Answers a chat message by its content type: pictures get a fixed line, goods and orders are
 * looked up by the id they carry, and anything else is matched as text. Content travels as JSON
 * text in both directions, so it is parsed on the way in and serialised on the way out.
 */
import type { Account } from '../../accounts/Account.ts'
import type { ChatMessage } from '../../accounts/chat.ts'
import { findMallOrder } from '../../accounts/mall/orders.ts'
import { findSpus, spuOf } from '../mall/spus.ts'

type Answer = Pick<ChatMessage, 'contentType' | 'content'>

const say = (text: string): Answer => ({ contentType: 1, content: JSON.stringify({ text }) })

/**
 * The first match wins, so order matters: a greeting that also asks for a refund gets the refund
 * answer, because greetings stand last.
 */
const answers: [asked: RegExp, text: string][] = [
  [/退款|退货|售后|换货/, '可以的～请在订单详情里点「申请售后」，审核通过后 1-3 天退回原支付方式。'],
  [/物流|快递|发货|包裹/, '您点右下角「+」把订单发给我，我马上帮您查[可爱]'],
  [/券|优惠|便宜/, '首页「领券中心」每天 10:00 更新，先领券再下单更划算哦[爱心]'],
  [/谢/, '不客气，祝您购物愉快[爱你]'],
  [/你好|您好|在吗/, '您好，我是客服小满，很高兴为您服务～请问有什么可以帮您？'],
]

/**
 * By the status of the order; each status an order can have needs a line here, as the text goes
 * straight into the answer.
 */
const orderStatuses: Record<number, string> = {
  0: '还没有付款，24 小时内付款都有效。',
  10: '已经付款，仓库正在打包，今天就会发出。',
  20: '正在路上，一般 2-3 天送到。',
  30: '已经签收了，有什么问题吗？',
  40: '已经取消，付过的款会原路退回。',
}

/** What the agent says to a message; one who is asked for goods shows some. */
export function agentAnswers({ contentType, content }: Answer, account: Account): Answer[] {
  const message = JSON.parse(content)
  if (contentType === 2) return [say('图片收到了，我看一下，请稍等～')]
  if (contentType === 10) {
    const spu = spuOf(Number(message.spuId))
    if (!spu) return [say('这件商品已经下架了[难过]')]
    return [
      say(
        spu.stock > 0
          ? `「${spu.name}」有现货，今天下单明天发出～`
          : `「${spu.name}」暂时缺货，预计下周到货。`,
      ),
    ]
  }
  if (contentType === 11) {
    const order = findMallOrder(account, Number(message.orderId))
    return [say(order ? `帮您查到了：订单 ${order.no} ${orderStatuses[order.status]}` : '没有查到这个订单。')]
  }
  // Asked before the table, or a wish for something cheap and recommended would get the answer
  // about coupons.
  if (/推荐/.test(message.text)) return [say('这件最近很受欢迎，您看看喜不喜欢：'), recommended()]
  const found = answers.find(([asked]) => asked.test(message.text))
  return [say(found?.[1] ?? '好的，已经帮您记录下来了，稍后给您答复。')]
}

function recommended(): Answer {
  // The ninth of the unfiltered goods.
  const spu = spuOf(findSpus({})[8]?.id ?? 0)
  const goods = {
    spuId: spu?.id,
    title: spu?.name,
    picUrl: spu?.picUrl,
    price: ((spu?.price ?? 0) / 100).toFixed(2),
  }
  return { contentType: 10, content: JSON.stringify(goods) }
}
