import { PagedListController } from '#/net/PagedListController.ts'
import { type PointRecord, walletService } from '#/services/mall/WalletService.ts'

/** What has brought the user points, and what they have spent them on. */
export class PointsLogListState {
  readonly records = new PagedListController<PointRecord>((page) => walletService.fetchPointRecordPage(page))

  start() {
    void this.records.refresh()
  }
}
