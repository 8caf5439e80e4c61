import { makeAutoObservable } from 'mobx'
import { LoadedValue } from '#/net/LoadedValue.ts'
import type { GroupHead } from '#/services/mall/groups.ts'

/** Groups that wait for others, and the one that the user joins. Without one they open their own. */
export class GroupChoice {
  readonly heads: LoadedValue<GroupHead[]>
  private joinedId = 0

  constructor(load: () => Promise<GroupHead[]>) {
    this.heads = new LoadedValue(load)
    makeAutoObservable(this, { heads: false })
  }

  get offered(): GroupHead[] {
    return this.heads.value?.slice(0, 3) ?? []
  }

  /** Nothing once the group has found its people or is gone. */
  get joined(): GroupHead | undefined {
    return this.offered.find((head) => head.id === this.joinedId && missingIn(head) > 0)
  }

  /** Once more gives the group up again. */
  join({ id }: GroupHead) {
    this.joinedId = this.joined?.id === id ? 0 : id
  }
}

/** How many people a group still needs. */
export const missingIn = ({ userSize, userCount }: GroupHead) => Math.max(userSize - userCount, 0)
