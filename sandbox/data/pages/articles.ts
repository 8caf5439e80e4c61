/*
 * Holds the articles of the operator as HTML, each with the goods it speaks of. A mark such as
 * `{{product:0}}` in the content stands for a place in `productList`, counted from 0, so text and
 * list must be changed together. In the third article the mall comes first and six platforms
 * follow, which puts the second-hand goods at 6; a platform without a match would move the later
 * ones up. The goods are looked up once, on import. The notices of the home page link to articles
 * 2 and 3 by id.
 */
import { banner } from '../../pictures/addresses.ts'
import { findGoods } from '../platforms/goods.ts'

/** A paragraph as editors of rich text leave it: every copy and paste adds a span. */
const pasted = (text: string) =>
  `<p style="text-align: justify; text-indent: 2em; line-height: 1.75; color: rgb(51, 51, 51);"><span style="font-family: 微软雅黑; font-size: 14px; background-color: #ffffff;"><span style="color: #333;">${text}</span></span></p>`

/**
 * Made before the list because the first article puts the address straight into its HTML.
 */
const picture = banner('750x360', '年货怎么买', '三分钟看懂产区与日期', 'nuts,fruit', 8)

/**
 * One query for the mall and the other platforms, so that the third article compares the same kind
 * of goods everywhere.
 */
const cups = { keyword: '保温杯' }

/** What the operator writes about goods. */
export const articles = [
  {
    id: 1,
    title: '年货怎么买不踩坑',
    content: [
      '<h3>年货怎么买不踩坑</h3>',
      pasted(
        '坚果看<b>生产日期</b>，车厘子看<b>果径</b>，茶礼看<b>产区</b>。先领券再下单，回到订单中心还能拆红包。',
      ),
      `<p><img src="${picture}" width="750" height="360" style="width: 750px; height: 360px; display: block;" alt=""></p>`,
      '{{product:0}}',
      '<table border="1" cellspacing="0" style="width: 750px; border-collapse: collapse;"><tbody><tr style="background: #f7f7f7;"><td width="250">车厘子等级</td><td width="250">果径</td><td width="250">适合</td></tr><tr><td>J</td><td>26-28 毫米</td><td>自己吃</td></tr><tr><td>JJ</td><td>28-30 毫米</td><td>招待客人</td></tr><tr><td>JJJ</td><td>30 毫米以上</td><td>送长辈</td></tr></tbody></table>',
      '<p><br></p>',
      pasted('送长辈的，我们更推荐下面几样：轻、实用、用得上。&nbsp;&nbsp;'),
      '<section style="width: 686px; margin: 0 auto; padding: 20px; border: 1px solid #000; color: #000;">小提示：<strong style="color: rgb(192, 0, 0);">生鲜不支持七天无理由退货</strong>，签收后 24 小时内拍照联系客服。</section>',
    ].join(''),
    productList: [
      ...findGoods('tb', { category: '食品', order: 'sales' }).slice(0, 1),
      ...findGoods('tb', { category: '居家' }).slice(3, 5),
    ],
  },
  {
    id: 2,
    title: '返利什么时候到账',
    content:
      pasted(
        '确认收货后，平台会在次月结算佣金；<span style="color: #000000;">退货、换货的订单不参与返利</span>。',
      ) +
      '<ol><li>下单后十分钟内，订单出现在“订单中心”；</li><li>收货七天后，红包可以拆开；</li><li>每月 21 日，上月的收益可以提现。</li></ol>',
    productList: [],
  },
  {
    id: 3,
    title: '保温杯怎么挑',
    content: [
      pasted('内胆选 <b>316 不锈钢</b>，容量看去处：通勤 350 毫升，开车 500 毫升。先看自营现货：'),
      '{{product:0}}',
      pasted('不赶时间的，比一比各家券后价。二手的要问清<b>有没有磕碰</b>：'),
      '{{product:6}}{{product:9}}',
    ].join(''),
    productList: [
      ...findGoods('mall', cups)
        .slice(0, 1)
        .map(({ id, ...goods }) => ({ ...goods, goodsId: id })),
      ...(['tb', 'jd', 'pdd', 'dy', 'vip', 'idleFish'] as const).flatMap((platform) =>
        findGoods(platform, cups).slice(0, 1),
      ),
    ],
  },
]
