/*
 * Shows the fixed rules for taking part, grouped under headings. The texts are constants of the
 * module, so nothing here depends on the activity or the user.
 */
import type { ReactNode } from 'react'

/**
 * Stands inside a sentence, so a rule that uses it has to be a fragment instead of a string.
 */
function Emphasis({ children }: { children: ReactNode }) {
  return <strong className="font-semibold text-main">{children}</strong>
}

/**
 * Headings and lines show in the order written. The numbers are part of the texts, so a rule put
 * in between means renumbering those after it.
 */
const rules: Record<string, ReactNode[]> = {
  报名须知: [
    '1.报名手机号需要与下单的美团账号手机号一致，否则下单账号与报名账号不一致无法返现。',
    '2.必须报名后再下单，若未报名就下单，则订单无法同步，无法返现；报名后几分钟内会同步订单，可在【我的任务】里查看。',
    '3.请在申请后30分钟内完成下单，如22:30申请，过期时间23:00，提交订单的时间超过23:00，则判定过期；过期任务无返现。',
  ],
  提交规则: [
    '1.无最低实付金额要求，按实付金额比例返现，（不包含买券包/会员费）。',
    <>
      2.预订单最晚预计送达时间需在申请当天24点前，<Emphasis>不允许跨天预订，</Emphasis>
      若预订单时间超过当天24点，则无法同步，无法返现。
    </>,
    '3.订单被取消、退款、部分退款后，任务自动失效，无法返现。',
    '4.每天同一店铺，同一用户最多可申请5次，报名后取消也视作申请一次。',
    <>
      <Emphasis>5.需用餐反馈的订单最晚于次日11点前完成评价，超时无法返现。</Emphasis>
      无需用餐反馈的任务，无需提交评价。
    </>,
    '6.平台鼓励提交真实用餐体验，不接受凑数、随意、低质量图片/视频，或复制网络评论。',
    '7.参与任务的用户视为诚实守信、遵守上述规则。',
  ],
  禁止行为: [
    '1.禁止使用其他平台补贴，禁止私下联系商家获取补贴，违反者将扣除全额活动款项。',
    '2.禁止恶意退款、虚假订单、恶意下单等伤害商家或平台利益的行为，违反者取消参与资格，拉黑，扣除全额活动款项。',
    '3.禁止发布模板评价，多次使用相同的图片、文字评价，违反者取消参与资格，拉黑。',
  ],
  '★特殊说明': [
    '若发现用户通过弄虚作假、恶意刷单、机器批量注册、恶意套利、规避平台规则等不正当方式参与本活动，平台有权取消参与资格，并追回全部奖励。',
  ],
}

/**
 * Indexes will do as keys because the lines never change while the application runs.
 */
export function FreeMealRules() {
  return (
    <section className="rounded-2xl bg-surface p-3">
      {Object.entries(rules).map(([title, lines]) => (
        <div key={title} className="mb-3 last:mb-0">
          <h2 className="font-medium text-base">{title}</h2>
          {lines.map((line, index) => (
            <p key={index} className="mt-1 text-xs leading-normal">
              {line}
            </p>
          ))}
        </div>
      ))}
    </section>
  )
}
