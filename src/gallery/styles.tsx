/*
 * Builds sections for the views that take their look from compact lists and maps, as a server's
 * layout data would give it, instead of from classes. Text, boxes, rows, stacks, component frames
 * and tab labels each appear in several variants, so that defaults and special cases can be
 * compared side by side. Nearly all of it is fixed data; the one state is in Boxes, where a tap
 * changes two views together. The side panel opens through Actions, when its action is chosen.
 */
import { useState } from 'react'
import { openSidePanelRoute } from '#/ui/dialogs/openSidePanelRoute.tsx'
import { AssetPicture } from '#/ui/picture/AssetPicture.tsx'
import { showToast } from '#/ui/showToast.tsx'
import { AnimatedPositioned } from '#/ui/style/AnimatedPositioned.tsx'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { StyledCenteredColumn, StyledRow } from '#/ui/style/StyledFlex.tsx'
import { StyledStack } from '#/ui/style/StyledStack.tsx'
import { StyledText, StyledTextSpan } from '#/ui/style/StyledText.tsx'
import { StyleMapContainer } from '#/ui/style/StyleMapContainer.tsx'
import { borderWidthList, horizontalGradientSpec, makeShadowSpec } from '#/ui/style/styleMap.ts'
import { themeTextStyleForCode } from '#/ui/style/textStyles.ts'
import { WrapShimmer } from '#/ui/style/WrapShimmer.tsx'
import { BuildServerTabLabel } from '#/ui/tabs/BuildServerTabLabel.tsx'
import { Actions } from './frame/Actions.tsx'
import type { Section } from './frame/GalleryPage.tsx'

/**
 * Longer than the narrow column it is shown in, so that the limits of one and two lines have
 * something to cut.
 */
const longText = '新疆阿克苏冰糖心苹果 当季现摘 整箱包邮 送礼自用都合适'

/**
 * The elements are created once, while the module loads, and Boxes can be named here before its
 * definition because function declarations are hoisted. Among the texts, one has null as its child
 * to try a missing value, and another carries a struck-through price in its map beside its own.
 * The two component frames differ in that the first gives no width, while the second sets 120 and
 * a right margin of 12.
 */
export const sections: Section[] = [
  {
    title: 'Style maps',
    view: <p>For what the server lays out. Views of our own are laid out with classes.</p>,
  },
  {
    title: 'Text styles',
    view: [1, 2, 3, 11, 12, 13, 21, 22, 23].map((code) => {
      // Looks up the size and weight that belong to the code and passes them on beside the code
      // itself. The list takes a yes or no for the weight, so 400 gives false and anything
      // heavier, such as 500, gives true. The code also serves as key, which works as no code
      // occurs twice.
      const { size, weight } = themeTextStyleForCode(code)
      return (
        <StyledText key={code} list={[code, weight > 400, size]}>
          {code} 买好货 更省钱
        </StyledText>
      )
    }),
  },
  {
    title: 'Texts: one line, two lines, missing, with others inside, lit',
    view: (
      <div className="w-56 space-y-2">
        <StyledText map={{ max: 1 }}>{longText}</StyledText>
        <StyledText list={['var(--main)', 12]} map={{ max: 2 }}>
          {longText}
        </StyledText>
        <StyledText>{null}</StyledText>
        <StyledText
          list={['var(--main)', 18, true]}
          map={{
            ts: (
              <StyledTextSpan list={[22]} map={{ td: 'line-through' }}>
                ¥39.90
              </StyledTextSpan>
            ),
          }}
        >
          ¥19.90
        </StyledText>
        <WrapShimmer baseColor="var(--main)" highlightColor="var(--warm)">
          <StyledText list={[12, true, 18]}>限时红包</StyledText>
        </WrapShimmer>
      </div>
    ),
  },
  { title: 'Boxes', view: <Boxes /> },
  {
    title: 'Row, column and stack',
    view: (
      <div className="space-y-2 *:rounded-lg *:bg-surface *:px-3 *:py-1">
        <StyledRow list="231">
          <StyledText>价格</StyledText>
          <StyledText>销量</StyledText>
          <StyledText>距离</StyledText>
        </StyledRow>
        <StyledRow>
          <AssetPicture name="logo" width={40} className="m-1 rounded-lg" />
          <StyledCenteredColumn map={{ exp: 1 }}>
            <StyledText>中间</StyledText>
            <StyledText list={[22]}>两行</StyledText>
          </StyledCenteredColumn>
        </StyledRow>
        <StyledStack list={[0, 0]}>
          <StyleMapContainer list={[120, 60, 'var(--fill)']} />
          <StyledText>上层</StyledText>
        </StyledStack>
      </div>
    ),
  },
  {
    title: 'Component frames: filling, narrow at the right edge',
    view: (
      <>
        <BuildDiyStyledContainer map={{ bgColor: '#ffe0cc', paddingTop: 8, borderBottomRightRadius: 16 }}>
          <StyledText>铺满</StyledText>
        </BuildDiyStyledContainer>
        <BuildDiyStyledContainer
          width={120}
          map={{ walix: 1, marginTop: 8, marginRight: 12, paddingLeft: 8 }}
        >
          <StyledText>靠右</StyledText>
        </BuildDiyStyledContainer>
      </>
    ),
  },
  {
    title: 'Tabs of the server',
    view: (
      <div className="flex gap-6">
        {[true, false].map((selected) => (
          <BuildServerTabLabel
            key={String(selected)}
            selected={selected}
            item={{ iconUrl: '/pictures/icon/bag-0.svg', title: '精选', desc: '猜你喜欢' }}
          />
        ))}
      </div>
    ),
  },
  {
    title: 'Panel from the left edge',
    view: <Actions actions={{ 侧栏: () => openSidePanelRoute(<p className="p-4">历史会话</p>) }} />,
  },
]

