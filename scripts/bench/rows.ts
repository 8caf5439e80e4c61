/*
 * Lists what the benchmark measures, in one table keyed by the title of each measurement. An entry
 * pairs a start address with a function that works on a Playwright page and gives a number, and
 * says in words what that number should come to. Some entries bring a floor, a second measurement
 * on a bare page, so that the result can be read against what the machine itself needs. Nothing
 * runs here: the table only refers to the functions.
 */
import { countFrames, shownAfter } from './inPage.ts'
import { heapGrowth } from './memory.ts'
import type { Measurement } from './openBrowser.ts'
import { busyAtRest } from './rest.ts'
import { countCards, scroll } from './scrolling.ts'
import { filledWithoutRing, loadedCode, shownWithoutRing } from './start.ts'
import { addPieces, openGoods, openPage, tapOnNothing, typeInSearchField } from './taps.ts'

export interface Row {
  /**
   * Wording for the reader, not a number to compare with: "under 1.5 floors" means under 300 ms
   * where the floor takes 200 ms.
   */
  aim: string
  /**
   * Has to fit what `measure` returns: `loadedCode` divides bytes by 1000, hence KB. Empty for a
   * plain count.
   */
  unit: string
  /** Where the measurement begins, such as `#/search`. */
  address: string
  measure: Measurement
  /** The least that can be reached: the measurement on a page with nothing else. */
  floor?: { address: string; measure: Measurement }
  /** How many times slower the processor is made; four by default. */
  slowed?: number
  /** One is enough where the result doesn't depend on the machine. */
  runs?: number
}

/**
 * `openGoods`, `scroll` and `countCards` look for their cards inside the `/customDirPage` route,
 * so their rows have to start there.
 */
const goods = '#/customDirPage?id=12'

export const rows: Record<string, Row> = {
  'code before the first tab, compressed': {
    aim: 'under 200 KB',
    unit: 'KB',
    address: '',
    measure: loadedCode,
    runs: 1,
  },
  'start with a stored template, without the ring': {
    aim: 'under 1.5 floors',
    unit: 'ms',
    address: '',
    measure: shownWithoutRing,
    floor: { address: 'floor.html', measure: shownAfter },
  },
  'the same until the home page is drawn': {
    aim: 'under 2 floors',
    unit: 'ms',
    address: '',
    measure: filledWithoutRing,
    floor: { address: 'floor.html', measure: shownAfter },
  },
  'opening a page, tap to first frame': {
    aim: 'under 100 ms',
    unit: 'ms',
    address: '',
    measure: openPage,
  },
  'goods from a card, tap to picture and title': {
    aim: 'under 100 ms',
    unit: 'ms',
    address: goods,
    measure: openGoods,
  },
  'typing in the search field, key to letter': {
    aim: 'under 50 ms',
    unit: 'ms',
    address: '#/search',
    measure: typeInSearchField,
  },
  'cart with 200 lines, tap on "+" to the new count': {
    aim: 'under 50 ms',
    unit: 'ms',
    address: '#/mallCartPage',
    measure: addPieces,
    floor: { address: 'floor.html', measure: tapOnNothing },
  },
  'scrolling 10,000 goods for 3 s, slowed six times': {
    aim: '140 of 180 frames',
    unit: 'frames',
    address: goods,
    measure: scroll,
    floor: { address: 'floor.html#boxes', measure: countFrames },
    slowed: 6,
  },
  'cards in the page while scrolling': {
    aim: 'under 80',
    unit: '',
    address: goods,
    measure: countCards,
    runs: 1,
  },
  'home page that nobody touches, time at work': {
    aim: 'under 20 %',
    unit: '%',
    address: '',
    measure: busyAtRest,
    runs: 3,
  },
  'heap after 250 pages opened and closed': {
    aim: 'under 5 MB more',
    unit: 'MB',
    address: '',
    measure: heapGrowth,
    runs: 1,
  },
}
