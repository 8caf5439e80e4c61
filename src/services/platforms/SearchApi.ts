import * as v from 'valibot'
import { apiGet, apiPost } from '#/net/http.ts'
import { field, listOf, maybe, needed, number, type Read, record, text, yuan } from '#/net/schema.ts'

/** Goods that the server recognised in a copied text. */
const parsedContent = record({
  title: text,
  originContent: text,
  img: text,
  /** 1 Taobao, 2 JD, 3 Pinduoduo, 4 Douyin, 5 Vipshop. */
  platType: number,
  /** 1: a Tmall shop. */
  shopType: number,
  goodsId: text,
  startPrice: text,
  endPrice: text,
  coupon: yuan,
  feePlatform: text,
  /** Opens Taobao goods with the user's rebate. */
  shortUrl: text,
})

/** A refusal may bring a title all the same, to search for. */
const parseReply = v.pipe(
  record({ code: number, data: maybe(parsedContent) }),
  v.check(({ code, data }) => !code || Boolean(data?.title)),
  v.transform(({ code, data }) => ({ ...data, hasOffer: !code && Boolean(data?.title) })),
)

export type ParsedContent = Partial<Read<typeof parseReply>>

/** A search that many users make. */
const hotWord = record({
  words: text,
  /** Shown where there are no words. */
  theme: text,
  /** How many users search for it. */
  hotValue: text,
  /** The address of a small picture. */
  pic: text,
})

export type HotWord = Partial<Read<typeof hotWord>>

const word = v.union([
  needed(text),
  v.pipe(
    record({ keyword: needed(text) }),
    v.transform(({ keyword }) => keyword),
  ),
])

export const searchApi = {
  /** What is searched for most on Taobao. */
  fetchTaoHotWords: () => apiGet('/tao/cms/hot-words', { data: listOf(hotWord) }),

  /** What is searched for most on all platforms together. */
  fetchKuHotWords: () => apiGet('/ku/hot/words', { data: listOf(word) }),

  /** What users search for who have begun like this. */
  fetchAssociationalWords: (keyword: string) =>
    apiGet('/ku/associational/word', { query: { keyword }, data: listOf(word) }),

  /** A short form of a link, or "" when there is none. The server reads the link percent-encoded. */
  fetchShortLink: (link: string) =>
    apiGet('/ku/shortLink', { query: { link: encodeURIComponent(link) }, data: field('short_url', text) }),

  /** Looks for goods in a copied text. */
  submitParseContent: (content: string) =>
    apiPost('/tao/parse/content', {
      body: { content },
      reply: parseReply,
      needsSuccess: false,
      timeout: 10_000,
    }),
}
