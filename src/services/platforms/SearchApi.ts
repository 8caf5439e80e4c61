import { apiGet, apiPost, type Reply } from '#/net/http.ts'
import { authorise } from '#/services/authorise.ts'

/** Goods that the server recognised in a copied text. */
export interface ParsedContent {
  title?: string
  originContent?: string
  img?: string
  /** 1 Taobao, 2 JD, 3 Pinduoduo, 4 Douyin, 5 Vipshop. */
  platType?: number
  goodsId?: string
  startPrice?: number
  endPrice?: number
  coupon?: number
}

/** A search that many users make. */
export interface HotWord {
  words?: string
  /** Shown where there are no words. */
  theme?: string
  /** The address of a small picture. */
  pic?: string
}

export const searchApi = {
  /** What is searched for most on Taobao. */
  async fetchTaoHotWords(): Promise<HotWord[] | null> {
    return (await apiGet<HotWord[]>('/tao/cms/hot-words'))?.data ?? null
  },

  /** What is searched for most on all platforms together. */
  async fetchKuHotWords() {
    return (await apiGet<(string | { keyword: string })[]>('/ku/hot/words'))?.data ?? []
  },

  /** A short form of a link, or "" when there is none. The server reads the link percent-encoded. */
  async fetchShortLink(link: string): Promise<string> {
    await authorise()
    const query = { link: encodeURIComponent(link) }
    return (await apiGet<{ short_url?: string }>('/ku/shortLink', query))?.data?.short_url ?? ''
  },

  /** Looks for goods in a copied text. Code 0: some were found. */
  async submitParseContent(content: string): Promise<Reply<ParsedContent> | null> {
    await authorise()
    return apiPost('/tao/parse/content', { content }, undefined, { timeout: 10_000 })
  },
}
