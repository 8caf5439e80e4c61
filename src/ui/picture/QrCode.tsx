import encodeQR from 'qr'

interface QrCodeProps {
  text: string
  /** With a high one, a small picture may lie on its middle. */
  ecc?: 'medium' | 'high'
  className?: string
}

/** A QR code, black on white in the dark too. Its size is that of its class, white rim included. */
export function QrCode({ text, ecc, className = '' }: QrCodeProps) {
  const rows = encodeQR(text, 'raw', { border: 3, ecc })
  const dots = rows.flatMap((row, y) => row.map((isDark, x) => (isDark ? `M${x} ${y}h1v1h-1z` : '')))
  return (
    <svg
      role="img"
      aria-label="二维码"
      viewBox={`0 0 ${rows.length} ${rows.length}`}
      shapeRendering="crispEdges"
      className={`bg-white ${className}`}
    >
      <path d={dots.join('')} />
    </svg>
  )
}
