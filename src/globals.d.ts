/** Version of this build, from package.json. */
declare const __APP_VERSION__: string

/** These came with Chromium 97; all else that arrays have learned since ES2022 is too new for some web views. */
interface ReadonlyArray<T> {
  findLast<Found extends T>(is: (item: T, index: number) => item is Found): Found | undefined
  findLast(is: (item: T, index: number) => unknown): T | undefined
  findLastIndex(is: (item: T, index: number) => unknown): number
}

interface Array<T> {
  findLast<Found extends T>(is: (item: T, index: number) => item is Found): Found | undefined
  findLast(is: (item: T, index: number) => unknown): T | undefined
  findLastIndex(is: (item: T, index: number) => unknown): number
}