/**
 * Shows boxes with a shadow, a gradient with two round corners, a border, a change on tap, and a
 * button inside a box that has its own tap handler. In that nested case the two handlers show
 * different words, so the toast tells which of them answered. The box that changes sets tap beside
 * fun, while the nested one sets fun alone, so both ways of giving a handler are tried.
 */
function Boxes() {
  // Shared by the box that is tapped and the text in the last stack. One tap widens the box from
  // 100 to 200, changes its colour and takes its radius from 4 to 30, half of its height of 60.
  // The same tap moves the text's first value from 4 to 32 and its third from 4 to 120; the next
  // tap takes everything back.
  const [isLarge, setLarge] = useState(false)
  return (
    <div className="flex flex-wrap gap-3">
      <StyleMapContainer
        list={[100, 60, 'var(--surface)']}
        map={{ pd: 8, br: 8, sd: makeShadowSpec('var(--shadow)', 8) }}
      >
        <StyledText>阴影</StyledText>
      </StyleMapContainer>
      <StyleMapContainer
        list={[100, 60]}
        map={{ br: [16, 0, 0, 16], gd: horizontalGradientSpec('#ff9a3c', '#ff5722'), ali: [0, 0] }}
      >
        <StyledText list={['#fff']}>渐变</StyledText>
      </StyleMapContainer>
      <StyleMapContainer list={[100, 60]} map={{ bd: borderWidthList('var(--main)'), ali: [1, 1] }}>
        <StyledText>边框</StyledText>
      </StyleMapContainer>
      <StyleMapContainer
        list={[isLarge ? 200 : 100, 60, isLarge ? 'var(--main)' : 'var(--surface)']}
        map={{ br: isLarge ? 30 : 4, tap: true, fun: () => setLarge(!isLarge), ali: [0, 0] }}
      >
        <StyledText>点我变化</StyledText>
      </StyleMapContainer>
      <StyleMapContainer
        list={[140, 60, 'var(--surface)']}
        map={{ ali: [0, 0], fun: () => showToast('外层') }}
      >
        <button
          type="button"
          className="rounded-full bg-main px-3 py-1 text-on-main"
          onClick={() => showToast('内层')}
        >
          内层
        </button>
      </StyleMapContainer>
      <StyledStack>
        <StyleMapContainer list={[200, 60, 'var(--fill)']} />
        <AnimatedPositioned list={[isLarge ? 32 : 4, null, isLarge ? 120 : 4]}>
          <StyledText>滑动</StyledText>
        </AnimatedPositioned>
      </StyledStack>
    </div>
  )
}
