import { DataListView } from '#/ui/list/DataListView.tsx'
import { BuildDetailLoadingSkeleton } from '../../../goods/sections/BuildDetailLoadingSkeleton.tsx'
import { GoodsGallery } from '../../../goods/sections/GoodsGallery.tsx'
import type { GroupActivityState } from './GroupActivityState.ts'
import { GroupPrice } from './GroupPrice.tsx'
import { OpenGroups } from './OpenGroups.tsx'
import { SelectedSku } from './SelectedSku.tsx'

export function GroupGoodsSection({ state }: { state: GroupActivityState }) {
  const { sale, seen } = state
  return (
    <>
      <GoodsGallery sale={sale} firstSeen={seen.picUrl} />
      <DataListView
        controller={sale.goods}
        loadingView={<BuildDetailLoadingSkeleton name={seen.name} />}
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
