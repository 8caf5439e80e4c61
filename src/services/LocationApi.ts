import { apiGet } from '#/net/http.ts'
import { authorise } from './authorise.ts'

export interface UserCity {
  city?: string
  cityCode?: number
}

export const locationApi = {
  /** The city at a position. `dyLocal` asks for the codes that local offers need. */
  async fetchUserCity(longitude: number, latitude: number, dyLocal = false) {
    await authorise()
    return apiGet<UserCity>('/tk/user/getcity', { longitude, latitude, dyLocal })
  },
}
