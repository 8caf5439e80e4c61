import { type AtRule, type Declaration, list, type Plugin } from 'postcss'
import { reckonMixes } from '../src/ui/style/mixColours.ts'

/** What older web views don't know, and how it is written for them. */
const laterStyles: { feature: string; rewrite: (declaration: Declaration) => Partial<Declaration> }[] = [
  // Chromium 111. Tailwind has reckoned mixes with black and white already.
  {
    feature: 'color:color-mix(in lab, red, red)',
    rewrite: ({ prop, value }) => (value.includes('var(--color-') ? {} : withoutMix(prop, value)),
  },
  // Chromium 108.
  { feature: 'height:1dvh', rewrite: ({ value }) => ({ value: value.replaceAll('dvh', 'vh') }) },
  // Chromium 105. `containerSizes.ts` tells how large containers are.
  {
    feature: 'width:1cqw',
    rewrite: ({ value }) => ({ value: value.replace(/([\d.]+)(cq[wh])/g, 'calc($1 * var(--$2))') }),
  },
  // Chromium 104. No view has two of them.
  {
    feature: 'translate:none',
    rewrite: ({ prop, value }) =>
      /^(translate|rotate|scale)$/.test(prop)
        ? { prop: 'transform', value: `${prop}(${list.space(value).join(', ')})` }
        : {},
  },
]

/** Adds to a style sheet what older web views read in place of later styles. The others pass over it. */
export const olderStyles: Plugin = {
  postcssPlugin: 'older-styles',
  Once(root, { AtRule }) {
    root.walkDecls((declaration) => {
      const rule = declaration.parent as AtRule
      const around = rule.parent as AtRule
      if ([rule, around].some((parent) => /keyframes|starting-style/.test(parent.name))) return
      for (const { feature, rewrite } of laterStyles) {
        const older = { prop: declaration.prop, value: declaration.value, ...rewrite(declaration) }
        if (older.prop === declaration.prop && older.value === declaration.value) continue
        const fallback = new AtRule({ name: 'supports', params: `not (${feature})` })
        fallback.append(rule.clone({ nodes: [] }).append(declaration.clone(older)))
        const place = around.name === 'supports' ? around : rule
        place.after(fallback)
      }
    })
  },
}

function withoutMix(prop: string, value: string) {
  const [, strength] = /^color-mix\(in \w+, currentcolor ([\d.]+%), transparent\)$/i.exec(value) ?? []
  return strength && prop === 'background-color'
    ? { prop: 'background', value: lettersColour(strength) }
    : { value: reckonMixes(withoutShadowStrength(value)) }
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
