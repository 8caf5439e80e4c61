/*
 * Makes page components from the description of a channel. A page merges the fixed description
 * with what load brings, derives its colours from the result, and shows the lists under a title
 * bar or a banner. Lists known beforehand are drawn at once; otherwise DataListView handles the
 * waiting.
 */
import { observer } from 'mobx-react-lite'
import { isDarkTheme } from '#/store/appearance.ts'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { useLoadedValue } from '#/ui/list/useLoadedValue.ts'
import { BackDisc } from '#/ui/page/BackDisc.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { textColourOn } from '#/ui/style/colours.ts'
import { ChannelTabs } from './ChannelTabs.tsx'
import type { ChannelView } from './ChannelView.ts'

interface Channel<Item, Args> extends ChannelView<Item> {
  /** Brings the lists, and whatever else the server or the arguments of the page say. */
  load?: (args: Args) => Promise<Partial<ChannelView<Item>>>
}

/** Makes the page of a channel: lists of goods under tabs. */
export function channelPage<Item, Args extends object = object>(channel: Channel<Item, Args>) {
  return observer(function ChannelPage({ args }: { args: Args & { showArrowBack?: boolean } }) {
    // A channel without load yields an empty object, so it passes through the same steps.
    const loaded = useLoadedValue(async () => (await channel.load?.(args)) ?? {})
    // What was loaded wins over the fixed fields. Spreading a value that is still undefined adds
    // nothing, so the page has its frame from the start.
    const view = { ...channel, ...loaded.value }
    const { banner } = view
    const { background, textColour } = lookOf(view)
    // A banner or a text colour asks for light status bar icons; with neither, the frame gets
    // undefined. The test below reads channel.lists and not view.lists, so that loaded lists go
    // through DataListView.
    return (
      <PageFrame
        topBar={
          banner === undefined ? (
            <BuildAppBar
              title={view.title}
              color={view.titleColour ?? textColour}
              showBack={args.showArrowBack}
            />
          ) : (
            <ChannelBanner picture={banner} />
          )
        }
        backgroundColor={background}
        textColour={textColour}
        statusBarIconBrightness={banner === undefined && !textColour ? undefined : 'light'}
      >
        {channel.lists ? (
          <ChannelTabs {...view} textColour={textColour} />
        ) : (
          <DataListView
            controller={loaded}
            loadingCentred
            contentBuilder={() => <ChannelTabs {...view} textColour={textColour} />}
          />
        )}
      </PageFrame>
    )
  })
}

/**
 * The operator's colour brings its own text colour, worked out to suit it, so the channel's
 * textColour is passed over. In the dark theme, or without such a colour, the channel's pair is
 * used.
 */
function lookOf<Item>({ colour, background, textColour }: ChannelView<Item>) {
  return colour && !isDarkTheme()
    ? { background: colour, textColour: textColourOn(colour) }
    : { background, textColour }
}

/** A picture across the top of a page, with the back button on it. */
function ChannelBanner({ picture }: { picture: string }) {
  // The fixed ratio sets the height from the width: 375 pixels across gives 155.
  return (
    <header className="relative shrink-0">
      <NetworkImageView address={picture} className="block aspect-[750/310]" />
      <BackDisc />
    </header>
  )
}
