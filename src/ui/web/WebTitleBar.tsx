import { goBack } from '#/navigator/stack.ts'
import { BuildAppBar } from '../page/BuildAppBar.tsx'
import { isColour, isPale } from '../style/colours.ts'

/** The title of a web page, by default on the theme's colour. */
export function WebTitleBar({ title, color }: { title?: string; color?: string }) {
  const background = isColour(color) ? color : 'var(--main)'
  return (
    <div style={{ background }}>
      <BuildAppBar
        title={title}
        color={isColour(color) && isPale(color) ? '#1c1c1e' : 'var(--on-main)'}
        onBack={goBack}
      />
    </div>
  )
}
