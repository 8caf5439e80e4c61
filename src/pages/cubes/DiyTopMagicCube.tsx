/*
 * Draws two blocks side by side, hot goods and the goods of the flash rounds, each a button that
 * leads to its own list. Both sets load together, and nothing is drawn when either has no goods.
 * The second block carries a countdown that moves on from one coming round to the next. When none
 * is left, it raises a counter in the main component, which is passed along with the loader to
 * have the data fetched anew.
 */
import { type ReactNode, useReducer } from 'react'
import { hasRunOut } from '#/lib/countdown.ts'
import type { Yuan } from '#/lib/money.ts'
import { tryParseDateTime } from '#/lib/parseDateTime.ts'
import { isNotBlank } from '#/lib/texts.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { contentService } from '#/services/ContentService.ts'
import type { FlashRound } from '#/services/platforms/flashRounds.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { salesText } from '#/ui/goods/goodsTexts.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { cqwFont } from '#/ui/style/cqw.ts'
import { useComponentData } from '../useComponentData.ts'
import { CountdownTimer } from './CountdownTimer.tsx'

/**
 * Both requests run at once, and if one fails the whole load fails. Null means that there is
 * nothing to show. An empty list of rounds is no reason for null: it only leaves out the
 * countdown.
 */
async function loadTopMagicCubeData() {
  const [hotGoods, { goodsList = [], roundsList = [] }] = await Promise.all([
    contentService.fetchTaoHomeHot(),
    contentService.fetchTaoHomeDdq(),
  ])
  return hotGoods.length > 0 && goodsList.length > 0 ? { hotGoods, goodsList, roundsList } : null
}

/** More would be too small to see. */
const mostGoods = 3

/** The best-selling goods beside those of the flash rounds. */
export function DiyTopMagicCube({ property }: { property: { style?: ComponentStyle } }) {
  // The count has no meaning of its own; only its change matters.
  const [generation, loadAnew] = useReducer((count: number) => count + 1, 0)
  const data = useComponentData(loadTopMagicCubeData, generation)
  if (data === null) return null
  // Undefined data, unlike null, still draws the frame: both titles and the minimum height are
  // there with empty blocks.
  const { hotGoods = [], goodsList = [], roundsList = [] } = data ?? {}
  return (
    <BuildDiyStyledContainer map={property.style}>
      {/* As high as with three goods beside each other, whose captions have two lines. */}
      <div className="flex min-h-[calc(100cqw/6+110px)]">
        <Block title="实时榜单" onTap={() => pushNamedRoute('/listRanking', { showArrowBack: true })}>
          {hotGoods.slice(0, mostGoods).map(({ img, sales, endPrice }, index) => (
            <BuildTopCubeGoodsCell
              key={index}
              picture={img}
              caption={salesText(sales, (count) => `2小时抢${count}`)}
              price={endPrice}
              isSmall={hotGoods.length > 2}
            />
          ))}
        </Block>
        <Block
          title="整点好货"
          corner={<NextRound rounds={roundsList} onLastBegun={loadAnew} />}
          onTap={() => pushNamedRoute('/listDdq')}
        >
          {goodsList.slice(0, mostGoods).map(({ img, labels, endPrice }, index) => (
            <BuildTopCubeGoodsCell
              key={index}
              picture={img}
              caption={labels?.join('')}
              price={endPrice}
              isSmall={goodsList.length > 2}
            />
          ))}
        </Block>
      </div>
    </BuildDiyStyledContainer>
  )
}

interface BlockProps {
  title: string
  /** Beside the title. */
  corner?: ReactNode
  onTap: () => void
  children: ReactNode
}

/**
 * The whole block is one tap target, so the goods in it have no action of their own. Its own parts
 * are spans because HTML allows only phrasing content in a button.
 */
function Block({ title, corner, onTap, children }: BlockProps) {
  return (
    <button
      type="button"
      className="flex min-w-0 flex-1 flex-col rounded-lg bg-surface px-1 py-2 text-left active:opacity-60"
      onClick={onTap}
    >
      <span className="flex">
        <span className="shrink-0 font-semibold">{title}</span>
        {corner}
      </span>
      <span className="mt-2 flex flex-1 gap-2">{children}</span>
    </button>
  )
}

interface NextRoundProps {
  rounds: FlashRound[]
  /** None is left to count down to. */
  onLastBegun: () => void
}

/** Counts down to the next round that is still to start, and then to the one after it. */
function NextRound({ rounds, onLastBegun }: NextRoundProps) {
  // The value is never read. Raising it renders again, so that the next start is looked up by the
  // time it is then.
  const [, lookAgain] = useReducer((count: number) => count + 1, 0)
  const start = nextStart(rounds)
  if (!start) return null
  // A countdown ends in its last second: the server's rounds change after it.
  const goOn = () => {
    lookAgain()
    // With rounds at 10:00 and 12:00, the end of the first finds the second and sets no timer. The
    // end of the second finds none, and the reload follows two seconds later. The timer belongs to
    // no effect, so it still fires although this component draws nothing by then.
    if (!nextStart(rounds)) setTimeout(onLastBegun, 2000)
  }
  // The key gives each start a timer of its own, since a timer reports its end only once.
  return (
    <span className="-mt-1 -mr-1 -mb-3 min-w-0 flex-1">
      <CountdownTimer key={start.getTime()} end={start} onEnd={goOn} />
    </span>
  )
}

/**
 * Takes the first match in the order of the list and does not sort, so the rounds have to come in
 * order of time. Rounds of another status, with an unreadable time or already begun are passed
 * over.
 */
function nextStart(rounds: FlashRound[]): Date | undefined {
  const starts = rounds
    .filter(({ status }) => status === 2)
    .map(({ ddqTime }) => tryParseDateTime(String(ddqTime)))
  return starts.find((time) => time && !hasRunOut(time))
}

interface TopCubeGoodsCellProps {
  picture: string | undefined
  caption: string | undefined
  price: Yuan | string | undefined
  /** One of three, with just enough room for the price. */
  isSmall: boolean
}

/**
 * A blank picture gets no address, as the size suffix alone would make one that leads nowhere.
 * Prices sit at the bottom, so they line up whether captions take one line or two. Their letters
 * follow the width of the container up to a limit in pixels.
 */
function BuildTopCubeGoodsCell({ picture, caption, price, isSmall }: TopCubeGoodsCellProps) {
  return (
    <span className="flex min-w-0 flex-1 flex-col items-center">
      <NetworkImageView
        address={isNotBlank(picture) ? `${picture}_310x310` : undefined}
        className="aspect-square rounded-md"
      />
      <span className="my-0.5 line-clamp-2 text-balance text-center text-[10px] text-muted">{caption}</span>
      <BuildPriceText
        price={price}
        signSize={`min(12px, ${cqwFont(isSmall ? 2.5 : 4.1)})`}
        priceSize={`min(15px, ${cqwFont(isSmall ? 3.2 : 5.1)})`}
        className="mt-auto pt-1"
      />
    </span>
  )
}
