import DOMPurify from 'dompurify'
import { absoluteImageUrl } from '#/net/absoluteImageUrl.ts'
import { type Colour, darkModeTextColor } from './style/colours.ts'

/** Nothing in the text runs, plays by itself or leads away from the application. */
const cleaning = {
  ADD_TAGS: ['product-card'],
  FORBID_TAGS: ['a', 'area', 'button', 'form', 'input', 'select', 'style', 'textarea'],
  // Else the text could take on styles of the application.
  FORBID_ATTR: ['autoplay', 'class', 'id'],
}

/** Makes HTML from the server fit to be shown. */
export function cleanHtml(html: string, isDark: boolean): string {
  const { body } = new DOMParser().parseFromString(html, 'text/html')
  for (const media of body.querySelectorAll('[src]')) {
    media.setAttribute('src', absoluteImageUrl(media.getAttribute('src') ?? ''))
  }
  if (isDark) fitForTheDark(body)
  return DOMPurify.sanitize(body.innerHTML, cleaning)
}

/** Removes backgrounds, and with them the text colours that could not be read without. */
function fitForTheDark(body: HTMLElement) {
  for (const element of body.querySelectorAll<HTMLElement>('[style], [color], [bgcolor]')) {
    element.style.background = ''
    element.removeAttribute('bgcolor')
    if (vanishes(element.style.color)) element.style.color = ''
    if (vanishes(element.getAttribute('color'))) element.removeAttribute('color')
  }
}

function vanishes(colour: string | null) {
  return darkModeTextColor(colour, '', readAnyColour) === ''
}

const pen = document.createElement('canvas').getContext('2d')

/** Knows names such as `black` as well. What is no colour counts as white. */
function readAnyColour(text: string): Colour {
  if (!pen) return text
  pen.fillStyle = 'white'
  pen.fillStyle = text
  return String(pen.fillStyle)
}
