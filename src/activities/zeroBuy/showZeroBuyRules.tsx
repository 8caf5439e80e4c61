/*
 * Opens the rules of the zero-price offer through showRules, reading the app's name at each call
 * so that the text follows the present configuration.
 */
import { appGlobals } from '#/store/appGlobals.ts'
import { showRules } from '../showRules.tsx'

export function showZeroBuyRules() {
  const { appName } = appGlobals.config.appInfo
  showRules(
    '0元购规则',
    <div className="space-y-1">
      <p>1.“新人0元购”商品每人只可领取2次，且领取后不可更换商品；</p>
      <p>
        2.新人订单解锁后，可获得1元现金返现，若中途取消订单或发生退款，则取消1元现金返还，且丧失新人资格；
      </p>
      <p>3.返现在“我的-&gt;订单中心”领取，需要等待订单解锁；</p>
      <p>4.同一设备号、手机号、淘宝号、收款账号、收货地址默认判定为同一用户；</p>
      <p>5.恶意行为：对于虚假交易及作弊用户，{appName}有权随时取消其参与资格。</p>
    </div>,
  )
}
