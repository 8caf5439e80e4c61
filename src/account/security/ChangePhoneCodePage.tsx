/*
 * Takes the code sent to the new phone number and asks the server to move the account there. The
 * number arrives as a route argument and is used both by the form and in the request.
 */
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { popUntil } from '#/navigator/stack.ts'
import { userService } from '#/services/account/UserService.ts'
import { askServer } from '#/ui/askServer.ts'
import { BuildSmsCodeForm } from '#/ui/form/BuildSmsCodeForm.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { showToast } from '#/ui/showToast.tsx'

/** Moves the account to the number to which the code has been sent. */
export function ChangePhoneCodePage({ args: { mobile } }: { args: ArgumentsOf<'/phoneCodePage'> }) {
  async function submitPhoneChangeCode(code: string) {
    const isChanged = await askServer(() => userService.updateUserMobile(mobile, code), {
      refusal: '修改失败',
    })
    // After a refusal the page stays open, so another code can be entered.
    if (!isChanged) return
    showToast('修改成功')
    // Goes back past the pages in between, not just this one.
    popUntil(({ name }) => name === '/authPage')
  }

  return (
    <PageFrame topBar={<BuildAppBar />}>
      <BuildSmsCodeForm mobile={mobile} onComplete={submitPhoneChangeCode} />
    </PageFrame>
  )
}
