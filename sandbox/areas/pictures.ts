/*
 * Turns addresses of pictures into SVG replies. The routes take a kind or name and a number or
 * state out of the file name, hand them to a drawing function and pass its result to svg. The
 * patterns have no end mark after .svg, which is how text appended there is ignored.
 */
import { type Context, Hono } from 'hono'
import {
  avatarPicture,
  bannerPicture,
  detailPicture,
  goodsPicture,
  iconPicture,
  popupPicture,
  posterPicture,
  signPicture,
} from '../pictures/draw.ts'
import { menuIconPicture } from '../pictures/menuIcons.ts'
import { tabIconPicture } from '../pictures/tabIcons.ts'

/**
 * Pictures drawn on the fly. What the client appends to an address to have a smaller one, such as
 * `_310x310`, is passed over.
 */
export const pictures = new Hono()

/**
 * A missing or empty picture becomes a 404. Others may be cached for 86400 seconds, which is one
 * day.
 */
function svg(context: Context, picture: string | undefined) {
  if (!picture) return context.notFound()
  return context.body(picture, 200, { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=86400' })
}

pictures.get('/goods/:file', (context) => {
  // For nuts-2.svg_310x310 this gives nuts and 2. A name that doesn't fit leaves an empty kind and
  // a tone of NaN for goodsPicture.
  const [, kind = '', tone] = /^([a-z]+)-(\d+)\.svg/.exec(context.req.param('file')) ?? []
  return svg(context, goodsPicture(kind, Number(tone)))
})

pictures.get('/icon/:file', (context) => {
  const [, kind = '', tone] = /^([a-z]+)-(\d+)\.svg/.exec(context.req.param('file')) ?? []
  return svg(context, iconPicture(kind, Number(tone)))
})

pictures.get('/menu/:file', (context) => {
  const [, name = '', tone] = /^(\w+)-(\d+)\.svg/.exec(context.req.param('file')) ?? []
  return svg(context, menuIconPicture(name, Number(tone)))
})

pictures.get('/tab/:file', (context) => {
  // The group is optional: home-active.svg gives true and home.svg gives false.
  const [, name = '', state] = /^([a-z]+)(-active)?\.svg/.exec(context.req.param('file')) ?? []
  return svg(context, tabIconPicture(name, Boolean(state)))
})

// parseInt reads the leading digits, so 7.svg gives 7, and a name without them gives 0.
pictures.get('/avatar/:file', (context) =>
  svg(context, avatarPicture(Number.parseInt(context.req.param('file'), 10) || 0)),
)

pictures.get('/sign/:file', (context) => {
  // The name may hold any characters, even hyphens, since only the last number counts: a-b-3.svg
  // gives a-b and 3.
  const [, name = '', tone] = /^(.+)-(\d+)\.svg/.exec(context.req.param('file')) ?? []
  return svg(context, signPicture(name, Number(tone)))
})

/** `/pictures/banner/710x280/年货节/领券再减/nuts,milk/0.svg` */
pictures.get('/banner/:size/:title/:text/:kinds/:file', (context) => {
  const { size, title, text, kinds, file } = context.req.param()
  const drawing = { title, text, kinds: kinds.split(','), tone: Number.parseInt(file, 10) || 0 }
  // Sizes given as words come first, because the split below expects numbers such as 710x280.
  if (size === 'popup') return svg(context, popupPicture(drawing))
  if (size === 'detail') return svg(context, detailPicture(drawing))
  if (size === 'poster') return svg(context, posterPicture(drawing))
  const [width = 710, height = 280] = size.split('x').map(Number)
  return svg(context, bannerPicture({ width, height, ...drawing }))
})
