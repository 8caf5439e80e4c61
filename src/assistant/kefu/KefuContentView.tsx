/*
 * Turns the decoded content of a message into what stands in the chat, choosing by its kind. Goods
 * and orders become cards that open their detail page, a picture opens enlarged, and the rest is a
 * text bubble. Only the text bubble depends on whose message it is.
 */
import { pushNamedRoute } from '#/navigator/stack.ts'
import type { KefuContent } from '#/services/assistant/kefuContent.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { openImagePreviewRoute } from '#/ui/picture/openImagePreviewRoute.tsx'
import { PhotoViewerPage } from '#/ui/picture/PhotoViewerPage.tsx'
import { emojiParts } from './emojiParts.ts'

interface KefuContentProps {
  content: KefuContent
  isMine: boolean
}

/** What a message says: words, a picture, goods or an order. */
export function KefuContentView({ content, isMine }: KefuContentProps) {
  switch (content.kind) {
    case 'picture':
      // Without an address nothing is drawn, so there is no button leading to an empty viewer.
      return content.address && <Picture address={content.address} />
    case 'goods':
      return <GoodsCard {...content} />
    case 'order':
      return <OrderCard {...content} />
    // Notices would end up here as well, but KefuMessageBubble draws them itself before it gets
    // this far.
    default:
      return <TextBubble text={content.text} isMine={isMine} />
  }
}

function TextBubble({ text, isMine }: { text: string; isMine: boolean }) {
  // The corner at the bottom on the speaker's side is the less rounded one: right for the user,
  // left for the agent.
  const look = isMine ? 'rounded-br-xs bg-main text-on-main' : 'rounded-bl-xs bg-surface'
  return (
    <p
      className={`wrap-anywhere max-w-60 select-text whitespace-pre-wrap rounded-xl px-3 py-2.5 text-[15px] leading-[1.4] ${look}`}
    >
      {emojiParts(text).map((part, index) =>
        part.isEmoji ? (
          <span key={index} className="text-lg leading-none">
            {part.text}
          </span>
        ) : (
          part.text
        ),
      )}
    </p>
  )
}

function Picture({ address }: { address: string }) {
  // The viewer takes a list of pictures; here it gets just the one that was tapped, so there is no
  // paging through the chat.
  const enlarge = () => openImagePreviewRoute(<PhotoViewerPage urls={[address]} maxZoom={4} />)
  return (
    <button type="button" className="block overflow-hidden rounded-xl active:opacity-80" onClick={enlarge}>
      <NetworkImageView address={address} alt="图片" className="block max-h-50 min-h-25 min-w-25 max-w-50" />
    </button>
  )
}

const card =
  'block w-55 max-w-full rounded-xl border border-line bg-surface p-2.5 text-left active:brightness-97'

function GoodsCard({ id, title, picture, price }: Extract<KefuContent, { kind: 'goods' }>) {
  // An id of 0 or below names no goods to open: the card is still shown, but a tap does nothing.
  const open = () => id > 0 && void pushNamedRoute('/mallGoodsDetailPage', { id })
  return (
    <button type="button" className={card} onClick={open}>
      <span className="flex items-center gap-2">
        {picture && (
          <NetworkImageView address={picture} width={50} height={50} className="shrink-0 rounded-md" />
        )}
        <span className="min-w-0 flex-1">
          <span className="line-clamp-2 text-[13px]">{title}</span>
          {price && <span className="mt-1 block font-medium text-[13px] text-main">¥{price}</span>}
        </span>
      </span>
    </button>
  )
}

function OrderCard({ id, number, title, status }: Extract<KefuContent, { kind: 'order' }>) {
  // As with goods, only a positive id opens a page. The number is shown in any case, title and
  // status only where they are given.
  const open = () => id > 0 && void pushNamedRoute('/mallOrderDetailPage', { id })
  return (
    <button type="button" className={card} onClick={open}>
      <span className="flex items-center gap-1 text-[11px] text-muted">
        <Icon name="orderForm" size={14} />
        <span className="truncate">订单: {number}</span>
      </span>
      {title && <span className="mt-1.5 line-clamp-2 text-[13px]">{title}</span>}
      {status && <span className="mt-1 block text-[11px] text-main">{status}</span>}
    </button>
  )
}
