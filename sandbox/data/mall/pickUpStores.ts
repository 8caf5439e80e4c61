/** Where orders are collected. The last is closed, and nothing else is known of it. */
export const pickUpStores = [
  {
    id: 1,
    name: '南风生活馆·西湖文三路店',
    phone: '0571-88881234',
    areaName: '浙江省杭州市西湖区',
    detailAddress: '文三路 478 号华星时代广场 1 层',
    longitude: 120.1285,
    latitude: '30.2766',
    status: 1,
    openingTime: '09:00-21:30',
  },
  {
    id: 2,
    name: '南风生活馆·福田店',
    phone: '0755-88885678',
    areaName: '广东省深圳市福田区',
    detailAddress: '福华三路 268 号',
    longitude: 114.0579,
    latitude: 22.5335,
    status: 1,
    openingTime: '10:00',
    closingTime: '22:00',
  },
  {
    id: 3,
    name: '伊犁哈萨克自治州察布查尔锡伯自治县查鲁盖西路社区便民服务自提点',
    phone: '13700137000',
    areaName: '新疆维吾尔自治区伊犁哈萨克自治州察布查尔锡伯自治县',
    detailAddress: '察布查尔镇查鲁盖西路 12 号院 5 号楼底商（与菜鸟驿站同门，进门左手边的蓝色柜台）',
    longitude: 81.15,
    latitude: 43.84,
    status: 1,
    openingTime: '周一至周五 10:00-20:00，周六周日及法定节假日 11:00-18:00',
  },
  {
    id: 4,
    name: '东莞南城店',
    phone: null,
    areaName: '广东省东莞市',
    detailAddress: '鸿福路 200 号',
    status: 0,
  },
]

/**
 * In kilometres, and so is the distance.
 */
const radius = 6371

/** Kilometres between two places in degrees. */
export function distanceBetween(from: Place, to: Place): number {
  // Coordinates may be strings, as the latitude of the first store is, so both go through
  // `inRadians`.
  const [fromLatitude, toLatitude] = [from, to].map(({ latitude }) => inRadians(latitude)) as [number, number]
  const turn = inRadians(to.longitude) - inRadians(from.longitude)
  // The spherical law of cosines, for the angle between the places as seen from the centre. Two
  // places one degree apart on the same meridian come out at 6371 × π / 180, about 111 km.
  const cosine =
    Math.sin(fromLatitude) * Math.sin(toLatitude) +
    Math.cos(fromLatitude) * Math.cos(toLatitude) * Math.cos(turn)
  // Rounding can lift the cosine for two equal places slightly above 1, where `Math.acos` returns
  // NaN.
  return radius * Math.acos(Math.min(1, cosine))
}

interface Place {
  latitude: number | string
  longitude: number | string
}

const inRadians = (degrees: number | string) => (Number(degrees) * Math.PI) / 180
