/*
 * Puts the cart page together. The shared store is the controller of the list view, so its status
 * decides between the cart and the empty view, while a state object of this page handles editing,
 * deleting and checkout. In a tab a spacer takes the place of the app bar.
 */
import { pushNamedRoute } from '#/navigator/stack.ts'
import { useStandsInTab } from '#/navigator/tabPlace.tsx'
import { usePageState } from '#/navigator/usePageState.ts'
import { AppButton } from '#/ui/form/AppButton.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { useReloadWhenShown } from '#/ui/tabs/useReloadWhenShown.ts'
import { CartBar } from './CartBar.tsx'
import { CartHead } from './CartHead.tsx'
import { CartList } from './CartList.tsx'
import { MallCartPageState } from './MallCartPageState.ts'
import { mallCartStore } from './MallCartStore.ts'

export function MallCartPage() {
  const standsInTab = useStandsInTab()
  // The state has to know about the tab: outside one it also reloads when the app resumes, while a
  // tab relies on the hook below.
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

/**
 * Guests see this too, since the store reports them as 'empty'.
 */
function EmptyCart() {
  return (
    <div className="flex flex-col items-center gap-4 px-4 pb-14 text-center text-[15px] text-muted">
      <Icon name="cart" size={80} colour="var(--faint)" />
      购物车空空如也，快去逛逛吧~
      <AppButton
        label="去逛逛"
        height={40}
        innerPadding={36}
        cornerRadius={20}
        fontSize={15}
        onTap={() => pushNamedRoute('/mallCategoryPage', {})}
      />
    </div>
  )
}
