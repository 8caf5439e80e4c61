/*
 * Shows the text of the current choice in a row that is one large button. A tap opens the
 * specification sheet for the same sale, and since the row observes the choice, what is picked
 * there appears here too.
 */
import { observer } from 'mobx-react-lite'
import { Icon } from '#/ui/icons/Icon.tsx'
import type { GoodsSale } from '../sale/GoodsSale.ts'
import { openSpecSheet } from '../sheet/openSpecSheet.tsx'
import { SectionCard } from './SectionCard.tsx'

/** The specification that is chosen; a tap leads to the others. */
export const BuildSelectedSkuRow = observer(function BuildSelectedSkuRow({ sale }: { sale: GoodsSale }) {
  return (
    <SectionCard className="p-0">
      <button
        type="button"
        className="flex w-full items-center gap-2.5 p-3.5 text-left text-[13px] active:opacity-60"
        onClick={() => openSpecSheet(sale)}
      >
        <span className="text-muted">已选</span>
        <span className="min-w-0 flex-1 wrap-anywhere">{sale.choice.text}</span>
        <Icon name="chevronRight" size={18} className="shrink-0 text-muted" />
      </button>
    </SectionCard>
  )
})
