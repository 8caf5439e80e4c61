import { lazy, Suspense } from 'react'
import { Spinner } from '#/ui/Spinner.tsx'
import { SectionCard } from './SectionCard.tsx'

const BuildHtmlBlock = lazy(() => import('#/ui/BuildHtmlBlock.tsx'))

/** The goods in the operator's words and pictures. */
export function BuildGoodsDetailText({ html }: { html: string }) {
  return (
    <SectionCard className="overflow-hidden py-3.5">
      <h2 className="mb-2.5 px-3.5 font-bold text-[15px]">商品详情</h2>
      <div className="px-3.5 text-muted [&_:is(img,video)]:block [&_:is(img,video)]:w-full [&_p]:m-0">
        <Suspense fallback={<Spinner />}>
          <BuildHtmlBlock html={html} />
        </Suspense>
      </div>
    </SectionCard>
  )
}
