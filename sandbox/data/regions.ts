interface Region {
  /** Name and number, and what lies in it. */
  n: string
  v: number
  c?: Region[]
}

/** A province a line, then its cities with their districts. Some cities have none. */
const places = `
北京市: 北京市 东城区 西城区 朝阳区 海淀区 丰台区 石景山区 通州区 顺义区 昌平区 大兴区
天津市: 天津市 和平区 河东区 河西区 南开区 河北区 滨海新区
上海市: 上海市 黄浦区 徐汇区 长宁区 静安区 普陀区 虹口区 杨浦区 闵行区 宝山区 浦东新区 松江区 崇明区
重庆市: 重庆市 渝中区 江北区 沙坪坝区 九龙坡区 南岸区 渝北区 酉阳土家族苗族自治县
河北省: 石家庄市 长安区 桥西区 新华区 裕华区, 保定市 竞秀区 莲池区 涿州市, 唐山市 路南区 路北区
山西省: 太原市 小店区 迎泽区 杏花岭区, 大同市 平城区 云冈区
辽宁省: 沈阳市 和平区 沈河区 皇姑区 铁西区, 大连市 中山区 西岗区 沙河口区 甘井子区
吉林省: 长春市 南关区 朝阳区 绿园区, 延边朝鲜族自治州 延吉市 珲春市
黑龙江省: 哈尔滨市 道里区 南岗区 道外区, 大庆市 萨尔图区 龙凤区 杜尔伯特蒙古族自治县
江苏省: 南京市 玄武区 秦淮区 建邺区 鼓楼区 江宁区, 苏州市 姑苏区 虎丘区 吴中区 昆山市, 无锡市 梁溪区 滨湖区 江阴市
浙江省: 杭州市 上城区 拱墅区 西湖区 滨江区 萧山区 余杭区, 宁波市 海曙区 江北区 鄞州区, 温州市 鹿城区 龙湾区 乐清市
安徽省: 合肥市 瑶海区 庐阳区 蜀山区 包河区, 黄山市 屯溪区 歙县
福建省: 福州市 鼓楼区 台江区 仓山区, 厦门市 思明区 湖里区 集美区, 泉州市 鲤城区 丰泽区 晋江市
江西省: 南昌市 东湖区 西湖区 青山湖区, 景德镇市 昌江区 珠山区
山东省: 济南市 历下区 市中区 槐荫区, 青岛市 市南区 市北区 崂山区 黄岛区, 烟台市 芝罘区 莱山区
河南省: 郑州市 中原区 二七区 金水区, 洛阳市 西工区 涧西区 洛龙区, 济源市
湖北省: 武汉市 江岸区 江汉区 武昌区 洪山区, 恩施土家族苗族自治州 恩施市 利川市, 仙桃市
湖南省: 长沙市 芙蓉区 天心区 岳麓区 开福区, 湘西土家族苗族自治州 吉首市 凤凰县
广东省: 广州市 越秀区 海珠区 天河区 白云区 番禺区, 深圳市 福田区 罗湖区 南山区 宝安区 龙岗区, 东莞市, 中山市, 佛山市 禅城区 南海区 顺德区
广西壮族自治区: 南宁市 兴宁区 青秀区 西乡塘区, 桂林市 秀峰区 象山区 阳朔县
海南省: 海口市 秀英区 龙华区 美兰区, 三亚市 海棠区 吉阳区 天涯区, 儋州市
四川省: 成都市 锦江区 青羊区 金牛区 武侯区 成华区 高新区, 绵阳市 涪城区 游仙区, 凉山彝族自治州 西昌市 木里藏族自治县
贵州省: 贵阳市 南明区 云岩区 观山湖区, 黔东南苗族侗族自治州 凯里市 黎平县
云南省: 昆明市 五华区 盘龙区 官渡区, 大理白族自治州 大理市 巍山彝族回族自治县
陕西省: 西安市 新城区 碑林区 莲湖区 雁塔区, 延安市 宝塔区 安塞区
甘肃省: 兰州市 城关区 七里河区, 嘉峪关市, 临夏回族自治州 临夏市 积石山保安族东乡族撒拉族自治县
新疆维吾尔自治区: 乌鲁木齐市 天山区 沙依巴克区 水磨沟区, 伊犁哈萨克自治州 伊宁市 察布查尔锡伯自治县, 石河子市`

export const regions: Region[] = places
  .trim()
  .split('\n')
  .map((line, province) => {
    const [name = '', cities = ''] = line.split(': ')
    const number = (province + 11) * 10_000
    return {
      n: name,
      v: number,
      c: cities.split(', ').map((names, city) => cityOf(names, number + (city + 1) * 100)),
    }
  })

function cityOf(names: string, number: number): Region {
  const [name = '', ...districts] = names.split(' ')
  if (districts.length === 0) return { n: name, v: number }
  return {
    n: name,
    v: number,
    c: districts.map((district, index) => ({ n: district, v: number + index + 1 })),
  }
}

/** The names on the way to a region in which no other lies. A city that is a province of its own is named once. */
export function regionName(number: number, within = regions): string | undefined {
  for (const { n, v, c } of within) {
    if (!c) {
      if (v === number) return n
      continue
    }
    const rest = regionName(number, c)
    if (rest) return rest.startsWith(n) ? rest : n + rest
  }
}
