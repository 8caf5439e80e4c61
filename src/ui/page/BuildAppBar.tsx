import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { useStandsInTab } from '#/navigator/tabPlace.tsx'
import { useClose } from '#/navigator/useEntry.ts'
import { Icon } from '../icons/Icon.tsx'
import { imagePreviewOpen } from '../picture/openImagePreviewRoute.tsx'
import { SlideFadeIn } from '../SlideFadeIn.tsx'
import type { Colour } from '../style/colours.ts'
import { tapProps } from '../TapArea.tsx'
import { BuildTitleLetters } from './BuildTitleLetters.tsx'

interface AppBarProps {
  title?: string
  /** Of the title and the back arrow. */
  color?: Colour
  /** False: the page has no back arrow. */
  showBack?: boolean
  /** In place of closing the page. A page in a tab can't close: without this it has no back button. */
  onBack?: () => void
  /** In place of the back arrow; a tap on it also goes back. */
  leading?: ReactNode
  trailing?: ReactNode
  onTrailingTap?: () => void
  height?: number
}

/** The standard top bar, below the status bar. It has no fill of its own. */
export function BuildAppBar({ title = '', height = 56, showBack = true, ...props }: AppBarProps) {
  const close = useClose()
  const standsInTab = useStandsInTab()
  const onBack = props.onBack ?? (standsInTab || !showBack ? undefined : () => close())
  return (
    <header
      className="shrink-0 pt-(--inset-top) transition-colors duration-250"
      style={{ color: props.color }}
    >
      <div className="relative flex items-center justify-center overflow-hidden px-14" style={{ height }}>
        <div className="absolute inset-y-0 left-0">
          {props.leading ? (
            <div className="flex h-full min-w-12 items-center active:opacity-60" {...tapProps(onBack)}>
              {props.leading}
            </div>
          ) : (
            onBack && <BackButton onBack={onBack} />
          )}
        </div>
        <BuildTitleLetters title={title} />
        {props.trailing && (
          <button
            type="button"
            className="absolute inset-y-0 right-0 flex min-w-12 items-center justify-center px-4 active:opacity-60"
            onClick={props.onTrailingTap}
          >
            {props.trailing}
          </button>
        )}
      </div>
    </header>
  )
}

/** An arrow; a cross while a picture view lies over the page. */
const BackButton = observer(function BackButton({ onBack }: { onBack: () => void }) {
  const isPreviewOpen = imagePreviewOpen()
  const entrance = { offset: 50, durationMillis: 250, curve: 'var(--ease-out-cubic)' }
  return (
    <button type="button" aria-label="返回" className="h-full w-14 pl-4 active:opacity-60" onClick={onBack}>
      {isPreviewOpen ? (
        <SlideFadeIn key="cross" axis="vertical" delayMillis={175} {...entrance}>
          <Icon name="close" size={20} />
        </SlideFadeIn>
      ) : (
        <SlideFadeIn key="arrow" axis="horizontal" delayMillis={143} {...entrance}>
          <Icon name="chevronLeft" size={20} />
        </SlideFadeIn>
      )}
    </button>
  )
})
