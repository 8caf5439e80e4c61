import { showBottomSheet } from '#/ui/dialogs/showAppDialog.tsx'
import type { MallGoodsDetailPageState } from '../MallGoodsDetailPageState.ts'
import { SpecSheet } from './SpecSheet.tsx'

/** Every purchase leads through it. */
export function openSpecSheet(state: MallGoodsDetailPageState) {
  state.choice.setCount(1)
  return showBottomSheet(<SpecSheet state={state} />)
}
