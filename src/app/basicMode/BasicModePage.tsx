/*
 * Puts the switch card above a text on what the mode allows, in one scrolling column. The page
 * holds no state of its own: the card reads and changes the mode, while this component only takes
 * the application's name from the shared config and sets it into the text. As an observer it
 * follows that config when it changes.
 */
import { observer } from 'mobx-react-lite'
import { appGlobals } from '#/store/appGlobals.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { BasicModeSwitch } from './BasicModeSwitch.tsx'

/** Explains basic mode, and switches it on. */
export const BasicModePage = observer(function BasicModePage() {
  const { appName } = appGlobals.config.appInfo
  return (
    <PageFrame topBar={<BuildAppBar title="基本功能模式" />}>
      <div className="flex h-full flex-col gap-2.5 overflow-y-auto px-3 pt-2.5 pb-[calc(var(--inset-bottom)+16px)]">
        <BasicModeSwitch />
        <section className="rounded-xl bg-surface p-4 text-sm leading-[1.7]">
          <h2 className="text-base font-semibold">什么是基本功能模式</h2>
          <p className="mt-3">
            为向用户提供注册/登录、个性推荐、商品浏览及跳转购买、搜索、活动参与等丰富多样的服务，我们会根据用户使用服务时收到的告知或作出的授权、用户服务协议及隐私政策约定、法律法规的相关规定收集并使用用户个人信息。
          </p>
          <p className="mt-5">
            如果你仅希望使用{appName}
            为你提供的基础功能模式，即商品列表浏览功能，可选择进入基本功能模式。在基本功能模式下，{appName}
            仅为保障软件及服务的安全运行，依据法律法规的相关规定收集你的个人信息，不收集你的其他个人信息。为保证最小必要地收集你的个人信息，在使用基本功能模式时，你不能使用注册/登录、商品搜索、商品购买、活动参与、推广返利这些丰富多样的功能及服务，在进入基本模式前参加的活动奖励也会停止计算，但你可以在退出基本功能模式后继续根据活动规则参与活动或领取已获得的奖励。
          </p>
        </section>
      </div>
    </PageFrame>
  )
})
