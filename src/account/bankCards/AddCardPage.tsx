/*
 * Draws the form that binds a bank card and reveals it step by step as the card number becomes
 * known. The fields hand their digits to `AddCardPageState`, which looks up the bank once the
 * number is whole; the page reads the result back as a MobX observer and so redraws by itself.
 * Only a recognised card brings up the phone field and enables the submit button. Submitting goes
 * through the state as well, and the page closes only if the card was bound.
 */
import { observer } from 'mobx-react-lite'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { useClose } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { AppButton } from '#/ui/form/AppButton.tsx'
import { groupedDigits } from '#/ui/form/groupedDigits.ts'
import { LineField } from '#/ui/form/LineField.tsx'
import { phoneNumberGroups } from '#/ui/form/phoneNumber.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { Spinner } from '#/ui/Spinner.tsx'
import { AddCardPageState } from './AddCardPageState.ts'
import { BankLogo } from './BankLogo.tsx'
import { CardFormField } from './CardFormField.tsx'
import { cardNumberGroups } from './cardNumber.ts'

/** Binds a bank card of the user, and closes with its number then. */
export const AddCardPage = observer(function AddCardPage({ args }: { args: ArgumentsOf<'/addCard'> }) {
  // Any `bindBankType` that isn't empty makes this a card for withdrawals: it is bound by another
  // call, and the link to the supported banks is left out.
  const state = usePageState(() => new AddCardPageState(Boolean(args.bindBankType)))
  // Called with the card number after `submitAddCard` has returned true. After a wrong phone
  // number or a failed binding the page stays open with what was typed.
  const close = useClose()
  // `bank` is undefined while the number is incomplete, so no bank line is drawn. `recognised` is
  // also false while the lookup runs and for a card that isn't a debit card; in the latter case
  // the loaded line says that the card isn't supported.
  const { bank, recognised } = state

  return (
    <PageFrame topBar={<BuildAppBar title="添加银行卡" />}>
      <div className="h-full overflow-y-auto p-5">
        <h2 className="font-medium text-lg">输入卡号添加</h2>
        <p className="mt-2.5 mb-2.5 flex items-center gap-[5px] rounded-lg bg-main/8 px-3 py-2 text-xs">
          <Icon name="shield" size={16} colour="var(--main)" />
          为保障正常绑卡，需收集您的卡信息和身份信息
        </p>
        <LineField
          {...groupedDigits(cardNumberGroups, state.bankNo, (digits) => state.editBankNo(digits))}
          hint="请输入本人的卡号"
          autoComplete="cc-number"
        />
        {bank && (
          <div className="mt-2.5 min-h-6">
            <DataListView
              controller={bank}
              loadingView={<Spinner size={20} />}
              contentBuilder={({ bankName }) => (
                <p className="flex items-center gap-0.5 text-muted">
                  {recognised && <BankLogo cardNumber={state.bankNo} />}
                  {recognised ? bankName : '该卡暂时不支持'}
                </p>
              )}
            />
          </div>
        )}
        {recognised && (
          <div className="mt-4">
            <CardFormField
              label="手机号"
              {...groupedDigits(phoneNumberGroups, state.phone, (digits) => state.editPhone(digits))}
            />
          </div>
        )}
        {!state.isForWithdrawals && !recognised && (
          <button
            type="button"
            className="mt-2 flex min-h-10 items-center text-muted active:opacity-60"
            onClick={() => pushNamedRoute('/supportBankList')}
          >
            查看支持银行卡
            <Icon name="chevronRight" size={16} />
          </button>
        )}
        <div className="mt-7.5">
          <AppButton
            label="提 交"
            height={44}
            cornerRadius={25}
            enabled={recognised}
            onTap={async () => (await state.submitAddCard()) && close(state.bankNo)}
          />
        </div>
      </div>
    </PageFrame>
  )
})
