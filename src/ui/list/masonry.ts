/** Where the items of a grid stand, by their index. */
export interface Places {
  heights: Float64Array
  tops: Float64Array
  columns: Uint8Array
  /** Of the whole grid. */
  height: number
}

/** Puts each item into the column that ends highest; of several such columns, into the first. */
export function placeInColumns(heights: Float64Array, columnCount: number): Places {
  const ends = new Float64Array(columnCount)
  const tops = new Float64Array(heights.length)
  const columns = new Uint8Array(heights.length)
  for (let index = 0; index < heights.length; index++) {
    const column = highest(ends)
    const top = ends[column] as number
    tops[index] = top
    columns[index] = column
    ends[column] = top + (heights[index] as number)
  }
  return { heights, tops, columns, height: Math.max(...ends) }
}

function highest(ends: Float64Array): number {
  let column = 0
  for (let other = 1; other < ends.length; other++) {
    if ((ends[other] as number) < (ends[column] as number)) column = other
  }
  return column
}

/** The indexes of the items that reach into a part of the grid. */
export function itemsWithin({ heights, tops }: Places, from: number, to: number): number[] {
  const found: number[] = []
  for (let index = 0; index < tops.length; index++) {
    const top = tops[index] as number
    if (top < to && top + (heights[index] as number) > from) found.push(index)
  }
  return found
}
