/*
 * Loads the rules for a code of one's own and then shows a form that follows them. The form
 * appears only once the rules are there, so it needs no state for loading. What the user types
 * goes through sendInviteCode, and a code that is taken leads to a toast, a notice to refresh the
 * user and the closing of the page, in that order.
 */
import { useState } from 'react'
import { useClose } from '#/navigator/useEntry.ts'
import { type CodeRemark, userService } from '#/services/account/UserService.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'
import { BuildHtmlBlock } from '#/ui/BuildHtmlBlock.tsx'
import { AppButton } from '#/ui/form/AppButton.tsx'
import { LineField } from '#/ui/form/LineField.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { useLoadedValue } from '#/ui/list/useLoadedValue.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { showToast } from '#/ui/showToast.tsx'
import { sendInviteCode } from './sendInviteCode.ts'

/** Lets the user choose an invitation code of their own. Closes with the new code. */
export function KoulingPage() {
  const codeRemark = useLoadedValue(userService.fetchCodeRemark)
  return (
    <PageFrame topBar={<BuildAppBar title="申请专属邀请码" />}>
      <DataListView
        controller={codeRemark}
        loadingCentred
        contentBuilder={(rules) => <KoulingForm {...rules} />}
      />
    </PageFrame>
  )
}

/**
 * When a change is not allowed, the input is left out and the button, now disabled, says why. The
 * remark is shown in both cases, unless it is empty.
 */
function KoulingForm({ remark, canChange }: CodeRemark) {
  const close = useClose()
  const [typed, setTyped] = useState('')
  async function submit() {
    // The result is the trimmed code, so the page closes with that and not with the raw text. A
    // blank entry gives undefined after its own toast, and the form stays open with what was
    // typed.
    const code = await sendInviteCode('changedCode', typed)
    if (!code) return
    showToast('修改成功')
    userRefreshNotifier.notify()
    close(code)
  }
  return (
    <div className="h-full space-y-5 overflow-y-auto p-4">
      {remark && (
        <div className="rounded-xl bg-surface px-3 py-1">
          <BuildHtmlBlock html={remark} />
        </div>
      )}
      {canChange && (
        <LineField value={typed} hint="请输入专属邀请码，4-8位，可以输入中文哦" onChange={setTyped} />
      )}
      <AppButton
        icon="key"
        label={canChange ? '提交' : '不符合修改条件'}
        enabled={canChange}
        onTap={submit}
      />
    </div>
  )
}
