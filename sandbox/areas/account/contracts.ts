/*
 * Draws the membership contract as a PDF on each request, either blank or with a closing line that
 * names the member who signed.
 */
import { Hono } from 'hono'
import { findAccount } from '../../accounts/accounts.ts'
import { contractFile } from '../../accounts/contracts.ts'
import { membershipContract } from '../../data/account/membershipContract.ts'
import { drawPdf } from '../../pictures/pdf.ts'

/** The contract for memberships: before anybody has signed it, and as its members have. */
export const contracts = new Hono()

const pdf = { 'Content-Type': 'application/pdf' }

contracts.get('/membership.pdf', (context) =>
  context.body(drawPdf('加盟服务合同', membershipContract), 200, pdf),
)

contracts.get('/:file{contract-\\w+\\.pdf}', (context) => {
  // Splitting contract-ab12.pdf at the hyphen and the dot gives "contract", "ab12" and "pdf"; \w
  // admits neither separator, so the code stays whole.
  const [, code = ''] = context.req.param('file').split(/[-.]/)
  const member = findAccount(({ contractPath }) => contractPath === contractFile(code))
  if (!member) return context.notFound()
  const signed = `乙方：${member.papers.cardName}　　合同编号：${code}　　已签署`
  return context.body(drawPdf('加盟服务合同', [...membershipContract, signed]), 200, pdf)
})
