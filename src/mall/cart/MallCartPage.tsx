import { useStandsInTab } from '#/navigator/tabPlace.tsx'
import { usePageState } from '#/navigator/usePageState.ts'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { useReloadWhenShown } from '#/ui/tabs/useReloadWhenShown.ts'
import { CartBar } from './CartBar.tsx'
import { CartHead } from './CartHead.tsx'
import { CartList } from './CartList.tsx'
import { EmptyCart } from './EmptyCart.tsx'
import { MallCartPageState } from './MallCartPageState.ts'
import { mallCartStore } from './MallCartStore.ts'

export function MallCartPage() {
  const standsInTab = useStandsInTab()
  const state = usePageState((closed) => new MallCartPageState(closed, standsInTab))
  useReloadWhenShown(mallCartStore, (cart) => cart.loadCart())
  return (
    <PageFrame topBar={standsInTab ? <div className="h-(--inset-top)" /> : <BuildAppBar title="购物车" />}>
      <DataListView
        controller={mallCartStore}
        loadingCentred
        emptyView={<EmptyCart />}
        contentBuilder={() => (
          <div className="flex h-full flex-col">
            <CartHead state={state} />
            <CartList />
            <CartBar state={state} />
          </div>
        )}
      />
    </PageFrame>
  )
}
