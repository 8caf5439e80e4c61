import { useEffect, useState } from 'react'
import { absoluteImageUrl, isNotBlank } from '#/net/format.ts'
import { readPrefFlag, writePrefFlag } from '#/store/preferences.ts'
import { RoundButton } from '#/ui/icons/RoundButton.tsx'
import { type LinkItem, openDiyLinkWithLogin } from '#/ui/outside/openDiyLink.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'

interface PopoverItem extends LinkItem {
  imgUrl?: string
  /** "once": not again after it has been closed or opened. */
  showType?: string
}

export interface PopoverProperty {
  list?: PopoverItem[]
}

const shownKey = (item: PopoverItem) => `popover_shown_${item.imgUrl}`

/** Pictures over the page, one after another. */
export function DiyPopover({ property }: { property: PopoverProperty }) {
  const [items, setItems] = useState<PopoverItem[]>([])
  const { list } = property
  useEffect(() => {
    let isOpen = true
    void loadPopoverItems(list ?? []).then((loaded) => isOpen && setItems(loaded))
    return () => {
      isOpen = false
    }
  }, [list])

  const [item] = items
  if (!item) return null
  const advancePopover = () => {
    if (item.showType === 'once') void writePrefFlag(shownKey(item), true)
    setItems(items.slice(1))
  }
  return (
    <div className="absolute inset-0 z-10 grid place-items-center">
      <button
        type="button"
        aria-label="关闭"
        className="absolute inset-0 bg-black/40"
        onClick={advancePopover}
      />
      <div className="relative flex flex-col items-center gap-4">
        <button
          type="button"
          aria-label="查看"
          onClick={() => {
            advancePopover()
            void openDiyLinkWithLogin(item)
          }}
        >
          <NetworkImageView
            address={absoluteImageUrl(item.imgUrl ?? '')}
            fit="contain"
            resizeWidth={1000}
            className="max-h-[400px] min-h-[200px] w-[305px] rounded-xl"
          />
        </button>
        <RoundButton icon="close" label="关闭" className="size-9" onTap={advancePopover} />
      </div>
    </div>
  )
}

async function loadPopoverItems(list: PopoverItem[]): Promise<PopoverItem[]> {
  const withPicture = list.filter((item) => isNotBlank(item.imgUrl))
  const seen = await Promise.all(
    withPicture.map((item) => item.showType === 'once' && readPrefFlag(shownKey(item))),
  )
  return withPicture.filter((_, index) => !seen[index])
}
