/** Gold, silver and bronze. */
export const medals = ['#ffd700', '#c0c0c0', '#cd7f32']
