import { expect, type Page, type Route, test } from '@playwright/test'
import { openApp } from './openApp.ts'

const chooseCode = {
  address: '/koulingPage',
  hint: '请输入专属邀请码，4-8位，可以输入中文哦',
  success: '修改成功',
  body: (code: string) => ({ parentCode: null, changedCode: code }),
}
const nameInviter = {
  address: '/spreadPage',
  hint: '请输入邀请码或者邀请人手机号',
  success: '绑定成功',
  body: (code: string) => ({ parentCode: code, changedCode: null }),
}

async function openCodePage(page: Page, address: string, onUpdate: (route: Route) => Promise<void>) {
  await openApp(page, {
    preferences: { agree: 'true', accessToken: 'demo-invite' },
    address,
    replies: { '/tk/user/codeRemark': { canChange: true }, '/tk/user/update': onUpdate },
  })
}

for (const { address, hint, success, body } of [chooseCode, nameInviter]) {
  test(`a pasted code goes out once from ${address}, and the page closes when the server agrees`, async ({
    page,
  }) => {
    const sent: unknown[] = []
    const replies = [{ code: 1, msg: '' }, { code: 1, msg: '该邀请码已被使用' }, { code: 0 }]
    await openCodePage(page, address, async (route) => {
      sent.push(route.request().postDataJSON())
      await route.fulfill({ json: replies[sent.length - 1] })
    })
    const submit = page.getByRole('button', { name: '提交' })
    await submit.tap()
    await expect(page.getByText('邀请码不能为空')).toBeVisible()
    await page.getByLabel(hint).fill(' 南风2026 ')
    await submit.dblclick()
    await expect(page.getByText('操作失败')).toBeVisible()
    await submit.tap()
    await expect(page.getByText('该邀请码已被使用')).toBeVisible()
    await submit.tap()
    await expect(page.getByText(success)).toBeVisible()
    await expect(page.locator(`[data-route="${address}"]`)).toHaveCount(0)
    expect(sent).toEqual(Array(3).fill(body('南风2026')))
  })
}

test('who may not choose a code sees the rules and no field; rules that do not load say so', async ({
  page,
}) => {
  let fails = true
  await openApp(page, {
    preferences: { agree: 'true', accessToken: 'demo-invite' },
    address: '/koulingPage',
    replies: {
      '/tk/user/codeRemark': (route: Route) =>
        fails ? route.abort() : route.fulfill({ json: { code: 0, data: { remark: '<p>积分满 500</p>' } } }),
    },
  })
  await expect(page.getByText('网络异常')).toBeVisible()
  fails = false
  await page.getByText('点击重试').tap()
  await expect(page.getByText('积分满 500')).toBeVisible()
  await expect(page.getByRole('button', { name: '不符合修改条件' })).toBeDisabled()
  await expect(page.getByLabel(chooseCode.hint)).toHaveCount(0)
})
