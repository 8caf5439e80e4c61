/*
 * Shows a PDF as a vertical swiper with a slide for each page and a counter on top. The caller
 * owns the page in sight: a swipe reports its index through onPage, and the index that comes back
 * as currentPage decides which pages are drawn.
 */
import type { PDFDocumentProxy } from 'pdfjs-dist/legacy/build/pdf.mjs'
import { Zoom } from 'swiper/modules'
import { Swiper, SwiperSlide } from 'swiper/react'
import 'swiper/css'
import 'swiper/css/zoom'
import { ContractPage } from './ContractPage.tsx'

interface ContractDocumentViewProps {
  contract: PDFDocumentProxy
  /**
   * Counted from 0, like the slides; the counter adds 1.
   */
  currentPage: number
  onPage: (index: number) => void
  onFailure: () => void
}

/** The pages of a document, one below the other; two fingers or two taps enlarge them. */
export function ContractDocumentView({ contract, currentPage, ...props }: ContractDocumentViewProps) {
  // The slides all exist from the start, which gives the swiper its full length, but just the page
  // in sight and its neighbours hold a canvas: with currentPage 4 of 10 pages, those are indexes
  // 3, 4 and 5.
  const { numPages } = contract
  return (
    <div className="relative h-full px-2">
      <Swiper
        className="size-full"
        direction="vertical"
        spaceBetween={8}
        modules={[Zoom]}
        zoom={{ maxRatio: 4 }}
        initialSlide={currentPage}
        onSlideChange={({ activeIndex }) => props.onPage(activeIndex)}
      >
        {Array.from({ length: numPages }, (_, index) => (
          <SwiperSlide key={index} zoom>
            {/* Each page takes many megabytes. */}
            {Math.abs(index - currentPage) < 2 && (
              <ContractPage contract={contract} index={index} onFailure={props.onFailure} />
            )}
          </SwiperSlide>
        ))}
      </Swiper>
      <p className="pointer-events-none absolute top-2 right-4 z-10 rounded-full bg-black/50 px-2.5 py-0.5 text-white text-xs tabular-nums">
        {currentPage + 1}/{numPages}
      </p>
    </div>
  )
}
