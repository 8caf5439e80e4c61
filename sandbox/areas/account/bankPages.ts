/*
 * Plays the bank for membership orders: the pay page links to a page for success and one for
 * failure, and opening the first settles the order.
 */
import { Hono } from 'hono'
import { html } from 'hono/html'
import { keepAccounts } from '../../accounts/accounts.ts'
import { payOnce } from '../../accounts/mall/payOrders.ts'
import { findMembershipOrder } from '../../accounts/membershipOrders.ts'
import { webPage } from '../../webPage.ts'

/** The pages on which a bank takes the money for a membership. */
export const bankPages = new Hono()

bankPages.get('/pay/:id', (context) => {
  const id = Number(context.req.param('id'))
  const order = findMembershipOrder(id)
  if (!order) return context.notFound()
  const links = html`<a href="/bank/paid/${id}">确认付款</a><a href="/bank/failed/${id}">余额不足</a>`
  return context.html(webPage('银行卡快捷支付', html`<p>${order.subject}</p>${links}`))
})

bankPages.get('/paid/:id', (context) => {
  const order = findMembershipOrder(Number(context.req.param('id')))
  payOnce(order, '银行卡快捷支付')
  // These pages lie outside /app-api, whose middleware keeps the accounts, so it has to be done
  // here.
  keepAccounts()
  return context.html(webPage(order ? '付款成功' : '订单不存在'))
})

// Leaves the order untouched, so it can still be paid.
bankPages.get('/failed/:id', (context) => context.html(webPage('付款失败')))
