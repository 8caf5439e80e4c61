/*
 * Collects a phone number in a dialog and hands it back to whoever awaits the dialog. The digits
 * live in local state and reach the field through groupedDigits. The field's submit and the yes
 * button run the same check, so a number that isn't whole leaves the dialog open with a toast.
 * Below the field stand the terms of signing up, one part of them folded.
 */
import { useState } from 'react'
import { useClose } from '#/navigator/useEntry.ts'
import { DialogAnswers } from '#/ui/dialogs/DialogAnswers.tsx'
import { showAppDialog } from '#/ui/dialogs/showAppDialog.tsx'
import { BuildInputField } from '#/ui/form/BuildInputField.tsx'
import { groupedDigits } from '#/ui/form/groupedDigits.ts'
import { isWholePhoneNumber, phoneNumberGroups } from '#/ui/form/phoneNumber.ts'
import { showToast } from '#/ui/showToast.tsx'

/** Asks for the phone number of the Meituan account with which the user will order; undefined when they decline. */
export function showGrabOrderSignupDialog() {
  return showAppDialog<string>(<SignupDialog />)
}

function SignupDialog() {
  const close = useClose()
  const [mobile, setMobile] = useState('')
  // Shared by the field and the yes button, so neither way gets round the check. The dialog's
  // answer is therefore either a whole number or undefined.
  const confirm = () => {
    if (isWholePhoneNumber(mobile)) close(mobile)
    else showToast('请输入正确的11位手机号')
  }
  return (
    <>
      <h2 className="text-center font-semibold text-lg">抢单说明</h2>
      <p className="mt-2 text-center text-muted text-xs">
        应美团要求，该活动需通过手机号报名，<span className="inline-block">否则无法获得奖励</span>
      </p>
      <div className="my-3 flex h-11 rounded-lg bg-fill text-base [&_input]:text-center">
        <BuildInputField
          {...groupedDigits(phoneNumberGroups, mobile, setMobile)}
          hint="请填写手机号"
          autoComplete="tel"
          onSubmit={confirm}
        />
      </div>
      <Explanation />
      <DialogAnswers no="暂不报名" yes="确认报名" onYes={confirm} />
    </>
  )
}

function Explanation() {
  // Kept here and not in the dialog, so unfolding the hint doesn't render the input field again.
  const [isOpen, setOpen] = useState(false)
  return (
    <div className="space-y-1 text-xs leading-[1.4]">
      <p className="font-semibold text-main">
        请填写美团外卖下单账号绑定的手机号，如报名账号和下单账号不一致无法获得奖励
      </p>
      <button
        type="button"
        aria-expanded={isOpen}
        className="finger-sized text-[light-dark(#1677ff,#64a8ff)] active:opacity-60"
        onClick={() => setOpen(!isOpen)}
      >
        如何确认？
      </button>
      {isOpen && <p>打开美团外卖App → 我的 → 右上角设置 → 账号与安全，即可查看下单账号绑定的手机号</p>}
      <p>请先报名后下单。</p>
      <p>请在报名后30分钟内下单。</p>
      <p>
        评价类订单最晚于抢单次日11点前完成评价，<strong className="text-main">超时无法返现。</strong>
      </p>
      <p>报名后如不需要请取消报名</p>
      <p>多次恶意报名后不下单将会取消账号下单权限</p>
    </div>
  )
}
