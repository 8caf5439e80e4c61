import * as v from 'valibot'
import { apiGet } from '#/net/http.ts'
import { listOf, needed, number, type Read, record, text } from '#/net/schema.ts'

const city = record({
  name: needed(text),
  /** The letter under which it stands in the list; "★" for the most wanted. */
  tag: text,
})

export type CityItem = Partial<Read<typeof city>> & { name: string }

export const locationApi = {
  /** In the order in which they are shown: all of one tag in a row. */
  fetchCityList: () => apiGet('/system/area/cityList', { data: listOf(city) }),

  /** Where a city lies. */
  fetchLocationByAddress: (address: string) =>
    apiGet('/tk/user/getlocation', {
      query: { address },
      data: record({ longitude: needed(number), latitude: needed(number) }),
      needsSuccess: true,
    }),

  /** The city at a position. `dyLocal` asks for the codes that local offers need. */
  fetchUserCity: (longitude: number, latitude: number, dyLocal = false) =>
    apiGet('/tk/user/getcity', {
      query: { longitude, latitude, dyLocal },
      data: record({ city: text, cityCode: number }),
      needsSuccess: true,
    }),

  /** The web page on which a platform sells meals and outings near the user. */
  fetchLocalLife: (platform: string) =>
    apiGet('/ku/locallife', {
      query: { platform },
      data: v.optional(record({ link: text, name: text }), {}),
    }),
}
