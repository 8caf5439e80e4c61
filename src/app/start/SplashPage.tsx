import { useEffect } from 'react'
import { replaceRoute } from '#/navigator/stack.ts'
import { initAppData } from '#/services/startData.ts'

export function SplashPage() {
  useEffect(() => {
    void initAppData().then(() => replaceRoute('/index'))
  }, [])
  return null
}
