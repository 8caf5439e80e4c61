/*
 * Lays the template's pictures over the page as a queue, of which only the first is shown. Closing
 * a picture or following its link takes it off the queue and, for a "once" item, stores a flag
 * that keeps it out of later queues.
 */
import { useEffect, useState } from 'react'
import { type LinkItem, openDiyLinkWithLogin } from '#/actions/links/openDiyLink.ts'
import { isNotBlank } from '#/lib/texts.ts'
import { navigatorContext } from '#/navigator/stack.ts'
import { useBackHandler } from '#/navigator/useEntry.ts'
import { readPrefFlag, writePrefFlag } from '#/store/preferences.ts'
import { RoundButton } from '#/ui/icons/RoundButton.tsx'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'

interface PopoverItem extends LinkItem {
  imgUrl?: string
  /** "once": not again after it has been closed or opened. */
  showType?: string
}

export interface PopoverProperty {
  list?: PopoverItem[]
}

/** Pictures over the page, one after another. */
export function DiyPopover({ property: { list } }: { property: PopoverProperty }) {
  const [items, setItems] = useState<PopoverItem[]>([])
  useEffect(() => {
    let isOpen = true
    // The fallback for a missing list is made in here: as a default outside it would be a new
    // array at each render and start the effect again. `isOpen` keeps a late answer for an earlier
    // list from replacing the queue.
    void loadPopoverItems(list ?? []).then((loaded) => isOpen && setItems(loaded))
    return () => {
      isOpen = false
    }
  }, [list])

  const [item] = items
  if (!item) return null
  const advancePopover = () => {
    navigatorContext.noteChange()
    void markPopoverShown(item)
    setItems(items.slice(1))
  }
  // The length falls with each step, so the next picture mounts afresh with `imageLoaded` false,
  // even if its address is the same.
  return <PopoverPicture key={items.length} item={item} onClose={advancePopover} />
}

function PopoverPicture({ item, onClose }: { item: PopoverItem; onClose: () => void }) {
  const [imageLoaded, setImageLoaded] = useState(false)
  useBackHandler(() => {
    onClose()
    return true
  })
  // Closes first, so an item that was followed counts as shown just like one that was closed.
  const open = () => {
    onClose()
    void openDiyLinkWithLogin(item)
  }
  return (
    <div className="absolute inset-0 z-10 flex flex-col items-center justify-center gap-4">
      <button
        type="button"
        aria-hidden="true"
        tabIndex={-1}
        className="absolute inset-0 bg-black/40"
        onClick={onClose}
      />
      <button type="button" aria-label="查看" className="relative" onClick={open}>
        <NetworkImageView
          address={item.imgUrl}
          fit="contain"
          resizeWidth={1000}
          className={`max-h-[400px] w-[305px] ${imageLoaded ? '' : 'h-[200px]'}`}
          onLoad={() => setImageLoaded(true)}
        />
      </button>
      {imageLoaded && <RoundButton icon="close" label="关闭" className="relative size-9" onTap={onClose} />}
    </div>
  )
}

async function loadPopoverItems(list: PopoverItem[]): Promise<PopoverItem[]> {
  const withPicture = list.filter((item) => isNotBlank(item.imgUrl))
  // `Promise.all` keeps the order, so `shown[index]` belongs to `withPicture[index]`. For items
  // that are not "once" the entry is false without a read.
  const shown = await Promise.all(
    withPicture.map((item) => item.showType === 'once' && readPrefFlag(shownKey(item))),
  )
  return withPicture.filter((_, index) => !shown[index])
}

async function markPopoverShown(item: PopoverItem) {
  if (item.showType === 'once') await writePrefFlag(shownKey(item), true)
}

/**
 * The picture's address is the identity: a new picture is shown again, and items with the same
 * picture share one flag.
 */
function shownKey({ imgUrl }: PopoverItem) {
  return `popover_shown_${imgUrl}`
}
