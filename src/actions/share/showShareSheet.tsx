/*
 * Shows a sheet of channels and passes the poster or its text to the chosen one. A tap checks for
 * WeChat where it is needed, loads the picture as Base64 and then shares and closes the sheet; a
 * picture that fails to load leaves it open for another try.
 */
import { useState } from 'react'
import { isWeChatInstalled, weChat } from '#/bridge/weChat.ts'
import { useClose, useEntry } from '#/navigator/useEntry.ts'
import { appLog } from '#/net/appLog.ts'
import { Sheet } from '#/ui/dialogs/Sheet.tsx'
import { showBottomSheet } from '#/ui/dialogs/showAppDialog.tsx'
import { AssetPicture } from '#/ui/picture/AssetPicture.tsx'
import { showToast } from '#/ui/showToast.tsx'
import { copyText } from './copyText.ts'
import { loadShareImageBytes } from './loadShareImageBytes.ts'

interface Shared {
  /** A picture as a Base64 text. */
  picture: string
  text: string
}

interface Channel {
  name: string
  icon: string
  needsWeChat?: boolean
  share: (shared: Shared) => Promise<unknown>
}

const shareChannelTable: Channel[] = [
  {
    name: '微信好友',
    icon: 'share/wx.png',
    needsWeChat: true,
    share: ({ picture }) => weChat.sharePicture({ picture, scene: 'session' }),
  },
  {
    name: '朋友圈',
    icon: 'share/timeline.png',
    needsWeChat: true,
    share: ({ picture }) => weChat.sharePicture({ picture, scene: 'timeline' }),
  },
  {
    name: '新浪微博',
    icon: 'share/weibo.webp',
    // Only the text goes this way: the user opens the other app and pastes it there.
    share: ({ text }) => copyText(text, '复制成功，打开微博APP分享'),
  },
  { name: 'QQ好友', icon: 'share/qq.webp', share: ({ text }) => copyText(text, '复制成功，打开QQ分享') },
]

interface ShareSheetProps {
  /** A picture, or the address of one. */
  original: Blob | string
  text: string
}

/** Offers to send a picture with WeChat, or to copy the text for an app that takes it from there. */
export function showShareSheet(picture: Blob | string, text: string) {
  return showBottomSheet(<ShareSheet original={picture} text={text} />)
}

function ShareSheet({ original, text }: ShareSheetProps) {
  const close = useClose()
  const sheet = useEntry()
  const [isBusy, setBusy] = useState(false)

  /** Leaves the sheet open for another choice when this one fails. Once the sheet has closed, nothing is shared. */
  async function choose({ needsWeChat, share }: Channel) {
    // Comes before `setBusy`, so the buttons stay usable after this early return.
    if (needsWeChat && !(await isWeChatInstalled())) return showToast('请先安装微信')
    setBusy(true)
    try {
      const picture = await loadShareImageBytes(original)
      // Loading takes a while, and the user may have left the sheet meanwhile.
      if (sheet.leaving) return
      // Not awaited, so the sheet closes at once; a failure from here on is only logged, as
      // `catch` below no longer sees it.
      share({ picture, text }).catch((error) => appLog('share', error))
      close()
    } catch (error) {
      appLog('share picture', error)
      showToast('分享失败')
      // Needed only here, since after a success the sheet is gone.
      setBusy(false)
    }
  }

  return (
    <Sheet title="分享到">
      <div className="flex h-30">
        {shareChannelTable.map((channel) => (
          <button
            key={channel.name}
            type="button"
            disabled={isBusy}
            className="flex flex-1 flex-col items-center justify-center gap-[5px] text-xs active:opacity-60"
            onClick={() => choose(channel)}
          >
            <AssetPicture name={channel.icon} width={48} />
            {channel.name}
          </button>
        ))}
      </div>
    </Sheet>
  )
}
