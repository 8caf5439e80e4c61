import { DataListView } from '#/ui/list/DataListView.tsx'
import { BuildDetailLoadingSkeleton } from '../../../goods/sections/BuildDetailLoadingSkeleton.tsx'
import { GoodsGallery } from '../../../goods/sections/GoodsGallery.tsx'
import type { GroupActivityState } from './GroupActivityState.ts'
import { GroupPrice } from './GroupPrice.tsx'
import { OpenGroups } from './OpenGroups.tsx'
import { SelectedSku } from './SelectedSku.tsx'

export function GroupGoodsSection({ state }: { state: GroupActivityState }) {
  const { sale } = state
  return (
    <>
      <GoodsGallery sale={sale} />
      <DataListView
        controller={sale.goods}
        loadingView={<BuildDetailLoadingSkeleton />}
        contentBuilder={() => (
          <>
            <GroupPrice state={state} />
            <SelectedSku sale={sale} />
            <OpenGroups sale={sale} />
          </>
        )}
      />
    </>
  )
}
