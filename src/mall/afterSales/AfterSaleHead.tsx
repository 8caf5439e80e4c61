/*
 * Turns a status into a row of three steps under the app bar. `afterSaleStepIndex` tells how far
 * the return has got, and `isRefused` swaps the tick of the last step for a cross. Status 30 gives
 * step 1, so two steps are ticked and the third is faint; status 62 gives step 2 and a cross at
 * the end.
 */
import type { AfterSaleRecord } from '#/services/mall/AfterSaleService.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { afterSaleStepIndex, isRefused } from './afterSaleTexts.ts'

/**
 * The positions here are the `step` values of the states in `afterSaleTexts.ts`, so the two must
 * change together.
 */
const steps = ['提交申请', '处理中', '完成']

/** The top bar of a return, with how far it has got. */
export function AfterSaleHead({ status }: Pick<AfterSaleRecord, 'status'>) {
  const step = afterSaleStepIndex(status)
  return (
    <div className="bg-linear-to-r from-main to-main/70 text-on-main">
      <BuildAppBar title="售后详情" color="var(--on-main)" />
      <ol className="flex px-2 pt-2 pb-5 text-[13px]">
        {steps.map((label, index) => {
          const isReached = index <= step
          // The cross appears only if the last step is also reached, which holds because the
          // refused states have step 2.
          const isCross = isRefused(status) && index === steps.length - 1
          const reachedIcon = isCross ? 'closeCircle' : 'checkDisc'
          return (
            <li
              key={label}
              aria-current={index === step ? 'step' : undefined}
              className={`relative flex flex-1 flex-col items-center gap-1.5 ${isReached ? '' : 'opacity-60'}`}
            >
              {index > 0 && (
                <span className="absolute top-3 right-[calc(50%+18px)] left-[calc(-50%+18px)] h-px bg-current" />
              )}
              <Icon name={isReached ? reachedIcon : 'circle'} />
              {label}
            </li>
          )
        })}
      </ol>
    </div>
  )
}
