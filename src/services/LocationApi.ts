import { apiGet } from '#/net/http.ts'
import { number, record, text } from '#/net/schema.ts'

export const locationApi = {
  /** The city at a position. `dyLocal` asks for the codes that local offers need. */
  fetchUserCity: (longitude: number, latitude: number, dyLocal = false) =>
    apiGet('/tk/user/getcity', {
      query: { longitude, latitude, dyLocal },
      data: record({ city: text, cityCode: number }),
      needsSuccess: true,
    }),
}
