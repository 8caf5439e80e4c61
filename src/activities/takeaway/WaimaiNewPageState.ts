/*
 * Remembers the chosen platform and opens its red packet. start fills a map of activity ids in
 * advance; claim uses the id from there, or fetches it on the spot when it is absent or empty.
 */
import { makeAutoObservable } from 'mobx'
import { openActivityLink } from '#/actions/links/openActivityLink.ts'
import { openFetchedLink } from '#/actions/links/openFetchedLink.ts'
import { appLog } from '#/net/appLog.ts'
import { type TakeawayPlatform, takeawayOrder, takeawayPlatforms } from './takeawayPlatforms.ts'

export class WaimaiNewPageState {
  selected: TakeawayPlatform
  /** The activities that are the red packets, as far as they have loaded. */
  readonly #activityIds = new Map<TakeawayPlatform, string>()

  constructor(selected: TakeawayPlatform) {
    this.selected = selected
    makeAutoObservable(this, {}, { autoBind: true })
  }

  /** Loads the activities ahead, so that a tap opens them at once. */
  start() {
    for (const platform of takeawayOrder) {
      // Each load catches its own error, so a failure of one platform is logged and doesn't affect
      // the other.
      this.loadActivityId(platform).catch((error) => appLog('takeaway', platform, error))
    }
  }

  select(platform: TakeawayPlatform) {
    this.selected = platform
  }

  async claim() {
    // Taken before any waiting, so a switch made during the fetch can't change which packet opens.
    const platform = this.selected
    const { linkType } = takeawayPlatforms[platform]
    const open = (id: string) => openActivityLink(linkType, id)
    const known = this.#activityIds.get(platform)
    if (known) return open(known)
    await openFetchedLink(async () => {
      const id = await this.loadActivityId(platform)
      // An empty id yields no function to open anything.
      return id && (() => open(id))
    })
  }

  private async loadActivityId(platform: TakeawayPlatform) {
    const id = await takeawayPlatforms[platform].fetchActivityId()
    this.#activityIds.set(platform, id)
    return id
  }
}
