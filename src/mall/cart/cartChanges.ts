import { type CartLine, cartService } from '#/services/mall/CartService.ts'

/** Something that the user does to lines of the cart. */
export interface CartChange {
  kind: 'count' | 'selected' | 'deletion'
  ids: number[]
  /** What a line is like afterwards; nothing when it is gone. */
  apply: (line: CartLine) => CartLine | undefined
  /** Tells the server. */
  tell: () => Promise<void>
}

export const cartChanges = {
  count: (id: number, count: number): CartChange => ({
    kind: 'count',
    ids: [id],
    apply: (line) => ({ ...line, count }),
    tell: () => cartService.updateCartCount(id, count),
  }),

  selected: (ids: number[], selected: boolean): CartChange => ({
    kind: 'selected',
    ids,
    apply: (line) => ({ ...line, selected }),
    tell: () => cartService.updateCartSelected(ids, selected),
  }),

  deletion: (ids: number[]): CartChange => ({
    kind: 'deletion',
    ids,
    apply: () => undefined,
    tell: () => cartService.deleteCartItems(ids),
  }),
}

export function applyChange(lines: CartLine[], { ids, apply }: CartChange): CartLine[] {
  const changed = new Set(ids)
  return lines.flatMap((line) => (changed.has(line.id) ? (apply(line) ?? []) : line))
}

/** Whether nothing is left of an earlier change after a later one. */
export function replaces(later: CartChange, earlier: CartChange): boolean {
  const isSameKind = later.kind === earlier.kind || later.kind === 'deletion'
  return isSameKind && earlier.ids.every((id) => later.ids.includes(id))
}
