/*
 * Builds sections for the search bars, the navigation bar, the platform tabs and the floating
 * buttons. Most views get fixed properties; SearchSample and PlatformSample hold state, because
 * their views report changes through callbacks and show what is passed back. The sample data stand
 * above the sections, and some are used by two of them, such as hotWords and shortcuts.
 */
import { useState } from 'react'
import { DiyFloatingActionButton } from '#/pages/DiyFloatingActionButton.tsx'
import { DiySearchBar } from '#/pages/search/DiySearchBar.tsx'
import { NavigationBar } from '#/pages/search/NavigationBar.tsx'
import { BuildSearchBar } from '#/rebate/search/BuildSearchBar.tsx'
import { PlatformTabBar } from '#/rebate/search/results/PlatformTabBar.tsx'
import { SearchInputBar } from '#/rebate/search/SearchInputBar.tsx'
import type { Section } from './frame/GalleryPage.tsx'

/**
 * The last entry has a theme and no words, so both bars that get this list must cope with either
 * key.
 */
const hotWords = [{ words: '羽绒服' }, { words: '车厘子' }, { theme: '年货会场' }]

/**
 * Keeps what is typed apart from what is submitted: text follows each change, while keyword
 * changes on submission alone and appears below the bar. The line below has a fixed height, so the
 * first keyword does not move the layout.
 */
function SearchSample() {
  const [text, setText] = useState('')
  const [keyword, setKeyword] = useState('')
  return (
    <>
      <SearchInputBar text={text} onChanged={setText} onSubmitted={setKeyword} hotWords={hotWords} />
      <p role="status" className="mt-2 h-5 text-muted text-xs">
        {keyword}
      </p>
    </>
  )
}

/**
 * The first cell names no left position, and the second starts at 7 and is one wide, so it ends at
 * 8.
 */
const otherCells = [
  { type: 'text', text: '年货会场', textColor: '#222222', width: 4, height: 1, url: '/listBigCoupon' },
  { type: 'msgCenter', left: 7, width: 1, height: 1, msgCenterColor: '#c0392b' },
]

/**
 * The last one has no platform key, which tries a tab that has just a name.
 */
const platforms = [
  { name: '精选', platform: 'local' },
  { name: '淘宝', platform: 'tb' },
  { name: '京东', platform: 'jd' },
  { name: '拼多多', platform: 'pdd' },
  { name: '抖音', platform: 'dy' },
  { name: '美团', platform: 'mt' },
  { name: '其他' },
]

function PlatformSample() {
  // Holds a position in platforms, not a platform key, so the tab without a key can be selected
  // too.
  const [selected, select] = useState(0)
  return <PlatformTabBar platforms={platforms} selected={selected} onSelect={select} />
}

/**
 * Used by both floating buttons; the second lays them out horizontally and hides their texts.
 */
const shortcuts = [
  { text: '购物车', imgUrl: 'assets/images/mall/mall.png', url: '/mallCartPage' },
  { text: '足迹', imgUrl: 'assets/images/mall/tb.png', url: '/footPage' },
  { text: '收藏', imgUrl: 'assets/images/mall/jd.png', url: '/collectPage' },
]

const rightMenuList = [
  { title: '签到', iconUrl: 'assets/svg/exchange.svg', url: '/signInPage' },
  { title: '拼多多', iconUrl: 'assets/images/mall/pdd.png', url: '/listPdd' },
]

/**
 * The plain search bars go from defaults to explicit sizes to a config object, and the server's
 * bars from an empty property to one with a menu and one with its own colours. In the second plain
 * bar, the radius of 31 is more than half of the height of 56.
 */
export const sections: Section[] = [
  { title: 'Search input bar', view: <SearchSample /> },
  {
    title: 'Search bar',
    view: (
      <div className="-mx-4 space-y-2">
        <BuildSearchBar />
        <BuildSearchBar height={56} radius={31} showBack padding={[8, 8, 4, 12]} />
        <BuildSearchBar
          showBack
          config={{ placeholder: '输入城市名', borderRadius: 8, style: { paddingRight: 12 } }}
        />
      </div>
    ),
  },
  {
    title: 'Search bar of a server page',
    view: (
      <div className="-mx-4 space-y-2">
        <DiySearchBar property={{}} />
        <DiySearchBar
          property={{ placeholder: '搜全网，领隐藏券', borderRadius: 20, showRightMenu: true, rightMenuList }}
          showBack
          showCity
        />
        <DiySearchBar
          property={{
            borderRadius: 8,
            textColor: '#8a5a2b',
            backgroundColor: '#fff4e0',
            borderColor: '#e0b070',
            style: { paddingLeft: 12, paddingRight: 12 },
          }}
          hotWords={hotWords}
        />
      </div>
    ),
  },
  { title: 'Navigation bar', view: <NavigationBar navigationBar={{ otherCells }} /> },
  { title: 'Platforms', view: <PlatformSample /> },
  {
    title: 'Floating button',
    view: (
      <div className="relative h-80 bg-surface">
        <DiyFloatingActionButton property={{ list: shortcuts }} />
      </div>
    ),
  },
  {
    title: 'Floating button to the left',
    view: (
      <div className="relative h-40 bg-surface">
        <DiyFloatingActionButton property={{ list: shortcuts, direction: 'horizontal', showText: false }} />
      </div>
    ),
  },
]
