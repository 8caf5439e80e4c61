/*
 * Builds page components that differ in title, background and source of data. The page loads its
 * packets through the given function, lists them as full-width pictures, and leaves it to each
 * packet's open to decide where a tap leads.
 */
import { DataListView } from '#/ui/list/DataListView.tsx'
import { PullRefreshWrapper } from '#/ui/list/PullRefreshWrapper.tsx'
import { useLoadedValue } from '#/ui/list/useLoadedValue.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { AssetPicture } from '#/ui/picture/AssetPicture.tsx'
import type { Colour } from '#/ui/style/colours.ts'
import { ActivityPicture } from '../ActivityPicture.tsx'

interface RedPacket {
  name: string
  picture: string
  /**
   * Runs on a tap. Its result is ignored, so it may return a promise, but it has to deal with its
   * own failures.
   */
  open: () => unknown
}

interface RedPacketPageOptions {
  title: string
  background: Colour
  load: () => Promise<RedPacket[]>
}

/**
 * Dark in every theme, since the backgrounds given by the callers are fixed colours too.
 */
const textColour = '#222'

/** Makes a page of red packets for food, which are pictures that open a mini program. */
export function redPacketPage({ title, background, load }: RedPacketPageOptions) {
  // Each call creates a new component type. Call the factory once at module level: calling it
  // while rendering would make React unmount the page and lose its state every time.
  return function RedPacketPage() {
    const redPackets = useLoadedValue(load)
    return (
      <PageFrame
        topBar={<BuildAppBar title={title} color={textColour} />}
        backgroundColor={background}
        textColour={textColour}
        statusBarIconBrightness="dark"
      >
        <DataListView
          controller={redPackets}
          loadingCentred
          contentBuilder={(found) => (
            <PullRefreshWrapper>
              <div className="space-y-3 px-3.75 pt-1 pb-3">
                {found.map((redPacket, index) => (
                  <RedPacketPicture key={index} {...redPacket} />
                ))}
              </div>
            </PullRefreshWrapper>
          )}
        />
      </PageFrame>
    )
  }
}

/**
 * The whole picture is the button, and the badge that names the mini program lies on top of it.
 */
function RedPacketPicture({ name, picture, open }: RedPacket) {
  return (
    <button
      type="button"
      className="relative block w-full overflow-hidden rounded-[10px] text-[#222] active:brightness-95"
      onClick={open}
    >
      <ActivityPicture address={picture} name={name} />
      <span className="absolute top-1.25 right-1.25 flex items-center gap-1 rounded-full bg-white/90 px-1.5 py-0.5 font-bold text-main text-xs">
        <AssetPicture name="share/mini-program" width={12} />
        微信小程序
      </span>
    </button>
  )
}
