/**
 * Writes a PDF by hand: paragraphs are wrapped into lines, the lines are cut into pages, and each
 * page becomes a page object followed by its content stream. Offsets for the cross-reference table
 * are taken from string lengths, which equal byte counts only because Chinese text is written as
 * hex and all else is ASCII.
 */
const lineLength = 38
const linesOnPage = 38

/** A document of plain Chinese text: a title, then paragraphs. Its font is named but not part of it, as in many contracts. */
export function drawPdf(title: string, paragraphs: string[]): Buffer<ArrayBuffer> {
  const lines = paragraphs.flatMap((paragraph) => [...wrap(`　　${paragraph}`), ''])
  const pages: string[][] = []
  while (lines.length > 0) pages.push(lines.splice(0, linesOnPage))

  // Objects 1 to 5 are fixed, so the page at index 2 is object 10 and its stream object 11.
  const firstPage = 6
  const kids = pages.map((_, index) => `${firstPage + 2 * index} 0 R`)
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    `<</Type/Pages/Kids[${kids.join(' ')}]/Count ${pages.length}/MediaBox[0 0 595 842]/Resources<</Font<</F1 3 0 R>>>>>>`,
    '<</Type/Font/Subtype/Type0/BaseFont/STSong-Light/Encoding/UniGB-UCS2-H/DescendantFonts[4 0 R]>>',
    '<</Type/Font/Subtype/CIDFontType0/BaseFont/STSong-Light/CIDSystemInfo<</Registry(Adobe)/Ordering(GB1)/Supplement 4>>/DW 1000/W[1 95 500]/FontDescriptor 5 0 R>>',
    '<</Type/FontDescriptor/FontName/STSong-Light/Flags 6/FontBBox[-25 -254 1000 880]/ItalicAngle 0/Ascent 880/Descent -120/CapHeight 880/StemV 93>>',
    ...pages.flatMap((page, index) => {
      // Half the page width less half the title centres it: 8 characters of 20 points start at 298
      // - 80 = 218.
      const heading =
        index === 0 ? `BT /F1 20 Tf ${298 - title.length * 10} 780 Td <${hex(title)}> Tj ET\n` : ''
      const text = page.map((line) => `<${hex(line)}> Tj T*`).join('\n')
      const drawing = `${heading}BT /F1 12 Tf 18 TL 68 740 Td\n${text}\nET`
      return [
        `<</Type/Page/Parent 2 0 R/Contents ${firstPage + 2 * index + 1} 0 R>>`,
        `<</Length ${drawing.length}>>stream\n${drawing}\nendstream`,
      ]
    }),
  ]

  let file = '%PDF-1.4\n'
  const places = objects.map((object, index) => {
    const place = file.length
    file += `${index + 1} 0 obj\n${object}\nendobj\n`
    // A table entry has to be exactly 20 bytes long, hence the space before the line break.
    return `${String(place).padStart(10, '0')} 00000 n \n`
  })
  const size = objects.length + 1
  const table = `xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}`
  return Buffer.from(`${file}${table}trailer<</Size ${size}/Root 1 0 R>>\nstartxref\n${file.length}\n%%EOF`)
}

/**
 * The font's encoding wants big-endian units, so 中 becomes 4e2d.
 */
const hex = (text: string) => Buffer.from(text, 'utf16le').swap16().toString('hex')

const wrap = (text: string) => text.match(new RegExp(`.{1,${lineLength}}`, 'gu')) ?? []
