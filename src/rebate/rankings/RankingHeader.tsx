/*
 * Draws the head of a page: a title with its subtitle, centred. The arrow is positioned
 * absolutely, so the title stays in the middle with or without it.
 */
import { BackArrow } from '#/ui/page/BackArrow.tsx'

interface RankingHeaderProps {
  title: string
  subtitle: string
  showBack: boolean
}

export function RankingHeader({ title, subtitle, showBack }: RankingHeaderProps) {
  return (
    <header className="relative shrink-0 pt-[calc(var(--inset-top)+10px)] pb-2 text-center text-on-main">
      {showBack && (
        <div className="absolute left-1 -mt-2 h-10">
          <BackArrow />
        </div>
      )}
      <h1 className="font-semibold text-xl leading-6">{title}</h1>
      <p className="mt-1 text-xs opacity-70">{subtitle}</p>
    </header>
  )
}
