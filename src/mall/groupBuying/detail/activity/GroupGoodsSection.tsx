/*
 * Puts together the first section of the activity page. The gallery stands outside the list view,
 * so the picture from the previous page can show while the goods load. The skeleton shows the name
 * from there in the same way.
 */
import { DataListView } from '#/ui/list/DataListView.tsx'
import { BuildDetailLoadingSkeleton } from '../../../goods/sections/BuildDetailLoadingSkeleton.tsx'
import { GoodsGallery } from '../../../goods/sections/GoodsGallery.tsx'
import type { GroupActivityState } from './GroupActivityState.ts'
import { GroupPrice } from './GroupPrice.tsx'
import { OpenGroups } from './OpenGroups.tsx'
import { SelectedSku } from './SelectedSku.tsx'

export function GroupGoodsSection({ state }: { state: GroupActivityState }) {
  // The preview is fixed when the state is created and isn't observable, so nothing here redraws
  // because of it.
  const { sale, preview } = state
  return (
    <>
      <GoodsGallery sale={sale} firstSeen={preview.picUrl} />
      <DataListView
        controller={sale.goods}
        loadingView={<BuildDetailLoadingSkeleton name={preview.name} />}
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
