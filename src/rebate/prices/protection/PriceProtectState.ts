/*
 * Holds the figures and the records of price protection, with one separately loaded list per tab.
 * Refreshing covers the statistics and the selected tab only, and the other lists wait until they
 * are selected.
 */
import { makeAutoObservable } from 'mobx'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { failureText } from '#/net/RequestFailure.ts'
import {
  type ProtectRecord,
  type ProtectStatistics,
  type ProtectStatus,
  userConfigService,
} from '#/services/account/UserConfigService.ts'
import { showToast } from '#/ui/showToast.tsx'
import { openPriceProtectClaim } from './openPriceProtectClaim.ts'

interface ProtectTab {
  label: string
  /**
   * Statuses may overlap between tabs: a record with status 0 is listed under both of the first
   * two.
   */
  statuses: ProtectStatus[]
  emptyText: string
}

const tabs: ProtectTab[] = [
  { label: '已降价可申请', statuses: [0], emptyText: '当前没有已降价的订单' },
  { label: '监控中', statuses: [0, 1], emptyText: '当前没有监控中的订单' },
  { label: '已结束', statuses: [2], emptyText: '当前没有已结束的订单' },
]

/** What the user has bought and what it costs by now. */
export class PriceProtectState {
  readonly tabs = tabs.map(({ statuses, ...tab }) => ({
    ...tab,
    records: new LoadedValue(() => userConfigService.fetchPriceProtectList(statuses)),
  }))
  /**
   * An empty reply keeps the figures already shown, or gives an empty object the first time.
   */
  readonly statistics: LoadedValue<ProtectStatistics> = new LoadedValue(
    async () => (await userConfigService.fetchPriceProtectStatistics()) ?? this.statistics.value ?? {},
  )
  /**
   * Starts on the second tab, 监控中.
   */
  selected = 1

  constructor() {
    makeAutoObservable(this, { tabs: false })
  }

  get tab() {
    return this.tabs[this.selected]
  }

  async refresh(): Promise<boolean> {
    const loads = [this.statistics.refresh(), this.tab?.records.refresh()]
    // True only if both loads succeed. The pull-to-refresh header depends on this result.
    return (await Promise.all(loads)).every(Boolean)
  }

  select(index: number) {
    if (index === this.selected) return
    this.selected = index
    void this.tab?.records.retry()
  }

  /** Opens the page on which the platform pays the difference, and notifies the server. */
  async requestPriceProtect({ id, platform, protectStatus }: ProtectRecord) {
    // Only status 0 can be claimed, though the 监控中 tab lists status 1 as well.
    if (protectStatus !== 0) return showToast('未满足价保条件')
    // If the platform's page did not open, no application is reported to the server.
    if (!(await openPriceProtectClaim(platform))) return
    try {
      await userConfigService.submitPriceProtectApply(id)
    } catch (error) {
      showToast(failureText(error, '申请失败，请重试'))
    }
    // Without a reply the server may have accepted it all the same.
    await this.refresh()
  }
}
