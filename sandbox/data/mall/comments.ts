/*
 * Gathers the comments on an article from two sources: those that sandbox accounts have written,
 * and made-up ones computed from the article's id. Written ones come first whatever their time,
 * and each group is sorted by itself, the newest first.
 */
import { allAccounts } from '../../accounts/accounts.ts'
import { avatar } from '../../pictures/addresses.ts'
import { hour } from '../../times.ts'
import { scatter } from '../platforms/goods.ts'
import type { Spu } from './spus.ts'

const texts: [score: number, content: string][] = [
  [5, '包装很用心，第二天就到了，和图片一样。'],
  [5, '回购第三次了，家里人都说好。'],
  [4, '整体不错，就是颜色比图片深一点点。'],
  [
    5,
    '等了很久终于等到活动，一口气买了三件。做工扎实，细节到位，客服也很耐心，问什么都会回。用了两周才来评价，没有异味，清洗也方便，送人自用都合适，推荐给还在犹豫的朋友。',
  ],
  [3, '中规中矩，对得起这个价格。'],
  [1, '发错了规格，换货等了一周。'],
  [5, ''],
  [2, '快递盒压坏了，东西没事。'],
]

/** What the users of the sandbox say, the newest first. */
function writtenComments(spu: Spu) {
  // An anonymous comment loses name and picture here, and the flag itself is not passed on.
  const written = allAccounts().flatMap(({ nickname, avatar, mall }) =>
    mall.comments
      .filter(({ spuId }) => spuId === spu.id)
      .map(({ anonymous, descriptionScores, skuId, ...comment }) => ({
        ...comment,
        userNickname: anonymous ? '匿名用户' : nickname,
        userAvatar: anonymous ? null : avatar,
        scores: descriptionScores,
        skuProperties: spu.skus.find(({ id }) => id === skuId)?.properties,
      })),
  )
  return written.sort((one, other) => other.createTime - one.createTime)
}

export const commentsOf = (spu: Spu) => [...writtenComments(spu), ...madeUpComments(spu)]

/** What buyers say: up to sixty comments, of some goods none. */
function madeUpComments(spu: Spu) {
  const pictures = (spu.sliderPicUrls ?? []) as string[]
  // Goods whose id is divisible by 7 get none. At most 59 keeps the ids below unique, as each
  // article has a hundred.
  return Array.from({ length: spu.id % 7 ? scatter(spu.id) % 60 : 0 }, (_, index) => {
    const luck = scatter(spu.id + index * 7)
    // Steps of three through eight texts meet every text once in eight comments.
    const [scores, content] = texts[(spu.id + index * 3) % texts.length] ?? [5, '']
    const createTime = Date.now() - (index * 31 + 5) * hour
    // Tested while the score is still a number; about half are sent as strings below. The newest
    // comment is five hours old, so a reply two hours later is never in the future.
    const hasReply = scores < 3
    return {
      id: spu.id * 100 + index,
      userNickname: ['阿木', '匿名用户', '小***家', 'Lily', ''][luck % 5],
      userAvatar: luck % 3 ? avatar(luck % 40) : null,
      content,
      scores: luck % 2 ? scores : String(scores),
      createTime,
      skuProperties: spu.skus[luck % spu.skus.length]?.properties,
      picUrls: luck % 4 ? null : [...pictures, ...pictures, ...pictures].slice(0, 1 + (luck % 9)),
      replyContent: hasReply ? '非常抱歉给您带来不便，已经为您安排补发，请留意短信。' : null,
      replyTime: hasReply ? createTime + 7_200_000 : null,
    }
  })
}
