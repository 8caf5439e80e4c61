/*
 * Lets the user enter an order number and submit it to claim the order, with the rules of claiming
 * below the field. The field keeps the text as typed, while the number derived from it decides
 * whether the button is enabled and is what gets sent. A successful submission goes through
 * `userRefreshNotifier`, to which the order lists listen in order to reload.
 */
import { useState } from 'react'
import { rebateOrderApi } from '#/services/account/RebateOrderApi.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'
import { askServer } from '#/ui/askServer.ts'
import { BottomSafeButton } from '#/ui/form/BottomSafeButton.tsx'
import { LineField } from '#/ui/form/LineField.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { assetUrl } from '#/ui/picture/assets.ts'
import { showToast } from '#/ui/showToast.tsx'

/**
 * Named in the first rule, in this order and separated by 、. Each name is also its React key, so
 * it must not occur twice.
 */
const platforms = ['淘宝', '淘宝闪购', '京东', '拼多多', '抖音', '唯品会', '美团外卖']

/** Claims an order that has not come into the order centre by itself. */
export function OrderRetrievalPage() {
  const [orderId, setOrderId] = useState('')
  // Pasted numbers may carry spaces or line breaks: "12 34 " becomes "1234". Input of blanks alone
  // becomes empty and keeps the button disabled.
  const number = orderId.replace(/\s/g, '')

  async function submit() {
    const isSubmitted = await askServer(() =>
      userRefreshNotifier.notifyAfter(rebateOrderApi.submitOrderRetrieval(number)),
    )
    // Without success the field keeps its text, so the user can try again without typing the
    // number anew.
    if (!isSubmitted) return
    setOrderId('')
    showToast('提交成功')
  }

  return (
    <PageFrame
      topBar={<BuildAppBar title="订单找回" />}
      bottomButton={<BottomSafeButton label="提交订单" icon="send" enabled={number !== ''} onTap={submit} />}
    >
      <div className="h-full overflow-y-auto p-4">
        <img
          src={assetUrl('assets/images/order/retrieval')}
          alt=""
          width={300}
          height={120}
          className="mx-auto w-full max-w-90"
        />
        <div className="mt-2">
          <LineField value={orderId} hint="请输入或粘贴订单号" onChange={setOrderId} />
        </div>
        <h2 className="mt-7.5 font-semibold">找回规则</h2>
        <ol className="mt-2 space-y-2 pl-4 leading-normal">
          <li>
            1.支持
            {platforms.map((platform, index) => (
              <span key={platform}>
                {index > 0 && '、'}
                <span className="text-main">{platform}</span>
              </span>
            ))}
            订单；
          </li>
          <li>2.没有自动同步的订单可以通过这里找回；</li>
          <li>3.当查找人查找到订单，并且该订单确实找不到归属时，该订单归属查找人；</li>
          <li>4.已归属的订单不支持继续找回；</li>
        </ol>
      </div>
    </PageFrame>
  )
}
