/*
 * Shows name, number and place of an address as spans, so that it may also stand inside a button,
 * as in the address list.
 */
import type { MallAddress } from '#/services/mall/MallAddressService.ts'

interface AddressSummaryProps {
  /**
   * Only these four fields are required; where `defaultStatus` is missing, no mark for the default
   * is shown.
   */
  address: Pick<MallAddress, 'name' | 'mobile' | 'areaName' | 'detailAddress'> & Partial<MallAddress>
  /** A blank stands between the region and the street. */
  spaced?: boolean
}

/** To whom parcels go, and where. */
export function AddressSummary({ address, spaced }: AddressSummaryProps) {
  const { name, mobile, areaName, detailAddress, defaultStatus } = address
  // The trim removes the blank that is left when the region or the street is empty. With both
  // empty nothing remains, and `empty:hidden` takes the line away together with its margin.
  return (
    <span className="block min-w-0 flex-1">
      <span className="flex flex-wrap items-center gap-x-2 gap-y-0.5">
        <strong className="wrap-anywhere min-w-0 font-semibold text-base">{name}</strong>
        <span className="shrink-0">{mobile}</span>
        {defaultStatus && (
          <span className="shrink-0 rounded-sm bg-main/10 px-1.5 text-[11px] text-main leading-4.5">
            默认
          </span>
        )}
      </span>
      <span className="wrap-anywhere mt-1.5 block text-[13px] text-muted leading-normal empty:hidden">
        {[areaName, detailAddress].join(spaced ? ' ' : '').trim()}
      </span>
    </span>
  )
}
