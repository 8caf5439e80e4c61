import { showNotice } from '#/ui/dialogs/showNotice.tsx'

/**
 * Shows what a red packet has brought, in fen: the reward of the order, and the red packet from tasks added to it.
 */
export function showOrderRedPacketResult({ hb = 0, taskHb = 0 }: { hb?: number; taskHb?: number }) {
  void showNotice({
    title: '恭喜您获得',
    body: (
      <p className="wrap-anywhere text-2xl">{`￥${hb / 100}${taskHb > 0 ? ` + ￥${taskHb / 100}` : ''}`}</p>
    ),
    buttonText: '确定',
    buttonStyle: { background: '#e5cda8', color: '#5b3a1a' },
  })
}
