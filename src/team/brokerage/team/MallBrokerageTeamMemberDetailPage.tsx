/*
 * Shows one member's name, joining date and three figures. Everything comes from the route's
 * arguments and nothing is loaded here, so the figures are as old as the list that passed them on.
 */
import { yuanText } from '#/lib/money.ts'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { fittingSize } from '#/ui/style/fittingSize.ts'
import { PersonPicture } from '../PersonPicture.tsx'

/** A member of the team, with the data that the list has passed on. */
export function MallBrokerageTeamMemberDetailPage(props: {
  args: ArgumentsOf<'/mallBrokerageTeamMemberDetailPage'>
}) {
  const { nickname, avatar = '', brokerageTime } = props.args
  // Arguments left out count as 0, so the page reads '0人' and not 'undefined人'.
  const { brokeragePrice = 0, brokerageUserCount = 0, brokerageOrderCount = 0 } = props.args
  // The keys are both the labels and the React keys, so they must differ. Their order here is
  // their order on the page.
  const figures = {
    累计佣金: yuanText(brokeragePrice),
    推广人数: `${brokerageUserCount}人`,
    推广订单: `${brokerageOrderCount}单`,
  }
  // Of the joining time the first ten characters remain, so '2025-01-15 12:00:00' reads
  // '2025-01-15'; without a time the line is left out. The font size follows the length of the
  // text, which is 3 for '12人'. In the markup each label comes before its value, as a `dl` wants
  // it, and `flex-col-reverse` puts the value on top.
  return (
    <PageFrame topBar={<BuildAppBar title="成员详情" />}>
      <article className="mx-3 mt-3 rounded-2xl bg-surface p-4">
        <div className="flex items-center gap-3">
          <PersonPicture address={avatar} size={60} />
          <div className="min-w-0 flex-1">
            <h2 className="wrap-anywhere font-bold text-base">{nickname || '-'}</h2>
            {brokerageTime && (
              <p className="mt-1 text-muted text-xs">加入时间：{brokerageTime.slice(0, 10)}</p>
            )}
          </div>
        </div>
        <dl className="mt-5 flex gap-2 text-center">
          {Object.entries(figures).map(([label, value]) => (
            <div key={label} className="@container flex min-w-0 flex-1 flex-col-reverse justify-end gap-1">
              <dt className="text-muted text-xs">{label}</dt>
              <dd className="font-bold text-main" style={{ fontSize: fittingSize(value.length, 16) }}>
                {value}
              </dd>
            </div>
          ))}
        </dl>
      </article>
    </PageFrame>
  )
}
