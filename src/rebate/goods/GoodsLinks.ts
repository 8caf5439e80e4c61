import { type ConvertedLink, makeGoodsLinks } from '#/actions/platforms/convertGoodsLinkByPlatform.ts'
import type { GoodsItem } from '#/actions/platforms/goodsIds.ts'

/** The links of one page's goods. They carry the rebate of the user for whom they were made. */
export class GoodsLinks {
  readonly #areKept: boolean
  #made: ConvertedLink = {}

  constructor({ areKept }: { areKept: boolean }) {
    this.#areKept = areKept
  }

  forget() {
    this.#made = {}
  }

  /**
   * Returns earlier links when the platform makes none this time, and none when there were never any. Some goods can't
   * be shared without the short link: one that is "" may come next time.
   */
  async make(goods: GoodsItem, areShared = false): Promise<ConvertedLink> {
    const isIncomplete = areShared && this.#made.shortUrl === ''
    if (this.#areKept && hasLink(this.#made) && !isIncomplete) return this.#made
    const asked = makeGoodsLinks(goods)
    const links = await (isIncomplete ? asked.catch(() => this.#made) : asked)
    if (hasLink(links)) this.#made = links
    // Some goods have only a share word.
    else if (links.klUrl) this.#made = { ...this.#made, klUrl: links.klUrl }
    return this.#made
  }
}

export function hasLink({ link, shortUrl, deepUrl }: ConvertedLink): boolean {
  return Boolean(link || shortUrl || deepUrl)
}
