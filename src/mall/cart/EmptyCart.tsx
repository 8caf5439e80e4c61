/*
 * Fills the place of a cart without lines with an icon, a hint and a button that opens the page of
 * the categories to go shopping.
 */
import { pushNamedRoute } from '#/navigator/stack.ts'
import { AppButton } from '#/ui/form/AppButton.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'

export function EmptyCart() {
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
