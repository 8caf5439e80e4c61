import { observer } from 'mobx-react-lite'
import { ConfiguredGoodsList, type PageGoodsListSettings } from '#/rebate/lists/ConfiguredGoodsList.tsx'
import type { ComponentStyle } from '#/store/template.ts'
import { toDoubleOr } from '#/ui/style/styleMap.ts'
import type { DirPageState } from '../DirPageState.ts'

interface PageGoodsProps {
  state: DirPageState
  settings: PageGoodsListSettings
}

/** A list of goods that scrolls with its page. */
export const PageGoods = observer(function PageGoods({ state, settings }: PageGoodsProps) {
  return (
    <div style={sidesOf(settings)}>
      <ConfiguredGoodsList
        {...settings}
        keyword={state.keyword}
        refreshToken={state.refreshToken}
        onReloadComplete={(status) => state.onReloadComplete(status)}
      />
    </div>
  )
})

/** In one column every row is framed by itself; two columns have the room beside them in common. */
function sidesOf({ crossCount, itemStyle }: PageGoodsListSettings) {
  if (crossCount !== 2) return undefined
  const { marginLeft, paddingLeft, marginRight, paddingRight } = (itemStyle.listStyle ?? {}) as ComponentStyle
  return {
    paddingLeft: toDoubleOr(marginLeft) + toDoubleOr(paddingLeft),
    paddingRight: toDoubleOr(marginRight) + toDoubleOr(paddingRight),
  }
}
