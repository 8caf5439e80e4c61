import { observable } from 'mobx'
import type { Fen } from '#/lib/money.ts'
import { PagedListController } from '#/net/PagedListController.ts'
import { type AlertFilter, type PriceAlert, priceAlertApi } from '#/services/platforms/PriceAlertApi.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'

/** The words with which the server says that goods cost less than the user has asked for. */
const reachedStatus = '已低于监控价'

export function isReached({ priceStatus }: PriceAlert): boolean {
  return priceStatus === reachedStatus
}

const filters: { title: string; status: AlertFilter }[] = [
  { title: '全部', status: 0 },
  { title: '监控中', status: 1 },
  { title: '监控成功', status: 2 },
]

/**
 * The user's price alerts. The same alert may stand in several lists. After a failed change they load
 * again, since it may have been made all the same.
 */
export class PriceAlertsState {
  readonly tabs = filters.map(({ title, status }) => ({ title, alerts: listAlerts(status) }))

  /** The lists that have been opened. */
  private get lists() {
    return this.tabs.map(({ alerts }) => alerts).filter(({ status }) => status !== 'loading')
  }

  async refresh() {
    await Promise.all(this.lists.map((alerts) => alerts.refresh()))
  }

  async cancelPriceAlert({ id }: PriceAlert) {
    const isDeleted = await askServer(() => priceAlertApi.deletePriceAlert(id), { refusal: '删除失败' })
    if (!isDeleted) return void this.refresh()
    for (const { alerts } of this.tabs) alerts.remove((alert) => alert.id === id)
    showToast('已取消监控')
  }

  /** Returns whether the server has taken the new price. */
  async editPriceAlertPrice(edited: PriceAlert, price: Fen): Promise<boolean> {
    const { id } = edited
    const isUpdated = await askServer(() => priceAlertApi.updatePriceAlertPrice(id, price), {
      refusal: '更新失败',
    })
    if (!isUpdated) {
      void this.refresh()
      return false
    }
    const isMoved = isReached(edited) !== (statusAt(price, edited) === reachedStatus)
    for (const { alerts } of this.tabs) {
      alerts.edit(edited, (alert) =>
        Object.assign(alert, { alertPrice: price, priceStatus: statusAt(price, alert) }),
      )
    }
    for (const alerts of this.lists) {
      if (isMoved && !alerts.items.some((alert) => alert.id === id)) void alerts.refresh()
    }
    showToast('已更新监控价')
    return true
  }

  async pinPriceAlert({ id }: PriceAlert) {
    const isPinned = await askServer(() => priceAlertApi.submitPriceAlertPin(id), { refusal: '置顶失败' })
    if (isPinned) showToast('已置顶')
    void this.refresh()
  }
}

function listAlerts(status: AlertFilter) {
  return new PagedListController<PriceAlert>(
    async (page) => {
      const { list, total } = await priceAlertApi.fetchPriceAlertList(page, status)
      return { items: list.map((alert) => observable(alert)), total }
    },
    { keyOf: ({ id }) => id },
  )
}

/** What `priceStatus` is until the server sends it. */
function statusAt(price: Fen, alert: PriceAlert): string {
  const { currentPrice, priceStatus } = alert
  if (currentPrice !== undefined && currentPrice < price) return reachedStatus
  return isReached(alert) ? '高于监控价' : priceStatus
}
