import { useStandsInTab } from '#/navigator/tabPlace.tsx'
import { useClose } from '#/navigator/useEntry.ts'
import { RoundButton } from '#/ui/icons/RoundButton.tsx'

/** The way back on a page without a bar; it lies over the picture at the top. A page in a tab has none. */
export function BackDisc() {
  const close = useClose()
  if (useStandsInTab()) return null
  return (
    <RoundButton
      icon="chevronLeft"
      label="返回"
      className="absolute top-[calc(var(--inset-top)+12px)] left-4 size-8"
      onTap={() => close()}
    />
  )
}
