/*
 * Draws a record as a row of picture, title and short lines. `onTap` decides both what `tapProps`
 * puts on the row and whether an arrow stands at its end.
 */
import { dropUnpairedSurrogates } from '#/lib/texts.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { tapProps } from '#/ui/TapArea.tsx'

interface RecordRowProps {
  /**
   * Missing or "", it leaves no gap: the text begins at the edge.
   */
  picture?: string
  title: string
  /** The first three that are not empty are shown. */
  lines: string[]
  /** Without it the row leads nowhere. */
  onTap?: () => void
}

/**
 * Empty lines go before three are counted, so "", "x2", "", "¥39.90" shows both texts. Counting
 * first would lose the price.
 */
export function RecordRow({ picture, title, lines, onTap }: RecordRowProps) {
  return (
    <div
      {...tapProps(onTap)}
      className="flex items-center gap-2.5 border-line border-b py-2.5 last:border-b-0 active:opacity-60"
    >
      {picture && <NetworkImageView address={picture} width={44} height={44} className="rounded-md" />}
      <div className="min-w-0 flex-1">
        <p className="wrap-anywhere line-clamp-2 font-medium text-[13px]">{dropUnpairedSurrogates(title)}</p>
        {lines
          .filter(Boolean)
          .slice(0, 3)
          .map((line, index) => (
            <p key={index} className="mt-0.5 truncate text-[11px] text-muted">
              {dropUnpairedSurrogates(line)}
            </p>
          ))}
      </div>
      {onTap && <Icon name="chevronRight" size={16} colour="var(--muted)" />}
    </div>
  )
}
