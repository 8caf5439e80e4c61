import { openSidePanelRoute } from '#/ui/dialogs/openSidePanelRoute.tsx'
import { showToast } from '#/ui/showToast.tsx'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { WrapShimmer } from '#/ui/style/WrapShimmer.tsx'
import { TapArea } from '#/ui/TapArea.tsx'
import { BuildServerTabLabel } from '#/ui/tabs/BuildServerTabLabel.tsx'
import { Actions } from './frame/Actions.tsx'
import type { Section } from './frame/GalleryPage.tsx'

export const sections: Section[] = [
  {
    title: 'Frame of a component',
    view: (
      <BuildDiyStyledContainer map={{ bgColor: '#ffe0cc', paddingLeft: 8, borderBottomRightRadius: 16 }}>
        整点秒杀
      </BuildDiyStyledContainer>
    ),
  },
  {
    title: 'A text that is lit',
    view: (
      <WrapShimmer baseColor="var(--main)" highlightColor="var(--warm)">
        限时红包
      </WrapShimmer>
    ),
  },
  {
    title: 'A tap area in another',
    view: (
      <TapArea aria-label="外层" className="rounded-lg bg-fill p-4" onTap={() => showToast('外层')}>
        <TapArea
          className="w-fit rounded-full bg-main px-3 py-1 text-on-main"
          onTap={() => showToast('内层')}
        >
          内层
        </TapArea>
      </TapArea>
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
