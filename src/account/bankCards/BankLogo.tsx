import { type ReactNode, useEffect, useState } from 'react'
import { lookupBankByCardNumber } from '#/services/account/lookupBankByCardNumber.ts'

interface BankLogoProps {
  cardNumber: string
  width?: number
  height?: number
  /** Stands in where there is none. */
  otherwise?: ReactNode
}

/** The logo of a card's bank. */
export function BankLogo({ cardNumber, width = 25, height = 15, otherwise }: BankLogoProps) {
  const [logo, setLogo] = useState({ cardNumber: '', address: '' })
  useEffect(() => {
    lookupBankByCardNumber(cardNumber).then(
      (address) => setLogo({ cardNumber, address }),
      () => {},
    )
  }, [cardNumber])
  // A logo found for an earlier number doesn't show beside the current one.
  if (!logo.address || logo.cardNumber !== cardNumber) return otherwise
  return (
    <img
      src={logo.address}
      alt=""
      className="object-contain"
      style={{ width, height }}
      onError={() => setLogo({ cardNumber, address: '' })}
    />
  )
}
