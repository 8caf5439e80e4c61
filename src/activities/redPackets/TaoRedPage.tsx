/*
 * Stacks three pictures into a campaign page, writes the campaign's word over the middle one and
 * makes the last one a button. The tap reads the word through `readCampaignWord`, which may first
 * ask the server for it, and then opens it as a link. As an observer, the page redraws when the
 * word in the configuration changes.
 */
import { observer } from 'mobx-react-lite'
import { openLinkWithTitle } from '#/bridge/openLink.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { BackDisc } from '#/ui/page/BackDisc.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { promotionPicture } from '#/ui/picture/promotionPicture.ts'
import { readCampaignWord } from './campaignWord.ts'

/** Red packets of Taobao for watching videos. */
export const TaoRedPage = observer(function TaoRedPage() {
  // The pictures state their width and height, so the browser keeps room for them and nothing
  // shifts while they load. The word may be long and without spaces: `break-all` lets it wrap
  // anywhere, and the clamp stops it after three lines. The text after it stands in braces because
  // JSX would drop its leading spaces.
  return (
    <PageFrame
      backgroundColor="linear-gradient(rgb(233 91 79), rgb(223 70 47))"
      statusBarIconBrightness="light"
    >
      <div className="h-full overflow-y-auto pt-[calc(var(--inset-top)+56px)] pb-(--inset-bottom)">
        <img
          src={promotionPicture('tao-red-title')}
          alt="淘宝看视频领红包"
          width={750}
          height={1029}
          className="w-full"
        />
        <div className="relative">
          <img src={promotionPicture('tao-red-panel')} alt="" width={750} height={123} className="w-full" />
          <p className="absolute inset-0 mx-[7%] grid place-items-center text-[11px] text-on-main leading-4">
            <span className="line-clamp-3 break-all">
              83💲Qp4Zt9Rv2Hk₴ {appGlobals.config.taoVideoRed}
              {'  CZ0002 最少0.3元，至高2500元！帮我助力，你也可以领~'}
            </span>
          </p>
        </div>
        <button
          type="button"
          aria-label="立即领取"
          className="block w-full active:opacity-80"
          onClick={async () => openLinkWithTitle(await readCampaignWord('taoVideoRed'))}
        >
          <img src={promotionPicture('tao-red-button')} alt="" width={750} height={146} className="w-full" />
        </button>
      </div>
      <BackDisc />
    </PageFrame>
  )
})
