/*
 * Plays the bank in three plain pages. `/pay` shows what the order is for and links to the two
 * outcomes: `/paid` settles the order and stores the accounts, `/failed` changes nothing.
 */
import { Hono } from 'hono'
import { html } from 'hono/html'
import { keepAccounts } from '../accounts/accounts.ts'
import { findMembershipOrder } from '../accounts/membershipOrders.ts'
import { payOnce } from '../accounts/payOrders.ts'

/** The pages on which a bank takes the money for a membership. */
export const bankPages = new Hono()

/**
 * A `body` made with `html` is inserted as markup, while a plain string is escaped.
 */
function bankPage(title: string, body: unknown) {
  return html`<!doctype html>
    <html lang="zh-CN">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width" />
      <meta name="color-scheme" content="light dark" />
      <title>${title}</title>
      <style>body { margin: 40px 20px; font: 16px/2 system-ui, sans-serif; text-align: center } a { display: block; margin-top: 16px }</style>
      <h1>${title}</h1>
      ${body}
    </html>`
}

bankPages.get('/pay/:id', (context) => {
  const id = Number(context.req.param('id'))
  const order = findMembershipOrder(id)
  if (!order) return context.notFound()
  const links = html`<a href="/bank/paid/${id}">确认付款</a><a href="/bank/failed/${id}">余额不足</a>`
  return context.html(bankPage('银行卡快捷支付', html`<p>${order.subject}</p>${links}`))
})

bankPages.get('/paid/:id', (context) => {
  const order = findMembershipOrder(Number(context.req.param('id')))
  // The page is opened by a link and can be reloaded, so this may run more than once for an order;
  // `payOnce` has to bear that.
  payOnce(order, '银行卡快捷支付')
  keepAccounts()
  return context.html(bankPage(order ? '付款成功' : '订单不存在', ''))
})

bankPages.get('/failed/:id', (context) => context.html(bankPage('付款失败', '')))
