import { useState } from 'react'
import { DiySearchBar } from '#/pages/search/DiySearchBar.tsx'
import { BuildSearchBar } from '#/rebate/search/BuildSearchBar.tsx'
import { SearchInputBar } from '#/rebate/search/SearchInputBar.tsx'
import type { Section } from './frame/GalleryPage.tsx'

const hotWords = [{ words: '羽绒服' }, { words: '车厘子' }, { theme: '年货会场' }]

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

const rightMenuList = [
  { title: '签到', iconUrl: 'assets/svg/exchange.svg', url: '/signInPage' },
  { title: '消息', iconUrl: 'assets/svg/i.svg', url: '/messageCenter' },
]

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
]
