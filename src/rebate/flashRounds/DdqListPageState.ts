import { makeAutoObservable, observableRef } from 'mobx'
import { PagedListController } from '#/net/PagedListController.ts'
import { channelListApi } from '#/services/platforms/ChannelListApi.ts'
import type { FlashRound } from '#/services/platforms/flashRounds.ts'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'

export interface FlashGoods {
  goods: RebateGoodsItem
  /** Their round has not begun. */
  isToCome: boolean
}

/** The flash rounds of the day, and the goods of one of them. */
export class DdqListPageState {
  rounds: FlashRound[] = []
  /** The round in sight; until the user chooses one, the server does. */
  currentDdqTime: FlashRound['ddqTime'] | null = null
  readonly roundData: PagedListController<FlashGoods>

  constructor() {
    this.roundData = new PagedListController<FlashGoods>(() => this.loadDdqRound())
    makeAutoObservable(this, { rounds: observableRef })
  }

  start() {
    void this.roundData.refresh()
  }

  selectDdqRound({ ddqTime }: FlashRound) {
    this.currentDdqTime = ddqTime
    void this.roundData.restart()
  }

  private async loadDdqRound() {
    const wanted = this.currentDdqTime
    const { ddqTime = wanted, roundsList, goodsList } = await channelListApi.fetchDdqList(wanted)
    if (wanted === this.currentDdqTime) {
      if (roundsList.length > 0) this.rounds = roundsList
      this.currentDdqTime = ddqTime
    }
    const isToCome = roundsList.some((round) => round.ddqTime === ddqTime && round.status === 2)
    return { items: goodsList.map((goods) => ({ goods, isToCome })) }
  }
}
