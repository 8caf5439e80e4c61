/*
 * Joins the server's list of platforms with the fees it reports by platform.
 */
import type { Fen } from '#/lib/money.ts'
import { earningsService } from '#/services/account/EarningsService.ts'

export interface PlatformEarnings {
  platform: string
  title: string
  /** Of orders. */
  count: number
  fee: Fen
}

/** What each platform brings in a category and a period. */
export async function loadPlatformEarnings(
  cid: number,
  type: number,
  uid: number | undefined,
): Promise<PlatformEarnings[]> {
  // Nobody to ask about, so neither request is sent.
  if (uid === undefined) return []
  const [platforms, fees] = await Promise.all([
    earningsService.fetchFeeTabs(),
    earningsService.fetchFeeDetail(cid, type, uid),
  ])
  // The platforms decide rows and order: one without fees stays, with 0 orders and 0 fen.
  return platforms.map(({ platform, title }) => {
    const { count = 0, feeValue = 0 } = fees[platform] ?? {}
    return { platform, title, count, fee: feeValue }
  })
}
