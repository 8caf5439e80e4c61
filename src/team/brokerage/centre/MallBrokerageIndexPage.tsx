/*
 * Lays out the start page for promoters, or a notice in its place. DataListView draws from the
 * load of the user, and its content builder looks at `brokerageEnabled` to choose between the two.
 * The summary and the feed are separate loads, handed on still unresolved, so the header can stand
 * before either of them has arrived.
 */
import { useClose } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { AppButton } from '#/ui/form/AppButton.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { PersonPicture } from '../PersonPicture.tsx'
import { BrokerageFeed } from './BrokerageFeed.tsx'
import { BrokerageMenu } from './BrokerageMenu.tsx'
import { BrokerageSummaryCard } from './BrokerageSummaryCard.tsx'
import { MallBrokerageIndexPageState } from './MallBrokerageIndexPageState.ts'

/** Where a promoter of the mall's goods begins: what they earn, and the way to all that belongs to it. */
export function MallBrokerageIndexPage() {
  // The signal goes into the state, which binds its loads and its listeners to it. A state built
  // without it would have nothing to end them by.
  const state = usePageState((closed) => new MallBrokerageIndexPageState(closed))
  const { user, summary, feed } = state
  return (
    <PageFrame topBar={<BuildAppBar title="分销中心" />}>
      <DataListView
        controller={user}
        loadingCentred
        contentBuilder={(promoter) =>
          promoter.brokerageEnabled ? (
            <div className="h-full space-y-3 overflow-y-auto px-3 pb-[calc(var(--inset-bottom)+20px)]">
              <PromoterHeader {...promoter} />
              <BrokerageSummaryCard summary={summary} />
              <BrokerageMenu />
              <BrokerageFeed feed={feed} />
            </div>
          ) : (
            <NoPermissionView />
          )
        }
      />
    </PageFrame>
  )
}

/**
 * `||` rather than `??`, because a nickname may be an empty string, and that too must read '用户'.
 * Long names are cut after two lines.
 */
function PromoterHeader({ avatar, nickname }: { avatar: string; nickname: string }) {
  return (
    <div className="flex items-center gap-3 px-1 py-2">
      <PersonPicture address={avatar} size={46} />
      <h2 className="wrap-anywhere line-clamp-2 font-bold text-lg">{nickname || '用户'}</h2>
    </div>
  )
}

/**
 * Takes the place of the whole content, so a user without permission sees neither amounts nor
 * menu. The single button closes the page.
 */
function NoPermissionView() {
  const close = useClose()
  return (
    <div className="flex h-full flex-col items-center justify-center p-10 text-center">
      <Icon name="forbidden" size={80} colour="var(--faint)" />
      <p className="mt-5 font-semibold text-lg">抱歉！您没有分销权限</p>
      <p className="mt-2 mb-8 text-muted">该功能暂不可用</p>
      <div className="w-[200px]">
        <AppButton label="知道了" height={40} cornerRadius={20} fontSize={15} onTap={() => close()} />
      </div>
    </div>
  )
}
