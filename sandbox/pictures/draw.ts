/*
 * Draws the demo pictures as SVG text. A tone, which is an index into the hues or just past them
 * into the greys, is turned into four matching colours, and these are handed to the drawing of a
 * kind of goods. The functions for the various formats then place such drawings, scaled from a
 * field of 200 by 200, among gradients, shapes and text. What comes later in the markup covers
 * what comes earlier, so the order of the elements matters.
 */
import { type Paint, productDrawings } from './products.ts'

const hues = [14, 36, 100, 160, 192, 214, 256, 326, 350]

/** Black and white, after the tones with a hue. */
const greys = [24, 90]

function paint(tone: number): Paint {
  // Tones 9 and 10 reach the greys 24 and 90. Smaller tones give a negative index and larger ones
  // run past the end, so both go on to the hues, where 11 wraps round to index 2.
  const lightness = greys[tone - hues.length]
  if (lightness) {
    const grey = (change: number) => `hsl(220 8% ${lightness + change}%)`
    return { main: grey(0), dark: grey(-12), light: grey(8), accent: `hsl(36 60% 58%)` }
  }
  const hue = hues[tone % hues.length] ?? 14
  // Greens shout at the strength that suits the other colours.
  const strength = hue > 80 && hue < 180 ? 0.62 : 1
  // The accent lies 160 degrees further round the colour circle: hue 214 gives 374, which wraps to
  // 14.
  return {
    main: `hsl(${hue} ${66 * strength}% 58%)`,
    dark: `hsl(${hue} ${50 * strength}% 38%)`,
    light: `hsl(${hue} ${80 * strength}% 80%)`,
    accent: `hsl(${(hue + 160) % 360} 60% 58%)`,
  }
}

function background(id: string, tone: number) {
  // Three places on from the hue of the goods, so that they stand out: at tone 0 goods of hue 14
  // lie on 160. The grey tones get a coloured background too, since the index wraps.
  const hue = hues[(tone + 3) % hues.length]
  return `<linearGradient id="${id}" x2="0" y2="1"><stop stop-color="hsl(${hue} 50% 97%)"/><stop offset="1" stop-color="hsl(${hue} 42% 88%)"/></linearGradient>`
}

