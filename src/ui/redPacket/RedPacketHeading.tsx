/*
 * Puts one picture element on both sides of a text. The empty `alt` keeps screen readers to the
 * heading itself.
 */
import { assetUrl } from '../picture/assets.ts'

/** A heading between two red packets. */
export function RedPacketHeading({ text, size = 38 }: { text: string; size?: number }) {
  const packet = <img src={assetUrl('assets/images/new/red-packet.png')} alt="" width={size} height={size} />
  return (
    <div className="flex items-center justify-center">
      {packet}
      <h2 className="font-bold text-base">{text}</h2>
      {packet}
    </div>
  )
}
