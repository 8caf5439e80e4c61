/*
 * Lists fixed questions and answers about price monitoring, with the app's name taken from the
 * configuration.
 */
import { observer } from 'mobx-react-lite'
import { appGlobals } from '#/store/appGlobals.ts'

export const ProtectFaq = observer(function ProtectFaq() {
  const { appName } = appGlobals.config.appInfo
  // The question is also the React key of its entry, so no two may be the same.
  const answers = [
    ['1. 价保监控能帮你做什么？', `监控您在${appName}下单的商品，降价时提醒您去申请补偿`],
    ['2. 目前哪些商城支持价保监控？', '淘宝、京东、唯品会'],
  ]
  return (
    <dl className="divide-y divide-line rounded-2xl bg-surface px-3">
      {answers.map(([question, answer]) => (
        <div key={question} className="py-3">
          <dt className="font-semibold">{question}</dt>
          <dd className="mt-1 text-muted">{answer}</dd>
        </div>
      ))}
    </dl>
  )
})
