/*
 * Shows the rebate rules of the chosen platform as a heading and one paragraph per line. The texts
 * are built once, when the module loads, and the component merely looks them up.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { appGlobals } from '#/store/appGlobals.ts'
import type { TakeawayPlatform } from './takeawayPlatforms.ts'

interface Rules {
  title: string
  lines: ReactNode[]
}

/**
 * An observer of its own, because the element sits in a constant made at load time. The app's name
 * is read when this renders, so it follows the configuration.
 */
const OwnRedPacket = observer(function OwnRedPacket() {
  return <span className="text-main">【通过{appGlobals.config.appInfo.appName}领取的美团红包】</span>
})

const rules: Record<TakeawayPlatform, Rules> = {
  mt: {
    title: '《美团外卖返现规则说明》',
    lines: [
      <>
        1.只有下单时使用了
        <OwnRedPacket />
        的订单才可以拿到返利，不符合上述条件的无法拿到返利；
      </>,
      '2.红包仅限非到店自取外卖订单，下午茶、夜宵、美食、蛋糕、团餐频道、甜点饮品频道使用；',
      '3.返利以实付金额为准，返利实付金额的6%，可以在【订单中心】点击【领奖励】领取。',
    ],
  },
  tb: {
    title: '《淘宝闪购返现规则说明》',
    lines: [
      '1.在活动页面下单或者在淘宝App使用活动页领取的红包下单（仅限品质联盟商户订单）有返利，如下不支持返利：商超、医药、水果、生鲜、鲜花订单;',
      '2.商超、医药、水果、生鲜、鲜花订单不支持返利；',
      '3.返利以实付金额为准，返利实付金额的4.8%，可以在【订单中心】点击【领奖励】领取。',
    ],
  },
}

/**
 * The lines of a platform never change order, so their index serves as key.
 */
export function TakeawayRules({ platform }: { platform: TakeawayPlatform }) {
  const { title, lines } = rules[platform]
  return (
    <div className="space-y-1.5 px-3 pb-4 text-left text-muted text-xs leading-4.5">
      <h3 className="text-center text-sm text-text">{title}</h3>
      {lines.map((line, index) => (
        <p key={index}>{line}</p>
      ))}
    </div>
  )
}
