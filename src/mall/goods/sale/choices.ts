import type { Choice, SkuOffer } from './skuOffer.ts'

function includes(whole: Choice, part: Choice): boolean {
  return Object.entries(part).every(([name, value]) => whole[name] === value)
}

/** The offers that have all the values chosen so far. */
export function matchingOffers(offers: SkuOffer[], choice: Choice): SkuOffer[] {
  return offers.filter(({ values }) => includes(values, choice))
}

/** The offer that the values name; undefined while a property has no value yet. */
export function chosenOffer(offers: SkuOffer[], choice: Choice): SkuOffer | undefined {
  const whole = matchingOffers(offers, choice).filter(({ values }) => includes(choice, values))
  return whole.find(({ stock }) => stock > 0) ?? whole[0]
}

export function isAvailable(offers: SkuOffer[], choice: Choice): boolean {
  return matchingOffers(offers, choice).some(({ stock }) => stock > 0)
}

/** Adds a value, and drops the earlier ones that are not available with it. */
export function choose(offers: SkuOffer[], choice: Choice, name: string, value: string): Choice {
  let next: Choice = { [name]: value }
  for (const [other, earlier] of Object.entries(choice)) {
    const more = { ...next, [other]: earlier }
    if (other !== name && isAvailable(offers, more)) next = more
  }
  return next
}

/** All properties with their values, each in the order in which it first comes. */
export function propertyGroups(offers: SkuOffer[]): [name: string, values: string[]][] {
  const groups = new Map<string, Set<string>>()
  for (const { values } of offers) {
    for (const [name, value] of Object.entries(values)) {
      groups.set(name, (groups.get(name) ?? new Set()).add(value))
    }
  }
  return [...groups].map(([name, values]) => [name, [...values]])
}
