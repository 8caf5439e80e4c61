import * as v from 'valibot'
import { needed, record, text } from '#/net/schema.ts'
import { settings } from '#/settings.ts'

const cardInfo = record({ bank: needed(text) })

/**
 * The address of the logo of a card's bank. The number is sent to a service that doesn't belong to the operator;
 * where none is set, nothing is sent and the result is "".
 */
export async function lookupBankByCardNumber(digits: string): Promise<string> {
  const { cardCheckUrl, bankLogoUrl } = settings
  if (!cardCheckUrl || !bankLogoUrl) return ''
  const query = `_input_charset=utf-8&cardNo=${digits}&cardBinCheck=true`
  const reply = await fetch(`${cardCheckUrl}/validateAndCacheCardInfo.json?${query}`)
  const { bank } = v.parse(cardInfo, await reply.json())
  return `${bankLogoUrl}/combo.png?d=cashier&t=${encodeURIComponent(bank)}_s`
}
