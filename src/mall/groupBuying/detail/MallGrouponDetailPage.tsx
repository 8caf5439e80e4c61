export function MallGrouponDetailPage() {
  return null
}
