import { goBack } from '#/navigator/stack.ts'
import { BuildAppBar } from '../page/BuildAppBar.tsx'
import { isColour } from '../style/colours.ts'

/** The title of a web page, by default on the theme's colour. */
export function WebTitleBar({ title, color }: { title?: string; color?: string }) {
  return (
    <div style={{ background: isColour(color) ? color : 'var(--main)' }}>
      <BuildAppBar title={title} color="var(--on-main)" onBack={goBack} />
    </div>
  )
}
