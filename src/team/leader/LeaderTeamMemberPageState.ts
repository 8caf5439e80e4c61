import { makeAutoObservable } from 'mobx'
import { PagedListController } from '#/net/PagedListController.ts'
import { type LeaderTeamMember, leaderService } from '#/services/team/LeaderService.ts'

export class LeaderTeamMemberPageState {
  /** 1: those whom the leader has invited; without one, the whole team. */
  level: number | undefined
  readonly members = new PagedListController<LeaderTeamMember>((page) =>
    leaderService.fetchTeamMemberPage(page, this.level),
  )

  constructor(level: number) {
    this.level = level
    makeAutoObservable(this)
  }

  start() {
    void this.members.refresh()
  }

  showLevel(level: number | undefined) {
    this.level = level
    void this.members.restart()
  }
}
