/*
 * Keeps the fields in local state, checks them on submit and then waits for the whole binding,
 * code dialog included. Only a bound card brings the success message and leaves the page; a
 * mistake or a failed binding keeps it open with what was typed.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { navigatorContext, popUntil } from '#/navigator/stack.ts'
import { useClose } from '#/navigator/useEntry.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { AppButton } from '#/ui/form/AppButton.tsx'
import { groupedDigits } from '#/ui/form/groupedDigits.ts'
import { isWholePhoneNumber, phoneNumberGroups } from '#/ui/form/phoneNumber.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { showToast } from '#/ui/showToast.tsx'
import { bindPayCard } from './bindBankCard.tsx'
import { CardFormField } from './CardFormField.tsx'
import { cardNumberGroups } from './cardNumber.ts'

/** Binds a card to pay with whose number is known already, and leads back to the cashier. */
export const VerifyAddCardPage = observer(function VerifyAddCardPage({
  args,
}: {
  args: ArgumentsOf<'/verifyaddCard'>
}) {
  // Grouping signs are dropped, so "6217 0000 1001" is held as 621700001001. Without a number in
  // the arguments the field starts empty.
  const [bankNo, setBankNo] = useState(args.edit_cardNum?.replace(/\D/g, '') ?? '')
  const [cardType, setCardType] = useState('招商银行储蓄卡')
  const [typedPhone, setPhone] = useState<string>()
  // Until something is typed, the phone follows the account's number. A field that was cleared
  // stays empty, as ?? passes over undefined but not over ''.
  const phone = typedPhone ?? appGlobals.currentUser?.mobile ?? ''
  const close = useClose()

  async function submitVerifyCard() {
    const mistake = mistakeIn(bankNo, cardType, phone)
    if (mistake) return showToast(mistake)
    if (!(await bindPayCard({ bankNo, phone }))) return
    showToast('绑定成功')
    // Without a cashier among the open pages there is nothing to go back to, so just this page
    // closes.
    if (navigatorContext.open.some(isCashier)) popUntil(isCashier)
    else close()
  }

  return (
    <PageFrame topBar={<BuildAppBar title="银行卡信息" />}>
      <div className="h-full space-y-[5px] overflow-y-auto p-5">
        <CardFormField label="卡号" hint="无效卡号" {...groupedDigits(cardNumberGroups, bankNo, setBankNo)} />
        <CardFormField label="卡类型" value={cardType} onChange={setCardType} />
        <CardFormField label="手机号码" {...groupedDigits(phoneNumberGroups, phone, setPhone)} />
        <div className="pt-10">
          <AppButton label="确 定" height={44} cornerRadius={25} onTap={submitVerifyCard} />
        </div>
      </div>
    </PageFrame>
  )
})

const isCashier = ({ name }: { name?: string }) => name === '/cashierPage'

/**
 * Returns the first mistake found, or '' when there is none, which the caller takes as false.
 */
function mistakeIn(bankNo: string, cardType: string, phone: string) {
  if (bankNo === '') return '银行卡号不能为空'
  if (cardType === '') return '卡类型不能为空'
  if (phone === '') return '手机号不能为空'
  return isWholePhoneNumber(phone) ? '' : '手机号不正确'
}
