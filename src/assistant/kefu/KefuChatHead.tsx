/*
 * Shows the chat's app bar, and in its place an orange one with a retry strip while the socket is
 * lost.
 */
import { observer } from 'mobx-react-lite'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import type { KefuSocketClient } from './KefuSocketClient.ts'

/** The title; while the connection is lost it says so. */
export const KefuChatHead = observer(function KefuChatHead({ socket }: { socket: KefuSocketClient }) {
  if (!socket.isLost) return <BuildAppBar title="联系客服" />
  // The strip is there for as long as the connection is lost, but it can be pressed only in the
  // status 'givenUp'.
  return (
    <>
      <div className="bg-[#ff9800] text-black">
        <BuildAppBar title="会话重连中..." />
      </div>
      <button
        type="button"
        disabled={socket.status !== 'givenUp'}
        className="block w-full bg-[#ff9800]/15 py-1.5 text-center text-xs"
        onClick={() => socket.restart()}
      >
        正在重新连接...
        {socket.status === 'givenUp' && <span className="ml-2 text-main">点击重试</span>}
      </button>
    </>
  )
})
