import type { CityItem } from '#/services/LocationApi.ts'

export interface CityGroup {
  tag: string
  names: string[]
}

/** The cities in the server's order. Wherever the tag changes, another group begins. */
export function groupCities(cities: CityItem[]): CityGroup[] {
  const groups: CityGroup[] = []
  for (const { name, tag = '' } of cities) {
    const last = groups.at(-1)
    if (last?.tag === tag) last.names.push(name)
    else groups.push({ tag, names: [name] })
  }
  return groups
}
