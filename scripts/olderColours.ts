import type { AtRule, Declaration, Plugin } from 'postcss'
import { reckonMixes } from '../src/ui/style/mixColours.ts'

const mixesColours = '(color:color-mix(in lab, red, red))'

/** Lets web views that can't mix colours reckon each mix of a style sheet by themselves. The others never read that. */
export const olderColours: Plugin = {
  postcssPlugin: 'older-colours',
  Once(root, { AtRule }) {
    root.walkDecls((declaration) => {
      const rule = declaration.parent
      const reckoned = reckon(declaration)
      if (!reckoned || !rule) return
      const around = rule.parent as AtRule
      const place = around.params?.includes('color-mix') ? around : rule
      const fallback = new AtRule({ name: 'supports', params: `not ${mixesColours}` })
      fallback.append(rule.clone({ nodes: [declaration.clone(reckoned)] }))
      place.after(fallback)
    })
  },
}

function reckon({ prop, value }: Declaration) {
  // Tailwind has reckoned mixes with black and white already.
  if (!value.includes('color-mix') || value.includes('var(--color-')) return undefined
  const [, strength] = /^color-mix\(in \w+, currentcolor ([\d.]+%), transparent\)$/i.exec(value) ?? []
  if (strength && prop === 'background-color') return { prop: 'background', value: lettersColour(strength) }
  const reckoned = reckonMixes(withoutShadowStrength(value))
  return reckoned === value ? undefined : { value: reckoned }
}

/** The colour of the letters can't be reckoned with, but a picture of it can be faded. */
function lettersColour(strength: string) {
  const filled = (colour: string) => `linear-gradient(${colour}, ${colour})`
  return `-webkit-cross-fade(${filled('transparent')}, ${filled('currentcolor')}, ${strength})`
}

/** Tailwind mixes the colour of a shadow a second time, with a strength that is always 100 %. */
function withoutShadowStrength(value: string) {
  return value.replace(
    /^color-mix\(in \w+, (color-mix\(.*?\)) var\(--tw-shadow-alpha\), transparent\)$/,
    '$1',
  )
}
