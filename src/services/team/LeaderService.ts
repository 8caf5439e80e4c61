import * as v from 'valibot'
import { apiGet, apiPost } from '#/net/http.ts'
import {
  asSent,
  count,
  fen,
  flag,
  listOf,
  listPage,
  maybe,
  needed,
  number,
  publicName,
  type Read,
  record,
  text,
  time,
} from '#/net/schema.ts'

/** A name, or `otherwise` where the reply has none. */
const nameOr = (otherwise: string) => v.optional(needed(text), otherwise)

/** What a user needs to hold a grade, and what it brings. */
const leaderGrade = record({
  name: nameOr('未知等级'),
  experience: number,
  fanCount: number,
  orderCount: number,
  brokeragePercent: number,
  /** Paid for reaching the grade. */
  upgradeRewardAmount: fen,
})

export type LeaderGrade = Read<typeof leaderGrade>

/** What a user needs to become a team leader. What is missing is not asked for. */
const leaderApplyCondition = record({
  applyExperience: number,
  applyFanCount: number,
  applyOrderCount: number,
  /** The user's name has to be verified first. */
  requireRealnameAuth: flag,
  grades: listOf(leaderGrade),
})

export type LeaderApplyCondition = Read<typeof leaderApplyCondition>

/** Where the user stands. */
const myLeaderInfo = record({
  isLeader: flag,
  leaderGradeName: nameOr('团长'),
  currentExperience: count,
  currentFanCount: count,
  currentOrderCount: count,
  /** "" for those who hold the highest grade. */
  nextGradeName: text,
  nextGradeExperience: count,
  nextGradeFanCount: count,
  nextGradeOrderCount: count,
})

export type MyLeaderInfo = Read<typeof myLeaderInfo>

/** The states of an application and of an identity verification. */
export const reviewStatus = { pending: 0, passed: 1, refused: 2 } as const

/** The user's last application; `status` is one of `reviewStatus`. */
const myLeaderApply = record({ status: number })

const leaderRealnameAuth = record({
  /** Without one, the user has not sent anything yet. */
  id: asSent,
  /** One of `reviewStatus`. */
  status: number,
  auditReason: text,
})

export type LeaderRealnameAuth = Read<typeof leaderRealnameAuth>

/** Who the user is, with the addresses of the uploaded pictures of their identity card. */
export interface LeaderIdentityForm {
  realName: string
  idCard: string
  idCardFrontUrl: string
  idCardBackUrl: string
  /** The user with the card in their hand. */
  idCardHandUrl?: string
}

const leaderExperienceRecord = record({
  title: nameOr('经验变动'),
  description: text,
  /** Below 0 for a loss. */
  experience: count,
  /** The total after the change. */
  totalExperience: count,
  createTime: time,
})

export type LeaderExperienceRecord = Read<typeof leaderExperienceRecord>

const leaderTeamMember = record({
  nickname: publicName,
  avatar: text,
  /** How many they have invited themselves. */
  childCount: count,
  createTime: time,
})

export type LeaderTeamMember = Read<typeof leaderTeamMember>

const leaderTeamSummary = record({
  directMemberCount: count,
  totalMemberCount: count,
  availableBrokerage: fen,
  frozenBrokerage: fen,
  totalBrokerage: fen,
  totalWithdrawn: fen,
  teamBrokeragePercent: count,
  leaderGradeName: nameOr('无'),
})

export type LeaderTeamSummary = Read<typeof leaderTeamSummary>

/** The programme of team leaders: how users join it, their grades and their teams. */
export const leaderService = {
  fetchLeaderApplyCondition: () =>
    apiGet('/trade/leader/get-apply-condition', { data: v.optional(leaderApplyCondition, {}) }),

  fetchMyLeaderInfo: () => apiGet('/trade/leader/get-my-info', { data: v.optional(myLeaderInfo, {}) }),

  fetchMyLeaderApply: () => apiGet('/trade/leader/get-my-apply', { data: maybe(myLeaderApply) }),

  submitLeaderApply: (identity: LeaderIdentityForm | Record<string, never>) =>
    apiPost('/trade/leader/apply', { body: identity }),

  fetchLeaderRealnameAuth: () =>
    apiGet('/trade/leader/realname-auth/get', { data: v.optional(leaderRealnameAuth, {}) }),

  submitLeaderRealnameAuth: (identity: LeaderIdentityForm) =>
    apiPost('/trade/leader/realname-auth/submit', { body: identity }),

  fetchLeaderExperiencePage: (pageNo: number) =>
    apiGet('/trade/leader/get-experience-record-page', {
      query: { pageNo, pageSize: 20 },
      data: listPage(leaderExperienceRecord, 20),
    }),

  /** `level` 1: those whom the user has invited; without one, the whole team. */
  fetchTeamMemberPage: (pageNo: number, level?: number) =>
    apiGet('/trade/leader/get-team-member-page', {
      query: { pageNo, pageSize: 10, level },
      data: listPage(leaderTeamMember),
    }),

  fetchMyTeamSummary: () =>
    apiGet('/trade/leader/get-my-team-summary', { data: v.optional(leaderTeamSummary, {}) }),
}
