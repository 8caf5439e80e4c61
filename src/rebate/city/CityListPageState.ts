/*
 * Holds the grouped city list and carries out a choice of city. Both ways of choosing need a name
 * and a position before take stores them and closes the page; if either is lacking, the page stays
 * open.
 */
import { showLocationFailure } from '#/actions/permissions/userPosition.ts'
import { locateDevice, type Position } from '#/bridge/location.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { locationApi } from '#/services/LocationApi.ts'
import { chooseCity, cityName } from '#/services/location.ts'
import { askServer } from '#/ui/askServer.ts'
import { showLoading } from '#/ui/loading.tsx'
import { showToast } from '#/ui/showToast.tsx'
import { groupCities } from './groupCities.ts'

export class CityListPageState {
  /**
   * Grouping is part of the loading, so readers of the value never see the flat list.
   */
  readonly groups = new LoadedValue(async () => groupCities(await locationApi.fetchCityList()))
  readonly #close: (city: string) => void

  constructor(close: (city: string) => void) {
    this.#close = close
  }

  start() {
    void this.groups.refresh()
  }

  async selectCity(name: string) {
    const position = await askServer(() => locationApi.fetchLocationByAddress(name), {
      insteadOfReason: '未能获取该城市的位置，请稍后重试',
    })
    if (position) await this.take(name, position)
  }

  /** Takes the city that the user is in. */
  async relocateCity() {
    const position = await this.locate()
    if (!position) return
    const { longitude, latitude } = position
    // The device gives only coordinates; the name has to come from the server.
    const found = await askServer(() => locationApi.fetchUserCity(longitude, latitude))
    if (found?.city) await this.take(cityName(found.city), position)
    else if (found) showToast('没有找到您所在的城市，请从列表中选择')
  }

  private async locate(): Promise<Position | undefined> {
    const layer = showLoading('定位中')
    try {
      return await locateDevice()
    } catch (error) {
      // Closed before the failure is shown, so that the loading layer does not lie over it while
      // it is awaited.
      layer.close()
      await showLocationFailure('CityList', error)
    } finally {
      layer.close()
    }
  }

  private async take(name: string, position: Position) {
    // The choice is stored before the page closes with its name.
    await chooseCity(name, position)
    this.#close(name)
  }
}
