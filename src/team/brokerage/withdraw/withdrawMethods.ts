import type { IconName } from '#/ui/icons/Icon.tsx'

/** The details of the account that gets the money, named as in the request. */
export type PayeeDetail = 'userAccount' | 'qrCodeUrl' | 'userName' | 'bankName' | 'bankAddress'

export interface WithdrawMethod {
  /** The server's number for the method. */
  value: number
  label: string
  icon: IconName
  /** In the order of the form. */
  details: PayeeDetail[]
}

export const brokerageWithdrawMethods: WithdrawMethod[] = [
  { value: 1, label: '钱包余额', icon: 'wallet', details: [] },
  {
    value: 2,
    label: '银行卡转账',
    icon: 'creditCard',
    details: ['userAccount', 'userName', 'bankName', 'bankAddress'],
  },
  { value: 3, label: '微信收款码', icon: 'scan', details: ['qrCodeUrl'] },
  { value: 4, label: '支付宝收款码', icon: 'squares', details: ['qrCodeUrl'] },
  { value: 5, label: '微信零钱', icon: 'speechBubble', details: ['userName'] },
  { value: 6, label: '支付宝余额', icon: 'coin', details: ['userAccount', 'userName'] },
]

interface DetailTexts {
  label: string
  /** Shown when the detail is missing. Optional details have none. */
  missingText?: string
}

export const payeeDetails: Record<PayeeDetail, DetailTexts> = {
  userAccount: { label: '提现账号', missingText: '请输入提现账号' },
  qrCodeUrl: { label: '收款码', missingText: '请上传收款码' },
  userName: { label: '收款真名', missingText: '请输入收款真名' },
  bankName: { label: '提现银行', missingText: '请选择银行' },
  bankAddress: { label: '开户地址' },
}
