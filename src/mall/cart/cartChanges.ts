import { type CartLine, cartService } from '#/services/mall/CartService.ts'

/** A change that the user makes to lines of the cart. */
export interface CartChange {
  kind: 'count' | 'selected' | 'deletion'
  ids: number[]
  /** Returns the changed line; undefined when it is deleted. */
  apply: (line: CartLine) => CartLine | undefined
  send: () => Promise<void>
}

export const cartChanges = {
  count: (id: number, count: number): CartChange => ({
    kind: 'count',
    ids: [id],
    apply: (line) => ({ ...line, count }),
    send: () => cartService.updateCartCount(id, count),
  }),

  selected: (ids: number[], selected: boolean): CartChange => ({
    kind: 'selected',
    ids,
    apply: (line) => ({ ...line, selected }),
    send: () => cartService.updateCartSelected(ids, selected),
  }),

  deletion: (ids: number[]): CartChange => ({
    kind: 'deletion',
    ids,
    apply: () => undefined,
    send: () => cartService.deleteCartItems(ids),
  }),
}

export function applyChange(lines: CartLine[], { ids, apply }: CartChange): CartLine[] {
  const changed = new Set(ids)
  return lines.flatMap((line) => (changed.has(line.id) ? (apply(line) ?? []) : line))
}

/** Whether a later change makes an earlier one needless. */
export function replaces(later: CartChange, earlier: CartChange): boolean {
  const isSameKind = later.kind === earlier.kind || later.kind === 'deletion'
  return isSameKind && earlier.ids.every((id) => later.ids.includes(id))
}
