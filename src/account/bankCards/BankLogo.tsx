import { useEffect, useState } from 'react'
import { lookupBankByCardNumber } from '#/services/account/lookupBankByCardNumber.ts'

interface BankLogoProps {
  cardNumber: string
  width?: number
  height?: number
}

/** The logo of a card's bank; nothing where it cannot be found. */
export function BankLogo({ cardNumber, width = 25, height = 15 }: BankLogoProps) {
  const [logo, setLogo] = useState({ cardNumber: '', address: '' })
  useEffect(() => {
    lookupBankByCardNumber(cardNumber).then(
      (address) => setLogo({ cardNumber, address }),
      () => {},
    )
  }, [cardNumber])
  if (!logo.address || logo.cardNumber !== cardNumber) return null
  return <img src={logo.address} alt="" className="object-contain" style={{ width, height }} />
}
