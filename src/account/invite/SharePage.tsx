import { pushNamedRoute } from '#/navigator/stack.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { EmptyStateView } from '#/ui/list/EmptyStateView.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { InvitePosters } from './InvitePosters.tsx'
import { loadInvitation } from './loadInvitation.ts'

const openInviteRules = () => pushNamedRoute('/helpContentPage', { key: 'invite', title: '邀请好友' })

/** Posters with which the user invites others. */
export function SharePage() {
  const invitation = usePageState(() => new LoadedValue(loadInvitation))
  return (
    <PageFrame
      backgroundColor="linear-gradient(color-mix(in srgb, var(--main) 22%, var(--page)), var(--page))"
      topBar={
        <BuildAppBar
          title="分享App"
          trailing={
            <>
              <Icon name="help" />
              <span className="sr-only">邀请规则</span>
            </>
          }
          onTrailingTap={openInviteRules}
        />
      }
    >
      <DataListView
        controller={invitation}
        loadingCentred
        contentBuilder={() =>
          invitation.value?.pictures.length ? (
            <InvitePosters {...invitation.value} />
          ) : (
            <EmptyStateView message="暂无海报" onTap={() => invitation.refresh()} />
          )
        }
      />
    </PageFrame>
  )
}
