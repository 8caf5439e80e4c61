import { type Fen, formatCentsAsYuan } from '#/lib/money.ts'

/** What there is to pay: the yuan are larger than the rest. */
export function Amount({ fen, className = '' }: { fen: Fen; className?: string }) {
  const [yuan, rest] = formatCentsAsYuan(fen).split('.')
  return (
    <p className={`font-semibold tabular-nums ${className}`}>
      <span className="text-[0.6em]">￥</span>
      {yuan}
      <span className="text-[0.6em]">.{rest}</span>
    </p>
  )
}
