import type { MallAddress } from '#/services/mall/MallAddressService.ts'

type Summary = Pick<MallAddress, 'name' | 'mobile' | 'areaName' | 'detailAddress'> & Partial<MallAddress>

/** To whom parcels go, and where. */
export function AddressSummary({ address }: { address: Summary }) {
  const { name, mobile, areaName, detailAddress, defaultStatus } = address
  return (
    <span className="block min-w-0 flex-1">
      <span className="flex flex-wrap items-center gap-x-2 gap-y-0.5">
        <strong className="max-w-full truncate font-semibold text-base">{name}</strong>
        <span className="shrink-0">{mobile}</span>
        {defaultStatus && (
          <span className="shrink-0 rounded-sm bg-main/10 px-1.5 text-[11px] text-main leading-4.5">
            默认
          </span>
        )}
      </span>
      <span className="mt-1.5 block break-words text-[13px] text-muted leading-normal">
        {`${areaName} ${detailAddress}`.trim()}
      </span>
    </span>
  )
}
