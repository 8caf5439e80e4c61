import { type Colour, drawPng } from './png.ts'

/** Drawn twice as large as it shows. */
const scale = 2
const [width, height, pieceWidth] = [310, 155, 47]

/** A landscape with a gap, and the piece that fits into it, as tall as the picture. */
export function drawPuzzle(gap: { x: number; y: number }) {
  const scene = landscape()
  const background = drawPng(width * scale, height * scale, (left, top) => {
    const [x, y] = [left / scale, top / scale]
    const depth = depthInPiece(x - gap.x, y - gap.y)
    const colour = scene(x, y)
    if (depth < 0) return colour
    return mix(colour, depth < 1.2 ? [255, 255, 255, 255] : [20, 24, 40, 255], 0.55)
  })
  const piece = drawPng(pieceWidth * scale, height * scale, (left, top) => {
    const [x, y] = [left / scale, top / scale]
    const depth = depthInPiece(x, y - gap.y)
    if (depth < 0) return [0, 0, 0, 0]
    return depth < 1.2 ? [255, 255, 255, 255] : scene(gap.x + x, y)
  })
  return { background, piece }
}

/** How far a point lies inside the piece: a square with a knob above and at the right, and a dent at the left. */
function depthInPiece(x: number, y: number): number {
  const square = Math.min(x, 38 - x, y - 9, 47 - y)
  const knob = (centreX: number, centreY: number) => 8.5 - Math.hypot(x - centreX, y - centreY)
  return Math.min(Math.max(square, knob(19, 8.5), knob(38.5, 28)), -knob(0, 28))
}

function mix(one: Colour, other: Colour, share: number): Colour {
  return one.map((value, index) => Math.round(value * (1 - share) + (other[index] ?? 0) * share)) as Colour
}

/** Hills under a sky, different each time. */
function landscape() {
  const [phase, sunX] = [Math.random() * 9, 40 + Math.random() * 230]
  const colours: Colour[] = [
    [126, 170, 150, 255],
    [86, 138, 122, 255],
    [52, 98, 96, 255],
  ]
  return (x: number, y: number): Colour => {
    const near = colours.findLastIndex((_, hill) => {
      const ridge =
        74 +
        hill * 24 +
        13 * Math.sin(x / (34 - hill * 7) + phase * (hill + 1)) +
        5 * Math.sin(x / 11 + phase)
      return y > ridge
    })
    if (near >= 0) return mix(colours[near] as Colour, [255, 236, 200, 255], Math.max(0, 0.25 - y / 900))
    if (Math.hypot(x - sunX, y - 38) < 17) return [255, 246, 214, 255]
    return mix([250, 168, 120, 255], [255, 222, 178, 255], y / 120)
  }
}
