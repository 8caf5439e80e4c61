import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { Spinner } from '#/ui/Spinner.tsx'

/** Keeps the place of a store's own purchases, which this application doesn't have. Nothing leads here. */
export function InAppPurchasePage() {
  return (
    <PageFrame topBar={<BuildAppBar title="IAP Example" />}>
      <ul className="divide-y divide-line">
        <li className="p-4">Trying to connect...</li>
        {['Fetching products...', 'Fetching consumables...'].map((step) => (
          <li key={step} className="flex items-center gap-4 p-4">
            <Spinner size={20} />
            {step}
          </li>
        ))}
      </ul>
    </PageFrame>
  )
}
