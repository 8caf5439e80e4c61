/*
 * Shows the description of the goods as HTML in a card, with images and videos stretched to its
 * width.
 */
import { lateView } from '#/ui/lateView.tsx'
import { Spinner } from '#/ui/Spinner.tsx'
import { SectionCard } from './SectionCard.tsx'

/**
 * The HTML block is imported on demand, which keeps it out of the first load; a spinner is its
 * stand-by view.
 */
const BuildHtmlBlock = lateView(
  async () => (await import('#/ui/BuildHtmlBlock.tsx')).BuildHtmlBlock,
  () => <Spinner />,
)

/** The goods in the operator's words and pictures. */
export function BuildGoodsDetailText({ html }: { html: string }) {
  return (
    <SectionCard className="overflow-hidden py-3.5">
      <h2 className="mb-2.5 px-3.5 font-bold text-[15px]">商品详情</h2>
      <div className="px-3.5 text-muted [&_:is(img,video)]:block [&_:is(img,video)]:w-full [&_p]:m-0">
        <BuildHtmlBlock html={html} />
      </div>
    </SectionCard>
  )
}
