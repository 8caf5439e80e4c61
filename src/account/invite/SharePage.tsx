/*
 * Loads the invitation and shows its posters, or a notice with a retry when there are none. The
 * list of pictures is the key of InvitePosters: a reload that brings other pictures mounts it
 * anew, so its chosen index can't point into the former list.
 */
import type { LoadedValue } from '#/net/LoadedValue.ts'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { PageNotice } from '#/ui/list/PageNotice.tsx'
import { useLoadedValue } from '#/ui/list/useLoadedValue.ts'
import { useReloadWithUser } from '#/ui/list/useReloadWithUser.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { mixColours } from '#/ui/style/mixColours.ts'
import { helpButton } from '../help/helpButton.tsx'
import { InvitePosters } from './InvitePosters.tsx'
import { type Invitation, loadInvitation } from './loadInvitation.ts'

/** Posters with which the user invites others. */
export function SharePage() {
  // The loader reads the value of the last load, so that its code survives when a new one can't be
  // fetched. Because the constant is used in its own initializer, TypeScript can't infer the type,
  // and it has to be written out.
  const invitation: LoadedValue<Invitation> = useLoadedValue(() => loadInvitation(invitation.value?.code))
  useReloadWithUser(() => invitation.refresh())
  return (
    <PageFrame
      backgroundColor={`linear-gradient(${mixColours('var(--main)', 22, 'var(--page)')}, var(--page))`}
      topBar={<BuildAppBar title="分享App" {...helpButton('invite', '邀请好友')} />}
    >
      <DataListView
        controller={invitation}
        loadingCentred
        contentBuilder={(found) =>
          found.pictures.length > 0 ? (
            <InvitePosters key={found.pictures.join()} {...found} />
          ) : (
            <PageNotice icon="inbox" message="暂无海报" onRetry={() => invitation.refresh()} />
          )
        }
      />
    </PageFrame>
  )
}
