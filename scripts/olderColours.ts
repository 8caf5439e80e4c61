import type { AtRule, Plugin } from 'postcss'
import { reckonMixes } from '../src/ui/style/mixColours.ts'

const mixesColours = '(color:color-mix(in lab, red, red))'

/**
 * Lets web views that can't mix colours reckon each mix of a style sheet by themselves. The others never read that.
 * Mixes with black and white are left out: Tailwind has already reckoned these.
 */
export const olderColours: Plugin = {
  postcssPlugin: 'older-colours',
  Once(root, { AtRule }) {
    root.walkDecls((declaration) => {
      const value = withoutShadowStrength(declaration.value)
      const reckoned = reckonMixes(value)
      const rule = declaration.parent
      if (reckoned === value || !rule || /var\(--color-/.test(value)) return
      const around = rule.parent as AtRule
      const place = around.params?.includes('color-mix') ? around : rule
      const fallback = new AtRule({ name: 'supports', params: `not ${mixesColours}` })
      fallback.append(rule.clone({ nodes: [declaration.clone({ value: reckoned })] }))
      place.after(fallback)
    })
  },
}

/** Tailwind mixes the colour of a shadow a second time, with a strength that is always 100 %. */
function withoutShadowStrength(value: string) {
  return value.replace(
    /^color-mix\(in \w+, (color-mix\(.*?\)) var\(--tw-shadow-alpha\), transparent\)$/,
    '$1',
  )
}
