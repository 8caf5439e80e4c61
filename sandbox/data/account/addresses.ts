/*
 * Builds the saved addresses of a user, finding the number of each region by its full name. The
 * first address is the default one.
 */
import type { Address } from '../../accounts/Account.ts'
import { regionName, regions } from '../regions.ts'

const places: [name: string, mobile: string, region: string, detail: string][] = [
  ['林晓南', '13800138000', '浙江省杭州市西湖区', '文三路 478 号华星时代广场 A 座 1203 室'],
  ['林建国', '13900139000', '广东省东莞市', '南城街道鸿福路 200 号 3 栋 502'],
  [
    '阿依古丽·买买提艾力·吐尔逊',
    '13700137000',
    '新疆维吾尔自治区伊犁哈萨克自治州察布查尔锡伯自治县',
    '察布查尔镇查鲁盖西路 12 号院 5 号楼 2 单元 301 室（快递请放门口的蓝色柜子，到了先打电话）',
  ],
]

/** Those of a user who has parcels sent home, to the parents and to a friend. */
export function ownAddresses(): Address[] {
  // Collects the numbers of the lowest level; a city without districts stands for itself. A name
  // that matches none of them gets area 0.
  const numbers = regions.flatMap((province) =>
    (province.c ?? []).flatMap((city) => (city.c ?? [city]).map(({ v }) => v)),
  )
  return places.map(([name, mobile, region, detailAddress], index) => ({
    id: index + 1,
    name,
    mobile,
    detailAddress,
    areaId: numbers.find((number) => regionName(number) === region) ?? 0,
    defaultStatus: index === 0,
  }))
}
