import { GlobalWorkerOptions, getDocument, type PDFDocumentProxy } from 'pdfjs-dist/legacy/build/pdf.mjs'
import './pdfFunctions.ts'
import workerUrl from './pdfWorker.ts?worker&url'

GlobalWorkerOptions.workerSrc = workerUrl

/** Character maps and fonts for documents that don't embed theirs, as is common with Chinese ones. */
const files = import.meta.glob<string>(
  ['/node_modules/pdfjs-dist/cmaps/*GB*.bcmap', '/node_modules/pdfjs-dist/standard_fonts/*.{pfb,ttf}'],
  { query: '?url', import: 'default', eager: true },
)

class FontFiles {
  async fetch({ filename }: { filename: string }): Promise<Uint8Array> {
    const url = Object.entries(files).find(([path]) => path.endsWith(`/${filename}`))?.[1]
    if (!url) throw new Error(`There is no ${filename}`)
    return new Uint8Array(await (await fetch(url)).arrayBuffer())
  }
}

/** Reads a document, which lasts until the page closes. */
export async function openPdf(data: ArrayBuffer, closed: AbortSignal): Promise<PDFDocumentProxy> {
  const reading = getDocument({ data, BinaryDataFactory: FontFiles, useWorkerFetch: false })
  closed.addEventListener('abort', () => void reading.destroy())
  return reading.promise
}
