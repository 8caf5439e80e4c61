import { globSync, readFileSync } from 'node:fs'
import { sep } from 'node:path'
import { dirname, join } from 'node:path/posix'
import { expect, test } from 'vitest'

/** The views whose classes are there before the first tab shows; those of all others come later. */
const styled = new Set(
  [...readFileSync('src/ui/theme.css', 'utf8').matchAll(/^@source "([^"]+)"/gm)].flatMap(
    ([, pattern = '']) => {
      const files = join('src/ui', pattern)
      return globSync([files, `${files}/**/*.tsx`]).map((file) => file.replaceAll(sep, '/'))
    },
  ),
)

/** The chart of goods pages, which shows nothing on the home page. */
const priceTrend = 'src/pages/goodsDetail/AppPriceTrend.tsx'

test('the first tab never shows a view without its styles', () => {
  const views = new Set(['src/app/index/IndexPage.tsx', 'src/pages/home/CustomHomePage.tsx'])
  for (const view of views) {
    for (const imported of importsOf(view)) if (imported !== priceTrend) views.add(imported)
  }
  expect([...views].filter((file) => file.endsWith('.tsx') && !styled.has(file))).toEqual([])
})

function importsOf(file: string) {
  return [...readFileSync(file, 'utf8').matchAll(/(?:from|import)\(? ?'([#.]\/?[^']+\.tsx?)'/g)].map(
    ([, path = '']) => (path.startsWith('#') ? path.replace('#', 'src') : join(dirname(file), path)),
  )
}
