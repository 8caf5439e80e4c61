import type { PayConfig } from '#/store/payConfig.ts'

type ResultAddresses = Pick<PayConfig, 'yeePaySuccUrl' | 'yeePayFailUrl'>

/** The result of a payment, read from the address of its page; undefined while the payment goes on. */
export function paymentEnd(address: string, config?: ResultAddresses): 'paid' | 'refused' | undefined {
  const { yeePaySuccUrl = '', yeePayFailUrl = '' } = config ?? {}
  const isPaid = yeePaySuccUrl !== '' && address.startsWith(yeePaySuccUrl)
  const isRefused = yeePayFailUrl !== '' && address.startsWith(yeePayFailUrl)
  // Where one address begins with the other, the longer one says more.
  if (isPaid && isRefused) return yeePayFailUrl.length > yeePaySuccUrl.length ? 'refused' : 'paid'
  return isPaid ? 'paid' : isRefused ? 'refused' : undefined
}
