/*
 * Shows a picture with the campaign's word written on it and a button that copies the word. The
 * text reads the word straight from the configuration, while the button goes through
 * `readCampaignWord`, which asks the server again if the word is missing. The page is an observer,
 * so a word that arrives late also appears in the picture.
 */
import { observer } from 'mobx-react-lite'
import { copyText } from '#/actions/share/copyText.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { BackDisc } from '#/ui/page/BackDisc.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { promotionPicture } from '#/ui/picture/promotionPicture.ts'
import { readCampaignWord } from './campaignWord.ts'

/** A red packet of Alipay, which the user finds there by a word. */
export const AliRedPage = observer(function AliRedPage() {
  // The text is placed in percent of the picture's box, whose ratio is fixed at 3 to 4, so it
  // keeps its spot on the artwork at any width.
  return (
    <PageFrame backgroundColor="rgb(122 180 254)" statusBarIconBrightness="light">
      <div className="relative">
        <img src={promotionPicture('ali-red-title')} alt="支付宝红包" className="aspect-3/4 w-full" />
        <p className="absolute inset-x-[18%] top-[72%] flex h-[12%] items-center">
          <span className="line-clamp-2 w-full text-balance text-center text-white text-xs leading-5">
            复制 {appGlobals.config.aliRed} 打开支付宝去搜索，红包拿来，实惠优享
          </span>
        </p>
      </div>
      <button
        type="button"
        aria-label="一键复制"
        className="mx-auto block w-[62.7%] overflow-hidden rounded-[40px] active:opacity-80"
        onClick={copyAliRedWord}
      >
        <img src={promotionPicture('ali-red-button')} alt="" className="w-full" />
      </button>
      <BackDisc />
    </PageFrame>
  )
})

async function copyAliRedWord() {
  // The word is read at the tap and not taken from the last render, so one that has only just been
  // fetched is copied too.
  await copyText(await readCampaignWord('aliRed'), '复制成功', 'rgb(66 131 213)')
}
