import { goBack } from '#/navigator/stack.ts'
import { BuildAppBar } from '../page/BuildAppBar.tsx'
import { isColour, isPale } from '../style/colours.ts'

/** The title of a web page, by default on the theme's colour. */
export function WebTitleBar({ title, color }: { title?: string; color?: string }) {
  const isKnown = isColour(color)
  const letters = isPale(color ?? '') ? '#1c1c1e' : '#ffffff'
  return (
    <div style={{ background: isKnown ? color : 'var(--main)' }}>
      <BuildAppBar title={title} color={isKnown ? letters : 'var(--on-main)'} onBack={goBack} />
    </div>
  )
}
