import { createContext, type ReactNode, use } from 'react'

const StandsInTab = createContext(false)
const TabShown = createContext(true)

interface TabProps {
  /** This tab is the chosen one. */
  isShown: boolean
  children: ReactNode
}

/** What shows under one of several tabs. */
export function TabContent({ isShown, children }: TabProps) {
  const isTabAroundShown = useTabShown()
  return <TabShown value={isTabAroundShown && isShown}>{children}</TabShown>
}

/** A page in a tab of the index page. There is no page before it, so it has no arrow back. */
export function IndexTabContent(props: TabProps) {
  return (
    <StandsInTab value>
      <TabContent {...props} />
    </StandsInTab>
  )
}

/** Whether the calling view belongs to a page in a tab of the index page. */
export function useStandsInTab(): boolean {
  return use(StandsInTab)
}

/** Whether all tabs that the calling view stands in are the chosen ones. */
export function useTabShown(): boolean {
  return use(TabShown)
}
