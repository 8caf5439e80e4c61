/*
 * Edits an `AfterSaleForm` in place: the tiles, the reason sheet, the text area and the uploads
 * work directly on it, and as an observer the component renders again when a value it has read
 * changes. The way comes before the reason, since it selects the list of reasons and choosing a
 * way clears the reason. Nothing is sent from here; the page that holds the form submits it.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { PictureUploads } from '#/actions/upload/PictureUploads.tsx'
import { yuanText } from '#/lib/money.ts'
import { showRadioSheet } from '#/ui/dialogs/showRadioSheet.tsx'
import { ChoiceTiles } from '#/ui/form/ChoiceTiles.tsx'
import { TintedTextArea } from '#/ui/form/TintedTextArea.tsx'
import { SettingsList } from '#/ui/settings/SettingsList.tsx'
import { SettingsSection } from '#/ui/settings/SettingsSection.tsx'
import { SettingsTile } from '#/ui/settings/SettingsTile.tsx'
import { OrderedGoods } from '../records/OrderedGoods.tsx'
import type { AfterSaleForm } from './AfterSaleForm.ts'
import { wayText } from './afterSaleTexts.ts'

export const AfterSaleFields = observer(function AfterSaleFields({ form }: { form: AfterSaleForm }) {
  // `ChoiceTiles` deals in texts, so a chosen tile is turned back into a way by comparing
  // `wayText`. This needs a different text for each way on offer; with two alike, the first would
  // be taken.
  const { item, ways, way, reason, reasons, afterSaleRefundAmount } = form
  // The form takes `payPrice` when it is at least 1, else price times count: a `payPrice` of 0
  // with a price of 500 and a count of 2 gives 1000 fen.
  const price = yuanText(afterSaleRefundAmount)

  async function chooseReason() {
    // With no way chosen, `reasons` would still return the list for returned goods, because it
    // tests only for `refund`. The sheet therefore stays shut until there is a way.
    if (!way) return
    // Before a reason is chosen, `indexOf` looks for the empty string and gives -1 unless the list
    // holds one, so no option is marked.
    const chosen = await showRadioSheet({
      title: '申请原因',
      options: reasons,
      chosen: reasons.indexOf(reason),
    })
    // undefined leaves the earlier reason as it was. The comparison is explicit because 0, the
    // first option, is a valid choice that a plain truth test would drop.
    if (chosen !== undefined) form.reason = reasons[chosen] ?? ''
  }

  return (
    <SettingsList>
      <section aria-label="商品" className="flex gap-3 rounded-xl bg-surface p-4">
        <OrderedGoods goods={item} size={80} tall>
          <p className="mt-1.5 whitespace-pre font-semibold text-[15px]">{`${price}  x${item.count}`}</p>
        </OrderedGoods>
      </section>
      <SettingsSection>
        <Field label="售后类型">
          <ChoiceTiles
            label="售后类型"
            options={ways.map(wayText)}
            chosen={way && wayText(way)}
            onChoose={(text) => form.chooseWay(ways.find((one) => wayText(one) === text))}
          />
        </Field>
        <div className="flex min-h-[52px] items-center justify-between gap-3 px-4 text-[15px]">
          退款金额
          <strong className="font-semibold text-main">{price}</strong>
        </div>
        <SettingsTile
          title="申请原因"
          value={reason ? <span className="text-text">{reason}</span> : '请选择申请原因'}
          onTap={chooseReason}
        />
      </SettingsSection>
      <SettingsSection>
        <Field label="相关描述">
          <TintedTextArea
            label="相关描述"
            hint="请描述您遇到的问题"
            rows={4}
            maxLength={120}
            value={form.description}
            onChange={(text) => {
              form.description = text
            }}
          />
        </Field>
        <Field label="上传凭证">
          <PictureUploads pictures={form.pictures} limit={9} label="上传凭证" cancellable />
        </Field>
      </SettingsSection>
    </SettingsList>
  )
})

function Field({ label, children }: { label: string; children: ReactNode }) {
  return (
    <div className="p-4 pt-3.5">
      <h2 className="mb-3 text-[15px]">{label}</h2>
      {children}
    </div>
  )
}
