/*
 * Turns takeawayOrder into a row of buttons that share the width, one for each platform. A tap
 * passes the login gate and then opens '/waimaiNewPage' with that platform preselected.
 */
import { pushRouteRequiringLogin } from '#/actions/login/loginGate.ts'
import { AssetPicture } from '#/ui/picture/AssetPicture.tsx'
import { fade } from '#/ui/style/colours.ts'
import { mixColours } from '#/ui/style/mixColours.ts'
import { type TakeawayPlatform, takeawayOrder, takeawayPlatforms } from './takeawayPlatforms.ts'

/** Buttons to the red packets for food, for below a text about them. */
export function TakeawayEntryRow() {
  return (
    <div className="flex w-full gap-2">
      {takeawayOrder.map((platform) => (
        <TakeawayPlatformChip key={platform} platform={platform} />
      ))}
    </div>
  )
}

/**
 * Text, background and border all derive from the platform's one colour, so its entry in
 * takeawayPlatforms is enough to style the chip. The route carries the choice as a boolean, true
 * for 'mt' and false for 'tb', so it can tell just two platforms apart.
 */
function TakeawayPlatformChip({ platform }: { platform: TakeawayPlatform }) {
  const { name, icon, colour } = takeawayPlatforms[platform]
  return (
    <button
      type="button"
      className="flex min-h-11 flex-1 items-center justify-center gap-1.5 rounded-[10px] border font-medium text-[13px] active:opacity-60"
      style={{
        // As it is, yellow can't be read on white.
        color: mixColours(colour, 60, 'var(--text)'),
        background: fade(colour, 0.1),
        borderColor: fade(colour, 0.3),
      }}
      onClick={() => pushRouteRequiringLogin('/waimaiNewPage', { mtSelected: platform === 'mt' })}
    >
      <AssetPicture name={icon} width={22} className="rounded-[5px]" />
      {name}
    </button>
  )
}
