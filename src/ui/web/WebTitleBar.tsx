import { goBack } from '#/navigator/stack.ts'
import { BuildAppBar } from '../page/BuildAppBar.tsx'
import { isColour, signColourOn } from '../style/colours.ts'

/** The title of a web page, by default on the theme's colour. */
export function WebTitleBar({ title, color }: { title?: string; color?: string }) {
  const background = isColour(color) ? color : 'var(--main)'
  return (
    <div style={{ background }}>
      <BuildAppBar title={title} color={signColourOn(background)} onBack={goBack} />
    </div>
  )
}
