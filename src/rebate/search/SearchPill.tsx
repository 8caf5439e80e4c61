import type { SearchLook } from './searchLook.ts'

/** The button at the end of an empty search field. With a text colour of its own it has no background. */
export function SearchPill({ look }: { look: SearchLook }) {
  const { buttonText = '搜索', showButton = true, textColour } = look
  return (
    <span
      className={`flex h-full items-center whitespace-nowrap rounded-[20px] px-4 font-medium ${textColour ? '' : 'bg-linear-to-r from-main/80 to-main text-on-main'} ${showButton ? '' : 'opacity-0'}`}
      style={{ color: textColour }}
    >
      {buttonText}
    </span>
  )
}
