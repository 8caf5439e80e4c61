interface PlacedGoods {
  /** The article with an empty `product-card` element where goods stand in the text. */
  html: string
  /** Places in the list of the goods that the text has not used. */
  rest: number[]
}

/** Reads the placeholders of an article, such as `{{product:0}}`; one for goods that there are not vanishes. */
export function placeArticleGoods(content: string, goodsCount: number): PlacedGoods {
  const places = Array.from({ length: goodsCount }, (_, place) => place)
  const used = new Set<number>()
  const html = content.replace(/\{\{product:([^{}]*)\}\}/g, (_, given: string) => {
    const place = Number.parseInt(given, 10)
    if (!places.includes(place)) return ''
    used.add(place)
    return `<product-card data-index="${place}"></product-card>`
  })
  return { html, rest: places.filter((place) => !used.has(place)) }
}
