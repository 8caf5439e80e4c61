/*
 * Pins which picture and which name a local offer shows.
 */
import { expect, test } from 'vitest'
import { localLifePictureUrl, shopNameWithoutBranch } from './localLifeTexts.ts'

// item_img goes before pic, and pic before background_img; a png goes without the size suffix only
// as item_img.
test.each([
  [{ item_img: 'a.png', pic: 'b.jpg' }, 'a.png'],
  [{ item_img: 'a.jpg', pic: 'b.jpg' }, 'a.jpg_400x400'],
  [{ item_img: '', pic: 'b.png' }, 'b.png_400x400'],
  [{ background_img: 'c_.webp_.webp' }, 'c'],
  [{ item_img: 'null', background_img: 'c.jpg' }, 'c.jpg_400x400'],
  [{}, ''],
])('%o shows the picture "%s"', (offer, address) => expect(localLifePictureUrl(offer)).toBe(address))

// A bracket at the very start stays, since cutting there would leave no name.
test.each([
  ['川味小馆(滨江店)', '川味小馆'],
  ['(滨江)川味小馆', '(滨江)川味小馆'],
  [undefined, ''],
])('the shop %s reads "%s"', (name, text) => expect(shopNameWithoutBranch(name)).toBe(text))
