/** Colours of one drawing: its main colour, darker, lighter, and a contrast. */
export interface Paint {
  main: string
  dark: string
  light: string
  /**
   * Only some drawings use it, such as `bag` for its clasp and `keyboard` for a few keys;
   * elsewhere a change here shows nothing.
   */
  accent: string
}

/**
 * Gives bare SVG elements without an `<svg>` around them, so the caller has to supply the 200 by
 * 200 field. Later elements cover earlier ones, which makes the order of the parts in a drawing
 * matter.
 */
type Drawing = (paint: Paint) => string

const rect = (x: number, y: number, width: number, height: number, radius: number, fill: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`
const circle = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`
const shape = (path: string, fill: string) => `<path d="${path}" fill="${fill}"/>`
/**
 * Without `fill="none"` SVG would fill the area under an open path with black, as below the curved
 * handle of `bag`.
 */
const line = (path: string, stroke: string, width: number) =>
  `<path d="${path}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`

const white = '#fff'
/**
 * Being half transparent, it lightens whatever colour lies below, so one value serves for every
 * paint.
 */
const shine = 'rgba(255,255,255,.45)'

/** Goods as simple drawings on a field of 200 by 200, standing at a height of 160. */
export const productDrawings: Record<string, Drawing> = {
  // Pairs that follow a command without a letter go on as straight lines: `M70 48 40 66` runs from
  // the collar to the sleeve. The outline mirrors itself around x = 100, as 70 and 130 at the
  // collar show.
  shirt: (p) =>
    shape('M70 48 40 66 50 92l14-6v74h72V86l14 6 10-26-30-18c-6 12-54 12-60 0Z', p.main) +
    shape('M84 45c4 10 28 10 32 0l14 3c-6 16-54 16-60 0Z', p.dark) +
    rect(82, 98, 36, 8, 4, shine) +
    rect(88, 112, 24, 6, 3, shine),
  // The body is narrowest at a height of 82, from 84 to 116; the belt runs from 82 to 118 and
  // covers that bend.
  dress: (p) =>
    shape('M80 42h12c2 8 14 8 16 0h12l-4 40 26 74c-28 8-56 8-84 0l26-74Z', p.main) +
    rect(82, 80, 36, 9, 4, p.dark) +
    circle(84, 118, 4, shine) +
    circle(108, 108, 4, shine) +
    circle(100, 136, 4, shine) +
    circle(122, 132, 4, shine),
  // The seam ends at 80, or 81.5 with its round cap, just short of the point at 84 where the legs
  // part.
  trousers: (p) =>
    shape('M68 42h64l8 118h-30l-10-76-10 76H60Z', p.main) +
    rect(68, 42, 64, 11, 3, p.dark) +
    line('M100 54v26', p.dark, 3),
  // The sole starts at 140 while the upper part reaches down to 144, so no gap shows between them.
  // The heel comes last but stops at 140 and leaves the sole uncovered.
  sneaker: (p) =>
    shape('M38 108c14 4 26-2 34-22l20 4c10 20 30 28 62 32 10 2 12 12 10 22H40c-6-10-6-24-2-36Z', p.main) +
    rect(36, 140, 130, 15, 7, white) +
    line('M88 98l-10 10M100 106l-10 10M112 113l-9 9', white, 5) +
    shape('M38 108c10 3 18 1 24-6l2 38H38c-4-10-4-22 0-32Z', p.dark),
  // The strap comes first so that the body, which starts at 76, hides its ends at 84. The flap's
  // arcs of 16 repeat the corner radius of the body.
  bag: (p) =>
    line('M74 84c0-48 52-48 52 0', p.dark, 8) +
    rect(48, 76, 104, 82, 16, p.main) +
    shape('M48 92a16 16 0 0 1 16-16h72a16 16 0 0 1 16 16v14c-30 16-74 16-104 0Z', p.light) +
    rect(91, 104, 18, 22, 5, p.accent),
  // With a corner radius of 30 the top is flat from 82 to 118, and the handle meets it inside that
  // stretch, at 84 and 116.
  backpack: (p) =>
    line('M84 52c0-20 32-20 32 0', p.dark, 7) +
    rect(52, 50, 96, 108, 30, p.main) +
    rect(66, 100, 68, 46, 12, p.light) +
    rect(66, 112, 68, 5, 2, p.dark) +
    rect(94, 108, 12, 16, 5, p.accent),
  // Neighbouring parts overlap by 2 to avoid hairline gaps: the stick ends at 92 and the collar
  // starts at 90, the collar ends at 112 and the case starts at 110.
  lipstick: (p) =>
    shape('M86 92V58c0-8 20-20 28-18v52Z', p.main) +
    rect(82, 90, 36, 22, 3, '#e9c46a') +
    rect(76, 110, 48, 50, 5, p.dark) +
    rect(84, 118, 6, 34, 3, shine),
  cream: (p) =>
    rect(56, 62, 88, 30, 8, p.dark) +
    rect(50, 90, 100, 68, 16, p.light) +
    rect(64, 108, 72, 32, 6, white) +
    rect(74, 117, 52, 5, 2, p.main) +
    rect(82, 127, 36, 4, 2, p.main),
  serum: (p) =>
    rect(92, 30, 16, 24, 6, p.dark) +
    rect(84, 52, 32, 18, 4, '#e9c46a') +
    rect(68, 68, 64, 90, 14, p.main) +
    rect(78, 92, 44, 44, 5, white) +
    rect(86, 104, 28, 5, 2, p.main) +
    rect(90, 115, 20, 4, 2, p.main),
  // Rays keep clear of the sun: its circle reaches up to 67, the upper ray with its round cap down
  // to 60.
  sunscreen: (p) =>
    shape('M66 44h68l-8 94H74Z', p.main) +
    rect(72, 136, 56, 24, 6, p.dark) +
    circle(100, 82, 15, '#ffd166') +
    line('M100 58v-4M100 110v-4M76 82h-4M128 82h-4M83 65l-3-3M117 65l3-3', '#ffd166', 4),
  // The inner block leaves 8 free at the sides and below but 30 above, which makes the bottle look
  // partly filled.
  perfume: (p) =>
    rect(88, 36, 24, 22, 5, p.dark) +
    rect(94, 56, 12, 12, 2, '#e9c46a') +
    rect(58, 66, 84, 92, 16, p.light) +
    rect(66, 96, 68, 54, 10, p.main) +
    rect(84, 108, 32, 20, 3, white),
  // The band has to come before the cups: its ends at 116 disappear behind them, as they start at
  // 104.
  headphones: (p) =>
    line('M56 116C56 40 144 40 144 116', p.dark, 11) +
    rect(42, 104, 32, 50, 14, p.main) +
    rect(126, 104, 32, 50, 14, p.main) +
    rect(50, 112, 8, 32, 4, shine) +
    rect(134, 112, 8, 32, 4, shine),
  // The second bud is the first one mirrored around x = 100, so its arcs carry the opposite sweep
  // flag, 0 instead of 1. Changing one means changing both.
  earbuds: (p) =>
    rect(50, 84, 100, 74, 30, white) +
    rect(50, 84, 100, 30, 24, p.light) +
    circle(100, 130, 5, p.main) +
    shape('M72 34a17 17 0 0 1 17 17v40a7 7 0 0 1-14 0V66a17 17 0 0 1-3-32Z', p.main) +
    shape('M128 34a17 17 0 0 0-17 17v40a7 7 0 0 0 14 0V66a17 17 0 0 0 3-32Z', p.main),
  // The wave closes with arcs of 9, the corner radius of the screen, so that it doesn't stick out
  // at the lower corners.
  phone: (p) =>
    rect(64, 34, 72, 126, 14, '#22262e') +
    rect(69, 40, 62, 114, 9, p.main) +
    shape('M69 112c20-22 42 10 62-16v49a9 9 0 0 1-9 9H78a9 9 0 0 1-9-9Z', p.light) +
    circle(86, 66, 9, white) +
    rect(92, 44, 16, 5, 2.5, '#22262e'),
  watch: (p) =>
    rect(78, 28, 44, 134, 10, p.dark) +
    rect(62, 60, 76, 72, 22, '#22262e') +
    rect(69, 67, 62, 58, 16, p.main) +
    line('M100 82v15l11 7', white, 5),
  // Keys stand 20 apart across and 18 down, so the last one ends at 42 + 100 + 15 = 157, inside
  // the base that ends at 166. The remainder picks four accented keys: the first and sixth in the
  // top row, the fifth in the middle one and the fourth in the lowest.
  keyboard: (p) =>
    rect(34, 84, 132, 68, 12, p.dark) +
    [0, 1, 2]
      .map((row) =>
        [0, 1, 2, 3, 4, 5]
          .map((key) =>
            rect(42 + key * 20, 92 + row * 18, 15, 13, 3, (row + key) % 5 === 0 ? p.accent : white),
          )
          .join(''),
      )
      .join(''),
  speaker: (p) =>
    rect(62, 40, 76, 120, 22, p.main) +
    circle(100, 116, 26, p.dark) +
    circle(100, 116, 12, p.light) +
    circle(100, 68, 13, p.dark) +
    circle(100, 68, 5, p.light),
  // Two white dots and a fainter third one read as a charge that isn't full.
  powerbank: (p) =>
    rect(60, 42, 80, 118, 16, p.main) +
    rect(70, 52, 60, 46, 8, p.light) +
    shape('M104 56 88 80h12l-4 16 18-24h-12Z', white) +
    circle(78, 146, 3, white) +
    circle(89, 146, 3, white) +
    circle(100, 146, 3, shine),
  charger: (p) =>
    rect(66, 74, 68, 74, 16, white) +
    rect(80, 48, 8, 28, 3, '#adb5bd') +
    rect(112, 48, 8, 28, 3, '#adb5bd') +
    shape('M104 90 88 114h12l-4 18 18-26h-12Z', p.main) +
    rect(66, 138, 68, 10, 5, p.light),
  // Such a curve rises to three quarters of the height of its control points: 40 above 96 gives a
  // lid that peaks at 66, exactly where the knob ends. A change of the 40 has to move the knob
  // too.
  ricecooker: (p) =>
    rect(46, 74, 108, 84, 26, white) +
    shape('M46 96c0-40 108-40 108 0Z', p.main) +
    rect(86, 56, 28, 10, 5, p.dark) +
    rect(80, 108, 40, 28, 8, p.light) +
    circle(100, 122, 7, p.main),
  kettle: (p) =>
    line('M142 80c26 0 26 52 0 52', p.dark, 9) +
    shape('M64 66h72l10 92H54Z', p.main) +
    shape('M66 78 42 66l6-8 22 8Z', p.main) +
    rect(62, 56, 76, 13, 6, p.dark) +
    rect(92, 45, 16, 13, 6, p.dark) +
    rect(70, 84, 8, 56, 4, shine),
  // One blade is drawn three times, turned by 120 degrees around the centre of the grille at 100,
  // 80. The hub comes last and covers the point where the blades meet.
  fan: (p) =>
    rect(95, 116, 10, 34, 3, p.dark) +
    rect(70, 148, 60, 12, 6, p.dark) +
    circle(100, 80, 46, p.light) +
    [0, 120, 240]
      .map(
        (turn) =>
          `<path transform="rotate(${turn} 100 80)" d="M100 80c-18-12-14-36 4-38 14 6 10 26-4 38Z" fill="${p.main}"/>`,
      )
      .join('') +
    circle(100, 80, 8, white),
  // The light is drawn over the stem, which stays visible because the fill is only 35 percent
  // opaque.
  lamp: (p) =>
    shape('M70 46h60l18 46H52Z', '#ffd166') +
    rect(96, 92, 8, 54, 3, p.dark) +
    rect(72, 146, 56, 13, 6, p.main) +
    shape('M76 92h48l14 30H62Z', 'rgba(255,209,102,.35)'),
  // The side handles reach 4 into the body: the left one ends at 54 where the body starts at 50,
  // the right one starts at 146 where it ends at 150.
  pot: (p) =>
    rect(50, 88, 100, 62, 16, p.main) +
    rect(44, 78, 112, 14, 7, p.dark) +
    shape('M60 78c4-28 76-28 80 0Z', p.light) +
    rect(90, 46, 20, 12, 6, p.dark) +
    rect(30, 100, 24, 10, 5, p.dark) +
    rect(146, 100, 24, 10, 5, p.dark),
  mug: (p) =>
    line('M132 88c28-2 28 42 0 42', p.dark, 10) +
    rect(58, 66, 78, 92, 14, p.main) +
    rect(58, 66, 78, 12, 6, p.light) +
    shape('M97 128c-26-18-14-34 0-22 14-12 26 4 0 22Z', white),
  // The band spans the full width of the body, so it has no corner radius; rounded ends would let
  // the main colour show at the edges.
  thermos: (p) =>
    rect(80, 32, 40, 28, 8, p.dark) +
    rect(70, 58, 60, 102, 14, p.main) +
    rect(70, 96, 60, 26, 0, p.light) +
    rect(79, 66, 7, 86, 3, shine),
  // The pile is drawn from the bottom up, and each layer covers 8 of the one below: the middle
  // towel ends at 120, the lowest starts at 112.
  towel: (p) =>
    rect(46, 112, 108, 44, 14, p.main) +
    rect(52, 80, 96, 40, 14, p.light) +
    rect(60, 52, 80, 36, 14, white) +
    rect(46, 126, 108, 6, 0, p.dark) +
    rect(52, 94, 96, 5, 0, p.main),
  // The tissue comes first so that the box, from 80 down, hides its lower edge at 84.
  tissue: (p) =>
    shape('M84 84c-4-26 10-22 14-44 12 14 26 10 20 44Z', white) +
    rect(44, 80, 112, 76, 12, p.main) +
    rect(44, 100, 112, 28, 0, p.light) +
    rect(72, 108, 56, 12, 6, white) +
    rect(76, 82, 48, 7, 3, p.dark),
  detergent: (p) =>
    rect(74, 32, 28, 20, 5, p.dark) +
    shape('M62 66c0-10 8-16 18-16h34c18 0 26 16 26 34v62a14 14 0 0 1-14 14H76a14 14 0 0 1-14-14Z', p.main) +
    shape('M118 66c10 2 12 12 12 26h-12Z', p.light) +
    rect(72, 96, 50, 44, 8, white) +
    circle(97, 118, 13, p.light),
  bedding: (p) =>
    rect(36, 92, 128, 52, 12, p.main) +
    rect(44, 70, 50, 32, 12, white) +
    rect(106, 70, 50, 32, 12, white) +
    shape('M36 116c40-14 88 12 128 0v22a12 12 0 0 1-12 12H48a12 12 0 0 1-12-12Z', p.light) +
    rect(40, 148, 8, 12, 2, p.dark) +
    rect(152, 148, 8, 12, 2, p.dark),
  storage: (p) =>
    rect(44, 70, 112, 88, 10, p.light) +
    rect(38, 58, 124, 18, 8, p.main) +
    rect(82, 100, 36, 12, 6, p.dark) +
    rect(54, 124, 92, 22, 6, shine),
  // One path holds both seams, as a second `M` after `Z` starts a new closed part. Their slanted
  // ends follow the outline of the bag.
  snacks: (p) =>
    shape('M58 44h84l-4 10 6 98-4 8H60l-4-8 6-98Z', p.main) +
    shape('M58 44h84l-4 10H62ZM56 152h88l-4 8H60Z', p.dark) +
    circle(100, 104, 28, '#ffd166') +
    circle(92, 98, 4, p.dark) +
    circle(108, 100, 4, p.dark) +
    circle(100, 114, 4, p.dark),
  milk: (p) =>
    shape('M70 70 82 46h36l12 24Z', p.light) +
    rect(70, 68, 60, 92, 5, white) +
    shape('M70 116c20-18 40 14 60-6v45a5 5 0 0 1-5 5H75a5 5 0 0 1-5-5Z', p.main) +
    rect(82, 38, 36, 10, 2, p.dark) +
    rect(80, 80, 40, 9, 4, p.main),
  fruit: (p) =>
    circle(84, 118, 34, p.main) +
    circle(124, 124, 30, p.light) +
    shape('M88 84c0-20 14-28 28-28-2 18-12 28-28 28Z', '#52b788') +
    line('M86 88c-2-10-4-16-10-22', '#7f5539', 5) +
    circle(72, 106, 7, shine),
  noodles: (p) =>
    shape('M46 96h108c0 40-22 62-54 62s-54-22-54-62Z', p.main) +
    line('M60 92c8-22 16 10 24-12s16 12 24-10 16 14 28-8', '#ffd166', 7) +
    rect(42, 90, 116, 11, 5, p.dark) +
    line('M120 34 92 88M138 38l-28 50', '#7f5539', 5),
  // The cup narrows by 9 on each side over a height of 98, so at 92 its edge lies at about 68.8;
  // the sleeve starts at 69 and follows that slope.
  coffee: (p) =>
    shape('M66 62h68l-9 98H75Z', white) +
    shape('M69 92h62l-4 42H73Z', p.main) +
    rect(60, 50, 80, 15, 6, p.dark) +
    circle(100, 113, 12, p.light),
  tea: (p) =>
    rect(62, 54, 76, 106, 10, p.main) +
    rect(56, 44, 88, 18, 8, p.dark) +
    circle(100, 112, 25, white) +
    shape('M86 120c0-20 12-26 28-26 0 18-10 28-28 26Z', '#52b788'),
  // The middle column sits 6 lower and has the darker colour. Its last nut is centred at 146 and
  // reaches 156, still inside the jar, which ends at 160.
  nuts: (p) =>
    rect(58, 60, 84, 100, 16, 'rgba(255,255,255,.7)') +
    rect(54, 44, 92, 22, 8, p.main) +
    [70, 92, 114]
      .flatMap((x, column) =>
        [100, 120, 140].map((y) =>
          circle(x + 8, y + (column % 2) * 6, 10, column % 2 ? '#b08968' : '#ddb892'),
        ),
      )
      .join('') +
    rect(70, 76, 60, 16, 4, p.light),
  diaper: (p) =>
    rect(48, 50, 104, 108, 16, p.main) +
    rect(58, 78, 84, 56, 12, white) +
    circle(100, 104, 19, '#ffe0c2') +
    circle(93, 101, 3, '#5c4033') +
    circle(107, 101, 3, '#5c4033') +
    line('M94 111c4 4 8 4 12 0', '#5c4033', 3) +
    rect(84, 38, 32, 15, 7, p.dark),
  // The body is drawn over the head and starts at 122, just below the snout, which ends at 102 +
  // 19 = 121.
  toy: (p) =>
    circle(68, 68, 15, p.dark) +
    circle(132, 68, 15, p.dark) +
    circle(100, 88, 42, p.main) +
    circle(100, 102, 19, p.light) +
    circle(84, 82, 5, '#3d2c2e') +
    circle(116, 82, 5, '#3d2c2e') +
    shape('M93 96h14l-7 8Z', '#3d2c2e') +
    shape('M64 122h72c8 20 4 38-8 38H72c-12 0-16-18-8-38Z', p.main) +
    circle(100, 140, 14, p.light),
  toothbrush: (p) =>
    rect(84, 68, 32, 92, 14, p.main) +
    rect(95, 38, 10, 32, 3, '#ced4da') +
    rect(90, 26, 20, 22, 6, white) +
    rect(90, 26, 20, 9, 4, p.light) +
    circle(100, 96, 7, white) +
    rect(96, 114, 8, 26, 4, shine),
  book: (p) =>
    rect(56, 44, 88, 116, 6, p.main) +
    rect(56, 44, 14, 116, 5, p.dark) +
    rect(80, 64, 52, 28, 4, white) +
    rect(88, 73, 36, 4, 2, p.main) +
    rect(92, 81, 28, 3, 1.5, p.main) +
    circle(106, 122, 14, p.light),
  // The four pens lean by -10.5, -3.5, 3.5 and 10.5 degrees, each around its own x at a height of
  // 100, so they spread at the top and stay together in the cup. A fifth pen would fall back to
  // the dark colour.
  pens: (p) =>
    rect(62, 92, 76, 68, 10, p.main) +
    [72, 90, 108, 124]
      .map(
        (x, index) =>
          `<g transform="rotate(${(index - 1.5) * 7} ${x} 100)">${rect(x - 5, 46, 10, 50, 2, [p.accent, p.light, '#ffd166', p.dark][index] ?? p.dark)}${shape(`M${x - 5} 46h10l-5-13Z`, '#ddb892')}</g>`,
      )
      .join('') +
    rect(62, 104, 76, 10, 0, p.light),
  // Four scallops of 32 lead back from 164 to 36, the full width of the canopy. The canopy has to
  // follow the pole, whose top at 60 it hides.
  umbrella: (p) =>
    line('M100 60v86c0 16 22 16 22 0', p.dark, 6) +
    shape(
      'M36 98c4-74 124-74 128 0-10-10-22-10-32 0-10-10-22-10-32 0-10-10-22-10-32 0-10-10-22-10-32 0Z',
      p.main,
    ) +
    shape('M100 42c-20 14-30 34-32 56 10-10 22-10 32 0Z', p.light),
  // The circle's radius of 23 is half the height of the mat, so the roll ends flush. The straps
  // are 4 taller and stand out by 2 above and below.
  yogamat: (p) =>
    rect(40, 94, 116, 46, 23, p.main) +
    circle(152, 117, 23, p.dark) +
    circle(152, 117, 14, p.light) +
    circle(152, 117, 6, p.dark) +
    rect(68, 92, 10, 50, 3, p.accent) +
    rect(108, 92, 10, 50, 3, p.accent),
  pet: (p) =>
    shape('M54 78 60 40l26 22ZM146 78l-6-38-26 22Z', p.dark) +
    circle(100, 96, 48, p.main) +
    circle(82, 90, 6, '#2b2d42') +
    circle(118, 90, 6, '#2b2d42') +
    shape('M94 104h12l-6 7Z', '#ff8fa3') +
    line(
      'M100 111c-4 8-12 6-14 2M100 111c4 8 12 6 14 2M62 104l-18-3M62 112l-16 4M138 104l18-3M138 112l16 4',
      p.dark,
      3,
    ),
  // Layers overlap by 1 or 2 from the lettuce down, and the lettuce is 4 wider than the bun on
  // each side so that it peeks out.
  burger: (p) =>
    shape('M48 92c0-54 104-54 104 0Z', '#f4a261') +
    rect(44, 92, 112, 12, 6, '#70e000') +
    rect(48, 102, 104, 16, 7, '#7f4f24') +
    rect(44, 116, 112, 9, 4, p.accent) +
    shape('M48 124h104v12a18 18 0 0 1-18 18H66a18 18 0 0 1-18-18Z', '#f4a261') +
    circle(82, 68, 3, white) +
    circle(102, 60, 3, white) +
    circle(122, 70, 3, white),
  // Wheels are centred on the lower edge of the body at 146, so half of each stands out below it.
  car: (p) =>
    shape(
      'M30 130c0-14 6-20 20-23l18-29c3-5 8-8 14-8h44c8 0 13 3 17 9l15 26c13 3 18 10 18 25v16H30Z',
      p.main,
    ) +
    shape('M74 106l14-22c2-3 4-4 8-4h4v26ZM108 80h16c4 0 6 1 8 5l12 21h-36Z', p.light) +
    rect(160, 116, 16, 9, 4, p.accent) +
    [66, 138].map((x) => circle(x, 146, 16, '#2b2d42') + circle(x, 146, 7, white)).join(''),
  // Each wheel is made of two half arcs, because an arc that ends where it starts draws nothing:
  // from 34 to 86 and back. The frame ends at the wheel centres, 60 and 140.
  bicycle: (p) =>
    [60, 140].map((x) => line(`M${x - 26} 132a26 26 0 1 0 52 0a26 26 0 1 0-52 0`, p.dark, 6)).join('') +
    line('M60 132 84 90h40l16 42M84 90l20 42 20-42M60 132h44', p.main, 7) +
    line('M124 90l-5-18h16M74 82h20', p.dark, 7),
  pump: (p) =>
    line('M122 100h8c8 0 10 5 10 12v22c0 14 20 14 20 0V86l-18-18', p.dark, 6) +
    rect(54, 46, 70, 114, 10, p.main) +
    rect(65, 58, 48, 32, 5, white) +
    shape('M89 104c10 14 14 20 14 27a14 14 0 0 1-28 0c0-7 4-13 14-27Z', p.accent) +
    rect(46, 152, 86, 10, 4, p.dark),
  // Of the paint only `dark` shows here; broth and food keep their colours. The ellipse spans the
  // pot's upper edge, 40 to 160, and has to come before the pieces floating on it.
  hotpot: (p) =>
    shape('M40 94h120c0 38-24 58-60 58s-60-20-60-58Z', p.dark) +
    `<ellipse cx="100" cy="94" rx="60" ry="20" fill="#e63946"/>` +
    circle(80, 92, 8, '#ffd166') +
    circle(112, 98, 7, white) +
    circle(98, 86, 6, '#70e000') +
    circle(128, 90, 6, '#f4a261') +
    line('M76 60c-6-8 6-12 0-22M100 56c-6-8 6-12 0-22M124 60c-6-8 6-12 0-22', 'rgba(150,150,150,.5)', 5),
}
