/*
 * Connects the shared identity form to the application purpose: the form checks and sends, and
 * this page shows the success message and closes.
 */
import { useClose } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { showToast } from '#/ui/showToast.tsx'
import { IdentityForm } from './IdentityForm.tsx'
import { IdentityFormState } from './IdentityFormState.ts'
import { application } from './identityPurposes.ts'

/** Applies to become a team leader, and closes then. */
export function LeaderApplyPage() {
  const form = usePageState((closed) => new IdentityFormState(application, closed))
  const close = useClose()

  async function submitLeaderApplyForm() {
    // Both undefined (not sent) and false (failed) stop here, so the page stays open with the
    // input still in the form.
    if (!(await form.submit())) return
    showToast(application.done)
    close()
  }

  return (
    <PageFrame topBar={<BuildAppBar title="申请团长" />}>
      <IdentityForm form={form} button={application.button} onSubmit={submitLeaderApplyForm} />
    </PageFrame>
  )
}
