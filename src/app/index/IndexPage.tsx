import { useEffect } from 'react'
import { openRequestedAddress } from '#/navigator/address.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'

export function IndexPage() {
  useEffect(() => void openRequestedAddress(), [])
  return (
    <button type="button" onClick={() => pushNamedRoute('/listTb')}>
      首页
    </button>
  )
}
