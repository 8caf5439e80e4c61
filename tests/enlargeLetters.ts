import type { Page } from './test.ts'

/** Enlarges letters and lines by so many percent, as the phone's "font size" setting does. Comes before the start. */
export const enlargeLetters = (page: Page, percent: number) =>
  page.addInitScript((size) => {
    const sheet = new CSSStyleSheet()
    sheet.replaceSync(`* { -webkit-text-size-adjust: ${size}% !important }`)
    document.adoptedStyleSheets = [sheet]
  }, percent)
