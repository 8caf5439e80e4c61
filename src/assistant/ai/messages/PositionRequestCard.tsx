/*
 * Asks for the user's position before a question about nearby shops is answered. A tap hands the
 * request itself to the current conversation, as it carries the question it stands for; the card
 * keeps no state of its own.
 */
import { Icon } from '#/ui/icons/Icon.tsx'
import { aiChatStore } from '../AiChatStore.ts'
import type { PositionRequest } from '../conversation/messages.ts'

export function PositionRequestCard({ request }: { request: PositionRequest }) {
  return (
    <section className="flex flex-col gap-3 rounded-xl bg-fill p-3.5">
      <p className="flex items-center gap-1.5">
        <Icon name="location" size={18} colour="var(--main)" />
        搜索附近商家需要您的定位信息
      </p>
      <button
        type="button"
        className="flex min-h-10 items-center justify-center gap-1.5 rounded-lg bg-main px-4 font-medium text-on-main active:opacity-80"
        onClick={() => aiChatStore.conversation.sharePosition(request)}
      >
        <Icon name="dotCircle" size={18} />
        开启定位
      </button>
    </section>
  )
}
