/*
 * Sends the code or phone number of an inviter and closes with true once the user is bound to one.
 * After a blank entry the page stays open for another try.
 */
import { useState } from 'react'
import { useClose } from '#/navigator/useEntry.ts'
import { AppButton } from '#/ui/form/AppButton.tsx'
import { LineField } from '#/ui/form/LineField.tsx'
import { useFocusWhenOpened } from '#/ui/form/useFocusWhenOpened.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { showToast } from '#/ui/showToast.tsx'
import { sendInviteCode } from './sendInviteCode.ts'

/** Binds the user to the one who has invited them. Closes with true when that is done. */
export function SpreadPage() {
  const close = useClose()
  const field = useFocusWhenOpened()
  const [code, setCode] = useState('')
  async function submit() {
    const inviter = await sendInviteCode('parentCode', code)
    // Compared with undefined, because the empty string is a success too: the user was already
    // bound by an earlier try, perhaps to someone else. That case gets its own toast, and the page
    // closes all the same.
    if (inviter === undefined) return
    showToast(inviter ? '绑定成功' : '已绑定邀请人')
    close(true)
  }
  return (
    <PageFrame topBar={<BuildAppBar title="绑定邀请码" />}>
      <div className="flex flex-col gap-5 p-4">
        <LineField ref={field} value={code} hint="请输入邀请码或者邀请人手机号" onChange={setCode} />
        <AppButton icon="personAdd" label="提交" onTap={submit} />
      </div>
    </PageFrame>
  )
}
