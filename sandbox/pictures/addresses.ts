/** Addresses of drawn pictures, for the demo data. */
export function banner(size: string, title: string, text: string, kinds: string, tone: number) {
  return `/pictures/banner/${size}/${encodeURIComponent(title)}/${encodeURIComponent(text)}/${kinds}/${tone}.svg`
}

/** A picture of 350 by 700 whose lower third is clear, for the close button that lies over it. */
export function popup(title: string, text: string, kinds: string, tone: number) {
  return banner('popup', title, text, kinds, tone)
}

/** A picture to share, with room at its foot for a QR code. */
export function poster(title: string, text: string, kinds: string, tone: number) {
  return banner('poster', title, text, kinds, tone)
}

export const icon = (kind: string, tone: number) => `/pictures/icon/${kind}-${tone}.svg`
export const menuIcon = (name: string, tone: number) => `/pictures/menu/${name}-${tone}.svg`
export const avatar = (number: number) => `/pictures/avatar/${number}.svg`
export const sign = (name: string, tone: number) => `/pictures/sign/${encodeURIComponent(name)}-${tone}.svg`
