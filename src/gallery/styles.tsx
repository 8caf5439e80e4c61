import { BuildIconFromUrl } from '#/ui/picture/BuildIconFromUrl.tsx'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { StyledNetworkImage } from '#/ui/style/StyledNetworkImage.tsx'
import { StyledText } from '#/ui/style/StyledText.tsx'
import { StyleMapContainer } from '#/ui/style/StyleMapContainer.tsx'
import { borderWidthList, horizontalGradientSpec, makeShadowSpec } from '#/ui/style/styleMap.ts'
import type { Section } from './frame/GalleryPage.tsx'

const picture = '/pictures/avatar/3.svg'

export const sections: Section[] = [
  {
    title: 'Text styles',
    view: [1, 2, 3, 11, 12, 13, 21, 22, 23].map((code) => (
      <StyledText key={code} list={[code]}>
        {code} 买好货 更省钱
      </StyledText>
    )),
  },
  {
    title: 'Boxes',
    view: (
      <div className="flex flex-wrap gap-3">
        <StyleMapContainer
          list={[100, 60, 'var(--surface)']}
          map={{ pd: 8, br: 8, sd: makeShadowSpec('var(--shadow)', 8) }}
        >
          <StyledText>shadow</StyledText>
        </StyleMapContainer>
        <StyleMapContainer
          list={[100, 60]}
          map={{ br: [16, 0, 0, 16], gd: horizontalGradientSpec('var(--warm)', 'var(--main)'), ali: [0, 0] }}
        >
          <StyledText list={['var(--on-main)']}>gradient</StyledText>
        </StyleMapContainer>
        <StyleMapContainer list={[100, 60]} map={{ bd: borderWidthList('var(--main)'), ali: [1, 1] }}>
          <StyledText>border</StyledText>
        </StyleMapContainer>
      </div>
    ),
  },
  {
    title: 'Pictures: loaded, failed, missing',
    view: (
      <div className="flex gap-3">
        <NetworkImageView address="/assets/images/logo.svg" width={80} height={80} />
        <StyledNetworkImage address={picture} list={[80, 80]} map={{ br: 40 }} />
        <NetworkImageView address="/pictures/none.png" width={80} height={80} />
        <NetworkImageView address={null} width={80} height={80} />
      </div>
    ),
  },
  {
    title: 'Icons: own colours, tinted, built in, black in the dark, animated, none',
    view: (
      <div className="flex">
        {[
          { iconUrl: '/pictures/icon/bag-0.svg' },
          { iconUrl: '/pictures/icon/bag-0.svg', iconColor: '#e1251b' },
          { iconUrl: 'assets/svg/exchange.svg', color: 'var(--main)' },
          { iconUrl: 'assets/svg/exchange.svg', color: '#222222' },
          { iconUrl: 'assets/images/lottie/Ai.json' },
          { iconUrl: '' },
        ].map((item, index) => (
          <BuildIconFromUrl key={index} item={item} width={36} height={36} />
        ))}
      </div>
    ),
  },
  {
    title: 'Component frames',
    view: (
      <BuildDiyStyledContainer
        map={{ bgColor: '#ffe0cc', paddingTop: 8, paddingBottom: 8, borderBottomRightRadius: 16 }}
      >
        <StyledText>frame</StyledText>
      </BuildDiyStyledContainer>
    ),
  },
]
