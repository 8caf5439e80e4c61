/** Addresses of drawn pictures, for the demo data. */
export function banner(size: string, title: string, text: string, kinds: string, tone: number) {
  return `/pictures/banner/${size}/${encodeURIComponent(title)}/${encodeURIComponent(text)}/${kinds}/${tone}.svg`
}

/** A picture of 350 by 700 whose lower third is clear, for the close button that lies over it. */
export function popup(title: string, text: string, kinds: string, tone: number) {
  return banner('popup', title, text, kinds, tone)
}

export const icon = (kind: string, tone: number) => `/pictures/icon/${kind}-${tone}.svg`
export const avatar = (number: number) => `/pictures/avatar/${number}.svg`
export const sign = (name: string, tone: number) => `/pictures/sign/${encodeURIComponent(name)}-${tone}.svg`
