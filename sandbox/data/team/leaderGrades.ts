/** What a user needs for a grade, and what it brings them. Money is in fen. */
export interface LeaderGrade {
  name: string | null
  fanCount?: number
  orderCount?: number
  experience?: number
  brokeragePercent?: number
  upgradeRewardAmount?: number
}

/** The lowest first: it is what an application needs. */
export const leaderGrades: LeaderGrade[] = [
  { name: '初级团长', fanCount: 10, orderCount: 30, experience: 500, brokeragePercent: 8 },
  {
    name: '中级团长',
    fanCount: 20,
    orderCount: 120,
    experience: 1500,
    brokeragePercent: 12,
    upgradeRewardAmount: 1250,
  },
  {
    name: '高级团长',
    fanCount: 200,
    orderCount: 3000,
    experience: 50_000,
    brokeragePercent: 18,
    upgradeRewardAmount: 58_800,
  },
  {
    name: '城市合伙人荣誉团长（每年度由平台运营委员会评选）',
    fanCount: 12_800,
    experience: 2_000_000,
    brokeragePercent: 25,
    upgradeRewardAmount: 1_000_000,
  },
]
