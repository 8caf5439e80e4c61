/*
 * Checks which lines of the operator's template remain in an invitation, with and without a code.
 */
import { expect, test } from 'vitest'
import { appGlobals, emptyShareConfig } from '#/store/appGlobals.ts'
import { inviteText } from './inviteText.ts'

/**
 * In a replacement string $& would stand for the matched text; here it must come out unchanged.
 */
const share = 'https://example.com/$&'
const template =
  '【#title#】券后 #endPrice# 元\n#pwdStart#\n复制 #pwd#\n#pwdEnd#\n#code#下载 #APPNAME#：#url#\n打开 #shortUrl#'

// In the last case the only line keeps unfilled placeholders and is dropped, so the bare address
// is returned.
test.each([
  [template, 'NF1280', `邀请码：NF1280\n━┉┉┉┉∞┉┉┉┉━\n下载 Vantrel：${share}`],
  [template, '', `下载 Vantrel：${share}`],
  ['【#title#】#shortUrl#', 'NF1280', share],
])('of %j, an invitation with the code %j says %j', (shareContent, code, text) => {
  appGlobals.shareConfig = { ...emptyShareConfig, share, shareContent }
  expect(inviteText(code)).toBe(text)
})