/** A picture of goods: one of the drawings, on a pale background. */
export function goodsPicture(kind: string, tone: number): string | undefined {
  const drawing = productDrawings[kind]
  // An unknown kind gives undefined here, so that the caller can tell; the other pictures just
  // leave the goods out.
  if (!drawing) return undefined
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200" width="400" height="400"><defs>${background('g', tone)}</defs><rect width="200" height="200" fill="url(#g)"/><ellipse cx="100" cy="161" rx="64" ry="7" fill="rgba(0,0,0,.09)"/>${drawing(paint(tone))}</svg>`
}

interface Banner {
  width: number
  height: number
  title: string
  text: string
  kinds: string[]
  tone: number
}

/** A banner: two lines of text on the left, goods on the right. */
export function bannerPicture({ width, height, title, text, kinds, tone }: Banner): string {
  const hue = hues[tone % hues.length] ?? 14
  const size = Math.min(height * 0.8, width * 0.3)
  const goods = kinds
    .map((kind, index) => {
      // Goods are 0.6 of their size apart and so overlap, and the last ends 0.02 of it before the
      // right edge. At 700 by 300 the size is 210, and two goods start at 359.8 and 485.8.
      const x = width - size * (0.6 * (kinds.length - index) + 0.42)
      const scale = size / 200
      // Tones start two past that of the banner and go up by two, so neighbours differ from it and
      // from each other. At tone 7 the first of them is 9, the dark grey.
      return `<g transform="translate(${x} ${height - size * 0.94 + (index % 2) * 6}) scale(${scale})">${productDrawings[kind]?.(paint(tone + 2 + index * 2)) ?? ''}</g>`
    })
    .join('')
  // The longer line fills half of the width.
  const big = Math.min(height * 0.2, (width * 0.5) / Math.max(title.length, text.length * 0.56))
  // The second line has 0.56 of the size of the first, the same factor that big reckons with. At a
  // width of 700, 10 and 20 characters give 350 / 11.2 = 31.25, and the second line then takes 20
  // * 17.5 = 350.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}" font-family="PingFang SC,Noto Sans CJK SC,sans-serif"><defs><linearGradient id="g"><stop stop-color="hsl(${hue} 88% 56%)"/><stop offset="1" stop-color="hsl(${(hue + 24) % 360} 92% 70%)"/></linearGradient></defs><rect width="${width}" height="${height}" fill="url(#g)"/><circle cx="${width * 0.82}" cy="${height * 0.2}" r="${height * 0.7}" fill="rgba(255,255,255,.14)"/><circle cx="${width * 0.58}" cy="${height * 1.1}" r="${height * 0.5}" fill="rgba(255,255,255,.1)"/>${goods}<text x="${width * 0.055}" y="${height * 0.46}" font-size="${big}" font-weight="700" fill="#fff">${title}</text><text x="${width * 0.057}" y="${height * 0.68}" font-size="${big * 0.56}" fill="rgba(255,255,255,.92)">${text}</text></svg>`
}

/** A tall card for a popup: two lines of text above goods, and nothing below. */
export function popupPicture({ title, text, kinds, tone }: Omit<Banner, 'width' | 'height'>): string {
  const hue = hues[tone % hues.length] ?? 14
  const goods = kinds
    .map((kind, index) => {
      const drawing = productDrawings[kind]?.(paint(tone + 2 + index * 2)) ?? ''
      // At this scale goods are 180 wide, so two span 28 to 326, about the width of the card. A
      // third would reach 444, beyond the picture.
      return `<g transform="translate(${28 + index * 118} ${212 + index * 12}) scale(.9)">${drawing}</g>`
    })
    .join('')
  // The button comes after the goods, as the second of them reaches down to 404 and the button
  // begins at 400. Nothing is painted outside the card, which ends at 470, so the rest stays
  // transparent.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 350 700" width="700" height="1400" font-family="PingFang SC,Noto Sans CJK SC,sans-serif" text-anchor="middle"><defs><linearGradient id="g" x2="0" y2="1"><stop stop-color="hsl(${hue} 88% 56%)"/><stop offset="1" stop-color="hsl(${(hue + 24) % 360} 92% 70%)"/></linearGradient></defs><rect x="25" y="70" width="300" height="400" rx="24" fill="url(#g)"/><circle cx="270" cy="150" r="55" fill="rgba(255,255,255,.14)"/><text x="175" y="150" font-size="36" font-weight="700" fill="#fff">${title}</text><text x="175" y="188" font-size="17" fill="rgba(255,255,255,.92)">${text}</text>${goods}<rect x="85" y="400" width="180" height="44" rx="22" fill="#fff"/><text x="175" y="428" font-size="17" font-weight="600" fill="hsl(${hue} 80% 46%)">去看看</text></svg>`
}

/** A poster of 674 by 1200: two lines of text, goods, and a clear field for a QR code and a line under it. */
export function posterPicture({ title, text, kinds, tone }: Omit<Banner, 'width' | 'height'>): string {
  const hue = hues[tone % hues.length] ?? 14
  const goods = kinds
    .map((kind, index) => {
      const drawing = productDrawings[kind]?.(paint(tone + 2 + index * 2)) ?? ''
      // Goods are 380 wide here: two span 10 to 674, the full width, and the lower one ends at
      // 744, above the white field at 780.
      return `<g transform="translate(${10 + index * 284} ${330 + index * 34}) scale(1.9)">${drawing}</g>`
    })
    .join('')
  // The white field runs to 1240, past the foot of the poster, so that its lower rounded corners
  // are cut off.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 674 1200" width="674" height="1200" font-family="PingFang SC,Noto Sans CJK SC,sans-serif" text-anchor="middle"><defs><linearGradient id="g" x2="0" y2="1"><stop stop-color="hsl(${hue} 88% 56%)"/><stop offset="1" stop-color="hsl(${hue} 92% 76%)"/></linearGradient></defs><rect width="674" height="1200" fill="url(#g)"/><circle cx="560" cy="150" r="190" fill="rgba(255,255,255,.14)"/><circle cx="60" cy="760" r="240" fill="rgba(255,255,255,.12)"/><text x="337" y="210" font-size="62" font-weight="700" fill="#fff">${title}</text><text x="337" y="282" font-size="32" fill="rgba(255,255,255,.94)">${text}</text>${goods}<rect x="40" y="780" width="594" height="460" rx="36" fill="#fff"/><text x="337" y="842" font-size="26" fill="#888">扫码领取新人礼包</text></svg>`
}

/** One of the tall pictures with which a shop describes its goods. */
export function detailPicture({ title, text, kinds, tone }: Omit<Banner, 'width' | 'height'>): string {
  const hue = hues[(tone + 3) % hues.length]
  const drawing = productDrawings[kinds[0] ?? '']?.(paint(tone)) ?? ''
  // Up to 11 characters the title keeps size 58; 16 characters get 40, which holds it to about 640
  // of the 750. The goods are 580 wide, so starting at 85 centres them.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 750 900" width="750" height="900" font-family="PingFang SC,Noto Sans CJK SC,sans-serif" text-anchor="middle"><defs>${background('g', tone)}</defs><rect width="750" height="900" fill="url(#g)"/><circle cx="375" cy="580" r="270" fill="rgba(255,255,255,.6)"/><text x="375" y="150" font-size="${Math.min(58, 640 / title.length)}" font-weight="700" fill="hsl(${hue} 40% 24%)">${title}</text><rect x="345" y="182" width="60" height="6" rx="3" fill="hsl(${hue} 50% 50%)"/><text x="375" y="246" font-size="30" fill="hsl(${hue} 20% 40%)">${text}</text><g transform="translate(85 300) scale(2.9)">${drawing}</g></svg>`
}

/** A menu icon: goods on a soft round tile. */
export function iconPicture(kind: string, tone: number): string {
  const hue = hues[tone % hues.length] ?? 14
  // A scale of .76 makes the goods 152 wide, centred in the tile with 24 on either side.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200" width="96" height="96"><defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="hsl(${hue} 96% 94%)"/><stop offset="1" stop-color="hsl(${hue} 86% 84%)"/></linearGradient></defs><rect x="8" y="8" width="184" height="184" rx="66" fill="url(#g)"/><g transform="translate(24 22) scale(.76)">${productDrawings[kind]?.(paint(tone)) ?? ''}</g></svg>`
}

/** A face for a buyer. */
export function avatarPicture(number: number): string {
  const skin = ['#ffe0c2', '#f8d0b0', '#eec39a'][number % 3]
  const hair = ['#3d2c2e', '#5c4033', '#2b2d42', '#7f5539'][number % 4]
  const colours = paint(number)
  // Odd numbers get long hair. It is drawn before body and face so that it lies behind them, while
  // the fringe comes after the face.
  const back = number % 2 ? `<path d="M58 96c-4-76 88-76 84 0v44H58Z" fill="${hair}"/>` : ''
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200" width="96" height="96"><rect width="200" height="200" fill="${colours.light}"/>${back}<path d="M36 200c0-44 28-58 64-58s64 14 64 58Z" fill="${colours.main}"/><rect x="86" y="118" width="28" height="34" rx="12" fill="${skin}"/><circle cx="100" cy="94" r="37" fill="${skin}"/><path d="M62 92c-2-54 78-56 76 0-10-22-28-26-40-26-14 0-28 6-36 26Z" fill="${hair}"/><circle cx="87" cy="98" r="3.6" fill="#333"/><circle cx="113" cy="98" r="3.6" fill="#333"/><path d="M90 112c6 6 14 6 20 0" fill="none" stroke="#c0605f" stroke-width="3.6" stroke-linecap="round"/></svg>`
}

/** The sign of a brand or a shop: its first characters on a plain field. */
export function signPicture(name: string, tone: number): string {
  const colours = paint(tone)
  const text = name.slice(0, 2)
  // Two characters at 72 take about 144 of the 172 of the tile; a single one is larger and sits
  // lower to stay in the middle.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200" width="120" height="120" font-family="PingFang SC,Noto Sans CJK SC,sans-serif"><rect width="200" height="200" fill="#fff"/><rect x="14" y="14" width="172" height="172" rx="36" fill="${colours.dark}"/><text x="100" y="${text.length > 1 ? 126 : 136}" font-size="${text.length > 1 ? 72 : 104}" font-weight="700" fill="#fff" text-anchor="middle">${text}</text></svg>`
}
