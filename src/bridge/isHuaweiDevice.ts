/*
 * Compares the manufacturer's name without regard to upper or lower case.
 */
import { Device } from '@capacitor/device'

export async function isHuaweiDevice(): Promise<boolean> {
  return (await Device.getInfo()).manufacturer.toLowerCase() === 'huawei'
}
