/*
 * Shows the description of the page's goods in the operator's style.
 */
import { observer } from 'mobx-react-lite'
import type { ComponentStyle } from '#/store/template.ts'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { useDetailPage } from './DetailPageContext.ts'

/** What makes the price a good one. */
export const AppDetailDesc = observer(function AppDetailDesc({
  property,
}: {
  property: { style?: ComponentStyle }
}) {
  const { desc } = useDetailPage().goods
  // An empty or missing text brings no container either, so its style can't leave a gap. Line
  // breaks within the text are kept.
  return (
    desc && (
      <BuildDiyStyledContainer map={property.style}>
        <p className="wrap-anywhere whitespace-pre-line">{desc}</p>
      </BuildDiyStyledContainer>
    )
  )
})
