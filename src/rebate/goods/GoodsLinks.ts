import { type ConvertedLink, makeGoodsLinks } from '#/actions/platforms/convertGoodsLinkByPlatform.ts'
import type { GoodsItem } from '#/actions/platforms/goodsIds.ts'

/** The links of one page's goods. They carry the rebate of the user for whom they were made. */
export class GoodsLinks {
  private readonly areKept: boolean
  private made: ConvertedLink = {}

  constructor({ areKept }: { areKept: boolean }) {
    this.areKept = areKept
  }

  forget() {
    this.made = {}
  }

  /** None when the platform has none; where earlier ones are there, those still lead to the goods. */
  async make(goods: GoodsItem): Promise<ConvertedLink> {
    if (this.areKept && leadsSomewhere(this.made)) return this.made
    const links = await makeGoodsLinks(goods)
    if (leadsSomewhere(links)) this.made = links
    // Some goods have only a share word.
    else if (links.klUrl) this.made = { ...this.made, klUrl: links.klUrl }
    return this.made
  }
}

export function leadsSomewhere({ link, shortUrl, deepUrl }: ConvertedLink): boolean {
  return Boolean(link || shortUrl || deepUrl)
}
