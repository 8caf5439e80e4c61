/*
 * Builds the pages for changing the nickname and the real name from one shared factory. Each
 * description supplies the wording, the length limit and a function that turns the entered text
 * into the change to send. Saving checks the text, asks the server, and closes the page only after
 * success.
 */
import { useState } from 'react'
import { useClose } from '#/navigator/useEntry.ts'
import { type ProfileChange, userService } from '#/services/account/UserService.ts'
import { askServer } from '#/ui/askServer.ts'
import { AppButton } from '#/ui/form/AppButton.tsx'
import { LineField } from '#/ui/form/LineField.tsx'
import { useFocusWhenOpened } from '#/ui/form/useFocusWhenOpened.ts'
import type { IconName } from '#/ui/icons/Icon.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { showToast } from '#/ui/showToast.tsx'

interface ProfileField {
  title: string
  hint: string
  maxLength: number
  icon: IconName
  /** Shown when the user has entered nothing. */
  missing: string
  /**
   * Wraps the text in an object with just the field to change, so "Ann" becomes { nickname: "Ann"
   * } on the nickname page.
   */
  changeTo: (text: string) => ProfileChange
}

/**
 * The factory is a hoisted function declaration, so it can be called here above its definition.
 * Calling it once per module keeps the component's identity stable; a call during rendering would
 * remount the page and lose the text.
 */
export const NicknamePage = profileFieldPage({
  title: '修改昵称',
  hint: '请输入昵称（最多8字）',
  maxLength: 8,
  icon: 'edit',
  missing: '昵称不能为空',
  changeTo: (nickname) => ({ nickname }),
})

export const RealNamePage = profileFieldPage({
  title: '修改姓名',
  hint: '请输入真实姓名，姓名错误无法正常提现',
  maxLength: 20,
  icon: 'person',
  missing: '姓名不能为空',
  changeTo: (name) => ({ name }),
})

/** Makes the page on which one field of the profile is changed. */
function profileFieldPage({ title, hint, maxLength, icon, missing, changeTo }: ProfileField) {
  return function ProfileFieldPage() {
    const close = useClose()
    const field = useFocusWhenOpened()
    const [text, setText] = useState('')

    async function save() {
      // Both the keyboard's submit and the button end up here, so the check covers both.
      if (text === '') return showToast(missing)
      const isSaved = await askServer(() => userService.updateMemberUser(changeTo(text)), {
        insteadOfReason: '修改失败',
      })
      // The page stays open with the text in place, so the user can try again.
      if (!isSaved) return
      showToast('修改成功')
      close(true)
    }

    return (
      <PageFrame topBar={<BuildAppBar title={title} />}>
        <div className="flex flex-col gap-5 p-4">
          <LineField
            ref={field}
            value={text}
            hint={hint}
            maxLength={maxLength}
            onChange={setText}
            onSubmit={save}
          />
          <AppButton label="保存" icon={icon} onTap={save} />
        </div>
      </PageFrame>
    )
  }
}
