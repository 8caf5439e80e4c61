/*
 * Shows the invitation code masked, with links to reveal and copy it, to bind an inviter and to
 * apply for a code of one's own. Everything hangs on the loaded info: without a code the mask
 * stays and neither eye nor copy link is drawn.
 */
import { observer } from 'mobx-react-lite'
import { type ReactNode, useState } from 'react'
import { copyText } from '#/actions/share/copyText.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { userService } from '#/services/account/UserService.ts'
import { EyeButton } from '#/ui/icons/EyeButton.tsx'
import { useUserData } from './useUserData.ts'

/** The user's invitation code, hidden until they want to see it. */
export const InviteRows = observer(function InviteRows() {
  const invite = useUserData(userService.fetchInviteInfo)
  // Lives in the component only, so the code is masked again after a remount.
  const [isCodeShown, showCode] = useState(false)
  const code = invite?.inviteCode ?? ''

  // Copying works while the code is masked. The binding link needs a spreadUid of exactly 0, so it
  // does not appear while the info is undefined.
  return (
    <div className="mt-2 space-y-1.5 text-tight text-muted">
      <p className="flex items-center gap-2.5">
        <span className="truncate">邀请码：{isCodeShown && code ? code : '******'}</span>
        {code && (
          <>
            <EyeButton label="邀请码" isOpen={isCodeShown} onChange={showCode} />
            <TextLink onTap={() => copyText(code)}>复制</TextLink>
          </>
        )}
        {invite?.spreadUid === 0 && <TextLink onTap={() => pushNamedRoute('/personalPage')}>绑定</TextLink>}
      </p>
      <TextLink onTap={() => pushNamedRoute('/koulingPage')}>申请专属邀请码</TextLink>
    </div>
  )
})

function TextLink({ onTap, children }: { onTap: () => void; children: ReactNode }) {
  // The padding enlarges the area for the finger, and the equal negative margin keeps the line
  // from growing taller.
  return (
    <button
      type="button"
      className="-my-1.5 shrink-0 py-1.5 underline decoration-faint underline-offset-3 active:opacity-60"
      onClick={onTap}
    >
      {children}
    </button>
  )
}
