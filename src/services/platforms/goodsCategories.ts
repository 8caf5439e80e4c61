import { apiGet, type Query } from '#/net/http.ts'

export interface GoodsCategory {
  title?: string
  cid?: number | string
  iconUrl?: string
  iconColor?: string
}

/** null: no reply came. */
export async function fetchCategories<Category = GoodsCategory>(
  path: string,
  query?: Query,
): Promise<Category[] | null> {
  const reply = await apiGet<Category[]>(path, query)
  return reply && (reply.data ?? [])
}
