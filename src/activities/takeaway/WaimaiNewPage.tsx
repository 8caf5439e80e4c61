/*
 * Renders one selection in many places: the icon and name in the header, the gradient behind the
 * page, the steps and the rules all follow state.selected. The switch changes it through
 * state.select, and the button claims for whatever is selected at the tap. Both methods are passed
 * without a wrapper, which works because the state binds its methods to itself.
 */
import { observer } from 'mobx-react-lite'
import { usePageState } from '#/navigator/usePageState.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { AppButton } from '#/ui/form/AppButton.tsx'
import { PullRefreshWrapper } from '#/ui/list/PullRefreshWrapper.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { AssetPicture } from '#/ui/picture/AssetPicture.tsx'
import { fade } from '#/ui/style/colours.ts'
import { TakeawayRules } from './TakeawayRules.tsx'
import { TakeawaySteps } from './TakeawaySteps.tsx'
import { TakeawaySwitch } from './TakeawaySwitch.tsx'
import { takeawayPlatforms } from './takeawayPlatforms.ts'
import { WaimaiNewPageState } from './WaimaiNewPageState.ts'

/** Explains how food deliveries bring a rebate, and hands out the red packet for them. */
export const WaimaiNewPage = observer(function WaimaiNewPage({ args }: { args: { mtSelected?: boolean } }) {
  // Just an explicit false starts with 'tb'. True and a missing argument both start with 'mt', so
  // the page can be opened without naming a platform.
  const state = usePageState(() => new WaimaiNewPageState(args.mtSelected === false ? 'tb' : 'mt'))
  // Reading selected during the observer's render is what makes the page follow the switch. The
  // gradient starts at the full colour, '#FFC500' for 'mt', and ends at the same colour faded to
  // 0.5; the fixed dark header text has to stay legible on each platform's colour.
  const { name, icon, colour } = takeawayPlatforms[state.selected]
  return (
    <PageFrame
      topBar={<BuildAppBar title="外卖红包" color="#222" />}
      backgroundColor={`linear-gradient(${colour}, ${fade(colour, 0.5)})`}
      statusBarIconBrightness="dark"
    >
      <PullRefreshWrapper>
        <div className="px-3 pt-2 pb-6 text-center">
          <header className="text-[#222]">
            <p className="flex items-center justify-center gap-2 text-lg">
              <AssetPicture name="logo" className="rounded" />
              <span className="truncate">{appGlobals.config.appInfo.appName}</span>x
              <AssetPicture name={icon} width={28} className="rounded-md" />
              <span className="shrink-0">{name}</span>
            </p>
            <h1 className="my-7.5 text-2xl">领红包 拿返现</h1>
          </header>
          <TakeawaySwitch selected={state.selected} onSelect={state.select} />
          <section className="mt-7.5 overflow-hidden rounded-2xl bg-surface">
            <h2 className="line-clamp-2 bg-main/10 px-3 py-2.5 font-medium text-base">┉∞ 点外卖 返红包 ∞┉</h2>
            <TakeawaySteps platform={state.selected} />
            <div className="mx-4 my-7.5">
              <AppButton label="领红包" cornerRadius={24} onTap={state.claim} />
            </div>
            <TakeawayRules platform={state.selected} />
          </section>
        </div>
      </PullRefreshWrapper>
    </PageFrame>
  )
})
