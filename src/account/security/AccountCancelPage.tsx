/*
 * Warns the user what deleting the account costs, then deletes it after a second confirmation. The
 * button at the bottom opens a dialog; only a yes there leads to the request, and only a
 * successful request leads to the logout. The page also offers a way out to the cash page, so that
 * income can be withdrawn first.
 */
import { pushRouteRequiringLogin } from '#/actions/login/loginGate.ts'
import { logOut } from '#/actions/login/logOut.ts'
import { userService } from '#/services/account/UserService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { askServer } from '#/ui/askServer.ts'
import { showTipConfirmDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'
import { BottomSafeButton } from '#/ui/form/BottomSafeButton.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { showToast } from '#/ui/showToast.tsx'

/** Says what is lost with the account before it is deleted. */
export function AccountCancelPage() {
  return (
    <PageFrame
      topBar={<BuildAppBar title="账户注销" />}
      bottomButton={<BottomSafeButton label="确认注销" icon="trash" onTap={confirmAccountCancel} />}
    >
      <div className="h-full overflow-y-auto px-4 pt-5 pb-4 text-[15px]">
        <Icon name="minusCircle" size={50} colour="#f44336" className="mx-auto" />
        <h2 className="mt-2.5 text-center font-semibold text-lg">
          您正在注销{appGlobals.config.appInfo.appName}账户
        </h2>
        <h3 className="mt-5 mb-[15px] font-semibold">一旦账户注销：</h3>
        <ul className="space-y-[5px] pl-4 text-sm">
          <li>1.您的账户信息将永久删除且无法恢复</li>
          <li>2.您账户所关联的订单将无法查询与找回</li>
          <li>
            3.您账户未结清的收入将被清空，
            <button
              type="button"
              className="finger-sized text-[#f44336] underline"
              onClick={() => pushRouteRequiringLogin('/cashIndex')}
            >
              请注销前去提现
            </button>
          </li>
          <li>5.您授权的微信账户将会自动解绑</li>
          <li>6.您授权的支付宝账户将会自动解绑</li>
          <li>7.您的实名认证信息将会清空</li>
        </ul>
      </div>
    </PageFrame>
  )
}

/**
 * The deletion is awaited, so the returned promise settles only when the whole sequence has ended.
 * Declining the dialog leaves the account and the session untouched.
 */
async function confirmAccountCancel() {
  if (await showTipConfirmDialog('您的账户信息将永久删除且无法恢复', { spends: true })) await cancelAccount()
}

async function cancelAccount() {
  // A falsy answer stops here, which keeps the user signed in when the account has not been
  // deleted.
  if (!(await askServer(userService.deleteUserAccount, { refusal: '注销失败' }))) return
  showToast('注销成功')
  // Comes last because the deletion has to be asked for while the session still exists.
  logOut()
}
