import { useState } from 'react'
import { Icon } from '#/ui/icons/Icon.tsx'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { openImagePreviewRoute } from '#/ui/picture/openImagePreviewRoute.tsx'
import { PhotoViewerPage } from '#/ui/picture/PhotoViewerPage.tsx'
import type { Colour } from '#/ui/style/colours.ts'

interface DetailImageBlockProps {
  pictures: string[]
  isExpanded?: boolean
  /** The colour of the arrow that opens and closes it. */
  accent?: Colour
}

/** The pictures with which a shop describes its goods. They are many and long, so they show on request. */
export function DetailImageBlock({ pictures, accent = '#f44336', ...props }: DetailImageBlockProps) {
  const [isExpanded, setExpanded] = useState(props.isExpanded ?? false)
  const open = (index: number) =>
    openImagePreviewRoute(<PhotoViewerPage urls={pictures} initialIndex={index} />)
  return (
    <>
      <button
        type="button"
        aria-expanded={isExpanded}
        className="flex w-full items-center gap-2 active:opacity-60"
        onClick={() => setExpanded(!isExpanded)}
      >
        <span className="h-5 w-1 rounded-full bg-linear-to-b from-[#dd4953] to-[#f0c3c7]" />
        <span className="mr-auto font-semibold text-base">商品详情</span>
        {isExpanded ? '收起' : '展开'}
        <span className={`transition-transform ${isExpanded ? 'rotate-180' : ''}`} style={{ color: accent }}>
          <Icon name="chevronDown" size={16} />
        </span>
      </button>
      {isExpanded && (
        <div className="mt-3">
          {pictures.map((picture, index) => (
            <button key={index} type="button" className="block w-full" onClick={() => open(index)}>
              {/* Each has a height from the start, so that only those near the screen are loaded. */}
              <NetworkImageView
                address={picture}
                alt={`商品详情图${index + 1}`}
                className="not-data-state:min-h-100"
              />
            </button>
          ))}
        </div>
      )}
    </>
  )
}
