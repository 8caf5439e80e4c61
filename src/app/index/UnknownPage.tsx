import { PageFrame } from '#/ui/page/PageFrame.tsx'

/** For a tab whose page only a newer version has. */
export function UnknownPage() {
  return (
    <PageFrame>
      <p className="grid h-full place-items-center px-8 text-center text-muted">
        当前版本还打不开这个页面，请更新到最新版本
      </p>
    </PageFrame>
  )
}
