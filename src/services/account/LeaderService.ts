import { apiGet } from '#/net/http.ts'
import { count, listPage, type Read, record, text } from '#/net/schema.ts'

/** Amounts are in fen. */
const teamSummary = record({
  directMemberCount: count,
  totalMemberCount: count,
  availableBrokerage: count,
  frozenBrokerage: count,
  totalBrokerage: count,
  totalWithdrawn: count,
  /** What the leader gets of the team's commission, in percent. */
  teamBrokeragePercent: count,
  leaderGradeName: text,
})

export type LeaderTeamSummary = Read<typeof teamSummary>

/** Times come as texts to show, such as 2024-05-01 12:30:00. */
const teamMember = record({ nickname: text, avatar: text, childCount: count, createTime: text })

export type LeaderTeamMember = Read<typeof teamMember>

/** What a leader has gained or lost, and how much they had then. */
const experienceRecord = record({
  title: text,
  description: text,
  experience: count,
  totalExperience: count,
  createTime: text,
})

export type LeaderExperienceRecord = Read<typeof experienceRecord>

const experiencePageSize = 20

/** What concerns the leaders of teams. */
export const leaderService = {
  fetchMyTeamSummary: () => apiGet('/trade/leader/get-my-team-summary', { data: teamSummary }),

  /** Level 1: those whom the leader has invited; without a level, the whole team. */
  fetchTeamMemberPage: (pageNo: number, level?: number) =>
    apiGet('/trade/leader/get-team-member-page', {
      query: { pageNo, pageSize: 10, level },
      data: listPage(teamMember),
    }),

  async fetchLeaderExperiencePage(pageNo: number) {
    const query = { pageNo, pageSize: experiencePageSize }
    const data = listPage(experienceRecord)
    const page = await apiGet('/trade/leader/get-experience-record-page', { query, data })
    return { ...page, pageSize: experiencePageSize }
  },
}
