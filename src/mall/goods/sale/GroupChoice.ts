import { makeAutoObservable, observableRef } from 'mobx'
import { hasRunOut } from '#/lib/countdown.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import type { GroupHead } from '#/services/mall/groups.ts'

/** What decides whether a group can be joined. */
type Group = Pick<GroupHead, 'id' | 'userSize' | 'userCount'>

/** Groups that wait for others, and the one that the user joins. Without one they open their own. */
export class GroupChoice {
  readonly heads: LoadedValue<GroupHead[]>
  private wanted: Group | undefined
  /** Groups that have run out of time while the user looked at them. */
  private readonly over = new Set<number>()

  constructor(load: () => Promise<GroupHead[]>) {
    this.heads = new LoadedValue(load)
    makeAutoObservable<this, 'wanted'>(this, { wanted: observableRef })
  }

  /** The group that the user joins; undefined once it is complete or has ended. */
  get joined(): Group | undefined {
    const { value: heads } = this.heads
    const group = heads ? heads.find(({ id }) => id === this.wanted?.id) : this.wanted
    return group && this.canJoin(group) ? group : undefined
  }

  /** The chosen group can't be joined any longer. */
  get isTooLate(): boolean {
    return this.wanted !== undefined && !this.joined
  }

  canJoin(group: Group): boolean {
    return missingIn(group) > 0 && !this.over.has(group.id)
  }

  join(group: Group) {
    this.wanted = group
  }

  openOwn() {
    this.wanted = undefined
  }

  /** The time of a group is up by the clock, which is right again with the server's reply. */
  async end({ id, expireTime }: Pick<GroupHead, 'id' | 'expireTime'>) {
    await this.heads.refresh()
    if (!expireTime || hasRunOut(expireTime)) this.over.add(id)
  }
}

/** How many people a group still needs. */
export const missingIn = ({ userSize, userCount }: Group) => Math.max(userSize - userCount, 0)
