import type { Choice, Offer } from './offerOf.ts'

function includes(whole: Choice, part: Choice): boolean {
  return Object.entries(part).every(([name, value]) => whole[name] === value)
}

/** Those that have all that was chosen so far. */
export function fitting(offers: Offer[], choice: Choice): Offer[] {
  return offers.filter(({ values }) => includes(values, choice))
}

/** The one that was chosen; nothing while something is left to choose. */
export function chosenOffer(offers: Offer[], choice: Choice): Offer | undefined {
  const whole = fitting(offers, choice).filter(({ values }) => includes(choice, values))
  return whole.find(({ stock }) => stock > 0) ?? whole[0]
}

export function canBeHad(offers: Offer[], choice: Choice): boolean {
  return fitting(offers, choice).some(({ stock }) => stock > 0)
}

/** Takes a value, and gives up those earlier ones that can't be had with it. */
export function choose(offers: Offer[], choice: Choice, name: string, value: string): Choice {
  let next: Choice = { [name]: value }
  for (const [other, earlier] of Object.entries(choice)) {
    const more = { ...next, [other]: earlier }
    if (other !== name && canBeHad(offers, more)) next = more
  }
  return next
}

/** All properties with their values, each in the order in which it first comes. */
export function propertyGroups(offers: Offer[]): [name: string, values: string[]][] {
  const groups = new Map<string, Set<string>>()
  for (const { values } of offers) {
    for (const [name, value] of Object.entries(values)) {
      groups.set(name, (groups.get(name) ?? new Set()).add(value))
    }
  }
  return [...groups].map(([name, values]) => [name, [...values]])
}
