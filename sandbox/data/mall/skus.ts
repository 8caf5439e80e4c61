import { type Goods, scatter } from '../platforms/goods.ts'

interface Property {
  id: number
  name: string
  /** "+300" after a value: so much dearer, in yuan. */
  values: string[]
}

const property = (id: number, name: string, values: string): Property => ({
  id,
  name,
  values: values.split('|'),
})

const colour = property(1, '颜色', '雾蓝色|温柔杏|经典黑')
const size = property(2, '尺码', 'S|M|L|XL|2XL+10')
const shoeSize = property(2, '鞋码', '36|37|38|39|40|41|42|43')
const flavour = property(3, '口味', '原味|海盐|混合装 一次尝遍所有口味+6')
const pack = property(4, '规格', '单件装|两件装+20|家庭装 一箱够用一整年+60')

const clothes = [colour, size]
const device = [property(1, '颜色', '曜石黑|月光白')]

/** What one chooses when buying goods of a kind. Kinds that are missing here come in one way only. */
const choices: Record<string, Property[]> = {
  dress: clothes,
  shirt: clothes,
  trousers: clothes,
  sneaker: [colour, shoeSize],
  bag: [colour],
  backpack: [colour],
  phone: [
    property(1, '颜色', '曜石黑|月光白|远峰蓝 素皮后盖'),
    property(5, '存储容量', '8+128G|12+256G+300|16+512G+800'),
    property(6, '套餐', '官方标配|碎屏险套装+99'),
  ],
  watch: [...device, property(7, '表带', '硅胶|真皮+100')],
  headphones: device,
  earbuds: device,
  keyboard: [...device, property(8, '轴体', '红轴|茶轴|静音轴+30')],
  snacks: [flavour],
  nuts: [flavour, pack],
  coffee: [flavour, pack],
  tissue: [pack],
  detergent: [pack],
  bedding: [colour, property(9, '尺寸', '1.5米床|1.8米床+40|2.0米床+80')],
}

/** All values of the first property with all of the second, and so on. */
function combine(properties: Property[]): { property: Property; value: string; place: number }[][] {
  const [first, ...rest] = properties
  if (!first) return [[]]
  const others = combine(rest)
  return first.values.flatMap((value, place) =>
    others.map((more) => [{ property: first, value, place }, ...more]),
  )
}

/** The tone of pictures in which something looks as its colour is called. */
const tones: Record<string, number> = { 蓝: 5, 杏: 1, 黑: 9, 白: 10 }

const nothingToChoose = { propertyId: 0, propertyName: '默认', valueId: 0, valueName: '默认' }

/** Some combinations were never made, some are sold out; of every 17th article nothing is left. */
export function skusOf({ id, kind, img, endPrice, startPrice }: Goods) {
  const combinations = combine(choices[kind] ?? [])
  return combinations.flatMap((chosen, index) => {
    const luck = scatter(id * 40 + index)
    if (chosen[0]?.place && combinations.length > 5 && luck % 7 === 0) return []
    const extra = chosen.reduce((sum, { value }) => sum + Number(/\+(\d+)$/.exec(value)?.[1] ?? 0), 0)
    const colour = /[蓝杏黑白]/.exec(chosen[0]?.value ?? '')?.[0] ?? ''
    const tone = tones[colour] ?? (Number(/-(\d)/.exec(img)?.[1]) + (chosen[0]?.place ?? 0) * 2) % 9
    return {
      id: id * 100 + index,
      spuId: id,
      name: null,
      picUrl: chosen.length ? `/pictures/goods/${kind}-${tone}.svg` : '',
      price: Math.round((endPrice + extra) * 100),
      marketPrice: Math.round((startPrice + extra) * 100),
      stock: id % 17 === 0 || luck % 5 === 0 ? 0 : 1 + (luck % 90),
      properties: chosen.length
        ? chosen.map(({ property, value, place }) => ({
            propertyId: property.id,
            propertyName: property.name,
            valueId: property.id * 100 + place,
            valueName: value.replace(/\+\d+$/, ''),
          }))
        : [nothingToChoose],
    }
  })
}
