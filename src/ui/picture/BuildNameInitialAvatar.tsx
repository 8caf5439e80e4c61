import type { ReactNode } from 'react'
import { resolveImageUrl } from './resolveImageUrl.ts'

interface BuildNameInitialAvatarProps {
  name: string
  /** Of the person's picture. The first letter of the name stands there until it has come. */
  address?: string
  size?: number
  /** By default it is round. */
  cornerRadius?: number
  /** In place of the first letter. */
  children?: ReactNode
}

export function BuildNameInitialAvatar(props: BuildNameInitialAvatarProps) {
  const { name, address, size = 28, cornerRadius = size / 2 } = props
  const url = resolveImageUrl(address)
  return (
    <span
      aria-hidden
      className="relative flex shrink-0 items-center justify-center overflow-hidden bg-fill text-muted"
      style={{ width: size, height: size, borderRadius: cornerRadius, fontSize: size * 0.46 }}
    >
      {props.children ?? [...name][0] ?? '?'}
      {url && (
        <img
          loading="lazy"
          alt=""
          src={url}
          className="absolute inset-0 size-full object-cover opacity-0 data-[state=loaded]:opacity-100"
        />
      )}
    </span>
  )
}
