/*
 * Shows the poster of the goods over a bar to save it, copy its text or share it. `SellPageState`
 * holds the goods, the invite code and the link, and does the work of each button; the page only
 * supplies the drawn element. The poster is there from the start and gains its QR code once
 * `shareLink` has a value. The `DataListView` below stands for the loading of that link, hence its
 * empty content.
 */
import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { PosterBar } from '#/actions/share/PosterBar.tsx'
import { usePageState } from '#/navigator/usePageState.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { GoodsPoster } from './GoodsPoster.tsx'
import type { SharedGoods } from './goodsShareAddress.ts'
import { SellPageState } from './SellPageState.ts'

/** A poster of goods, to share with friends. */
export const SellPage = observer(function SellPage({ args }: { args: SharedGoods }) {
  const state = usePageState(() => new SellPageState(args))
  const poster = useRef<HTMLDivElement>(null)
  // Reads the ref at the tap and not at the render, when the element may not exist yet. Without an
  // element the tap does nothing.
  const withPoster = (act: (view: HTMLElement) => unknown) => () => poster.current && act(poster.current)
  return (
    <PageFrame
      topBar={<BuildAppBar title="分享好货" />}
      bottomBar={
        <PosterBar
          actions={[
            {
              icon: 'download',
              label: '保存图片',
              onTap: withPoster((view) => state.saveGoodsPoster(view)),
            },
            { icon: 'copy', label: '复制链接', onTap: () => state.copyShareText() },
            { icon: 'share', label: '分享好货', onTap: withPoster((view) => state.shareGoodsPoster(view)) },
          ]}
        />
      }
    >
      <div className="h-full overflow-y-auto px-4 pt-1">
        <div className="overflow-hidden rounded-2xl shadow-sm">
          <GoodsPoster
            ref={poster}
            goods={state.goods}
            shareLink={state.shareLink.value}
            inviteCode={appGlobals.loggedIn ? state.inviteCode : ''}
          />
        </div>
        <div className="py-4">
          <DataListView controller={state.shareLink} loadingCentred contentBuilder={() => null} />
        </div>
      </div>
    </PageFrame>
  )
})
