/*
 * Puts a small help button beside an order's reward; a tap opens a notice that explains how the
 * commission decides the reward. The title also serves as the button's label for screen readers.
 */
import { showNotice } from '#/ui/dialogs/showNotice.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'

const explanation =
  '美团订单的奖励按平台结算佣金计算。若商品不参与推广或订单最终佣金为 0，就没有可领取的奖励，因此会显示失效；订单退款、取消等情况也可能导致失效。具体佣金和订单状态以平台结算结果为准。'

/** Says why a Meituan order may have lost its reward. */
export function MeituanRewardHelp() {
  const title = '美团订单佣金说明'
  return (
    <button
      type="button"
      aria-label={title}
      className="finger-sized -mx-1 p-[5px] text-muted"
      onClick={() =>
        showNotice({
          title,
          body: <p className="text-left leading-normal">{explanation}</p>,
          buttonText: '知道了',
        })
      }
    >
      <Icon name="help" size={16} />
    </button>
  )
}
