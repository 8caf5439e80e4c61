import { loadFile } from '#/net/loadFile.ts'

interface Animation {
  /** Pictures, which stand in the file (`e`) or beside it. */
  assets?: { e?: number; u?: string; p?: string }[]
}

/** Loads a JSON animation for the player, which would take the style sheets of its fonts for the whole page. */
export async function loadAnimation(address: string): Promise<Animation> {
  const text = await (await loadFile(address)).text()
  const animation: Animation = JSON.parse(text, (key, value) => (key === 'fPath' ? undefined : value))
  const file = new URL(address, location.href)
  for (const asset of animation.assets ?? []) {
    if (asset.p && !asset.e)
      Object.assign(asset, { u: '', p: new URL(`${asset.u ?? ''}${asset.p}`, file).href })
  }
  return animation
}
