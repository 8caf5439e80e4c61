/*
 * Lets the user rate and describe one ordered item, with pictures and the choice to stay
 * anonymous. The component keeps no values of its own: each control shows a field of `form` and
 * writes its change straight back to it. Whoever owns the form therefore finds the current input
 * there.
 */
import { observer } from 'mobx-react-lite'
import { PictureUploads } from '#/actions/upload/PictureUploads.tsx'
import { yuanText } from '#/lib/money.ts'
import { TintedTextArea } from '#/ui/form/TintedTextArea.tsx'
import { OrderedGoods } from '../records/OrderedGoods.tsx'
import type { OrderItemCommentForm } from './OrderItemCommentForm.ts'
import { RatingRow } from './RatingRow.tsx'

const mostPictures = 9
/**
 * Handed to the text area as its `maxLength`.
 */
const longestText = 120

export const BuildCommentItemForm = observer(function BuildCommentItemForm({
  form,
}: {
  form: OrderItemCommentForm
}) {
  // Changes the given form in place instead of making a copy, so the owner's reference stays
  // valid. Only the named fields are touched: `change({ text })` leaves both scores alone.
  const change = (changes: Partial<OrderItemCommentForm>) => Object.assign(form, changes)
  // The pictures are the exception to `change`: the upload control receives `form.pictures` itself
  // and works on that object.
  return (
    <section aria-label={form.item.spuName} className="mb-2 space-y-2.5 bg-surface p-3.5">
      <div className="flex items-center gap-2.5">
        <OrderedGoods goods={form.item} />
        <div className="text-right text-[13px]">
          <p className="font-semibold">{yuanText(form.item.payPrice)}</p>
          <p className="text-[11px] text-muted">x{form.item.count}</p>
        </div>
      </div>
      <div className="border-line border-t pt-1.5">
        <RatingRow
          label="商品质量"
          score={form.qualityScore}
          onChange={(qualityScore) => change({ qualityScore })}
        />
        <RatingRow
          label="服务态度"
          score={form.serviceScore}
          onChange={(serviceScore) => change({ serviceScore })}
        />
      </div>
      <TintedTextArea
        label="评价内容"
        hint="说说你的使用心得，分享给想买的他们吧~"
        rows={3}
        maxLength={longestText}
        value={form.text}
        onChange={(text) => change({ text })}
      />
      <PictureUploads pictures={form.pictures} limit={mostPictures} label="上传图片" cancellable />
      <label className="flex w-fit items-center gap-1.5 py-1 text-[13px] text-muted">
        <input
          type="checkbox"
          className="size-4.5 accent-main"
          checked={form.isAnonymous}
          onChange={(event) => change({ isAnonymous: event.target.checked })}
        />
        匿名评论
      </label>
    </section>
  )
})
