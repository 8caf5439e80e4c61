/*
 * Builds the price protection half of the page: guide, amounts, records and common questions in
 * one pull-to-refresh area, with a customer service button floating above. The data belongs to the
 * PriceProtectState passed in, which this view loads when it mounts and again on a pull. The
 * notice is shared with the alerts tab and is refreshed alongside.
 */
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { confirmContactWeChatService } from '#/actions/links/customerService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { ClassicPullHeader } from '#/ui/list/ClassicPullHeader.tsx'
import { PullRefreshWrapper } from '#/ui/list/PullRefreshWrapper.tsx'
import { PriceGuide } from '../PriceGuide.tsx'
import type { WeChatNotice } from '../WeChatNotice.ts'
import type { PriceProtectState } from './PriceProtectState.ts'
import { ProtectAmountCard } from './ProtectAmountCard.tsx'
import { ProtectRecords } from './ProtectRecords.tsx'
import { showProtectServiceDialog } from './showProtectServiceDialog.tsx'

interface PriceProtectTabProps {
  state: PriceProtectState
  notice: WeChatNotice
}

/** Gets the user back what a price has fallen by after the purchase. */
export const PriceProtectTab = observer(function PriceProtectTab({ state, notice }: PriceProtectTabProps) {
  // The page replaces the whole state object when the user changes and does not load the new one
  // itself. The dependency on state makes this effect run again and fill it, so without it the new
  // user would see no figures.
  useEffect(() => void state.refresh(), [state])

  function refresh() {
    // Not awaited, so a slow or failed notice neither holds up the pull header nor marks the
    // refresh as failed.
    void notice.refresh()
    // The boolean is passed on to the wrapper: false means that the statistics or the selected
    // records did not load.
    return state.refresh()
  }

  // The service button sits outside the scrolling wrapper and is placed against this relative box,
  // so it stays put while the content moves. The large bottom padding lets the last answer scroll
  // clear of it.
  return (
    <div className="relative h-full">
      <PullRefreshWrapper onRefresh={refresh} header={<ClassicPullHeader failText="刷新失败" />}>
        <div className="space-y-3 px-3 pb-40">
          <PriceGuide
            title={
              <>
                价保服务说明
                <button
                  type="button"
                  aria-label="价保服务说明"
                  className="finger-sized text-muted active:opacity-60"
                  onClick={showProtectServiceDialog}
                >
                  <Icon name="help" size={16} />
                </button>
              </>
            }
            notice={notice}
            steps={[
              { icon: 'bag', label: `${appGlobals.config.appInfo.appName}下单` },
              { icon: 'shield', label: '自动监控价保' },
              { icon: 'bellRinging', label: '监控成功提醒' },
              { icon: 'verified', label: '去官方申请', colour: '#4caf50' },
            ]}
          />
          <ProtectAmountCard statistics={state.statistics} />
          <ProtectRecords state={state} />
          <ProtectFaq />
        </div>
      </PullRefreshWrapper>
      <button
        type="button"
        className="absolute right-4 bottom-[calc(var(--inset-bottom)+100px)] flex size-13 flex-col items-center justify-center rounded-full border border-line bg-surface text-[10px] shadow-[0_2px_8px_var(--shadow)] active:brightness-97"
        onClick={confirmContactWeChatService}
      >
        <Icon name="headset" size={20} />
        客服
      </button>
    </div>
  )
})

/**
 * Observes on its own, since it reads the app's name from appGlobals instead of receiving it as a
 * prop.
 */
const ProtectFaq = observer(function ProtectFaq() {
  const { appName } = appGlobals.config.appInfo
  // Pairs of question and answer. The question serves as the key, so no two may be the same. The
  // shops named in the second answer match protectingPlatforms and are written out by hand, so a
  // change there must be repeated here.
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
