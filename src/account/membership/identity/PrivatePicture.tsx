/*
 * Loads a picture through the private loader, turns it into a data URL and draws that. Until there
 * is a value, an empty placeholder takes its place, and its `data-state` tells a failed loading
 * from one that is still under way.
 */
import { observer } from 'mobx-react-lite'
import { toDataUrl } from '#/lib/toDataUrl.ts'
import { loadPrivateFile } from '#/net/loadFile.ts'
import { useLoadedValue } from '#/ui/list/useLoadedValue.ts'
import { useRetryLoading } from '#/ui/list/useRetryLoading.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { resolveImageUrl } from '#/ui/picture/resolveImageUrl.ts'

/** A photo of the user's papers, as large as its place. Another address needs another `key`. */
export const PrivatePicture = observer(function PrivatePicture({ address }: { address: string }) {
  const picture = useLoadedValue(async () => toDataUrl(await loadPrivateFile(resolveImageUrl(address))))
  useRetryLoading(picture)
  if (picture.value) return <NetworkImageView address={picture.value} width="100%" height="100%" />
  return <span className="network-image h-full" data-state={picture.failure && 'failed'} />
})
