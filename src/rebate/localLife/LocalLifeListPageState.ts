/*
 * Holds what the tabs of the local page share: the categories and the user's place. start begins
 * both loads side by side, as neither needs the other. findPlace asks for the position, then for
 * its city, and can be called again to renew the place.
 */
import { makeAutoObservable, observableRef } from 'mobx'
import { askForPosition } from '#/actions/permissions/userPosition.ts'
import type { Position } from '#/bridge/location.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { locationApi } from '#/services/LocationApi.ts'
import { cityName } from '#/services/location.ts'
import { douyinApi } from '#/services/platforms/DouyinApi.ts'

interface Place extends Position {
  city: string
  cityCode: number
}

const question = '是否允许在使用过程中获取您的定位信息用于展示附近商家和团购商品？'

export class LocalLifeListPageState {
  readonly categories = new LoadedValue(douyinApi.fetchDyLifeCategoryList)
  /** Where the user is: without it there are no offers. */
  place: Place | undefined
  isLocating = false

  constructor() {
    // The place is observed by reference: replace it as a whole, since a change inside it would go
    // unnoticed.
    makeAutoObservable(this, { place: observableRef })
  }

  start() {
    void this.categories.refresh()
    void this.findPlace()
  }

  async findPlace() {
    this.isLocating = true
    const position = await askForPosition('DyLocal', question)
    // Position and city are set in one step after both are known, so observers never see new
    // coordinates with an old city. Without a position the former place stays.
    if (position) this.place = { ...position, ...(await this.findCity(position)) }
    this.isLocating = false
  }

  /** The offers load without a city, too: after a failure the last known one stays. */
  private async findCity({ longitude, latitude }: Position) {
    try {
      const { city, cityCode = 0 } = await locationApi.fetchUserCity(longitude, latitude, true)
      return { city: cityName(city), cityCode }
    } catch {
      // Here this.place is still the former one. On the very first search there is none, which
      // gives an empty city and the code 0.
      const { city = '', cityCode = 0 } = this.place ?? {}
      return { city, cityCode }
    }
  }
}
