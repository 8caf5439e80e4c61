import { createContext } from 'react'

/** Whether the surrounding one of several pages to swipe is the one in sight. */
export const PageShownContext = createContext(true)
