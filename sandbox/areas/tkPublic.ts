/*
 * Answers three requests about the user's surroundings and settings without asking for a login.
 * The city is the nearest in a short fixed list, and the settings go out plain or enciphered, as
 * the request's header wants.
 */
import { Hono } from 'hono'
import { ok } from '../reply.ts'
import { encipherAddress, encipherReply } from '../secrets.ts'

/** What the user's area answers without a login too; it comes before the rest of `tk`. */
export const tkPublic = new Hono()

const cities = [
  { city: '北京市', cityCode: 110100, longitude: 116.4, latitude: 39.9 },
  { city: '上海市', cityCode: 310100, longitude: 121.5, latitude: 31.2 },
  { city: '杭州市', cityCode: 330100, longitude: 120.2, latitude: 30.3 },
  { city: '武汉市', cityCode: 420100, longitude: 114.3, latitude: 30.6 },
  { city: '深圳市', cityCode: 440300, longitude: 114.1, latitude: 22.5 },
  { city: '成都市', cityCode: 510100, longitude: 104.1, latitude: 30.7 },
]

tkPublic.get('/user/getcity', (context) => {
  const longitude = Number(context.req.query('longitude'))
  const latitude = Number(context.req.query('latitude'))
  // Measured in degrees as if on a flat map, which serves to rank the cities but gives no
  // kilometres.
  const distance = (city: (typeof cities)[0]) =>
    Math.hypot(city.longitude - longitude, city.latitude - latitude)
  // For 120, 30 Hangzhou wins with about 0.36 against 1.92 for Shanghai. Without coordinates every
  // distance is NaN, the order stays and the first city is taken.
  const [nearest] = cities.toSorted((one, other) => distance(one) - distance(other))
  return ok(context, { city: nearest?.city, cityCode: nearest?.cityCode })
})

tkPublic.get('/user/get-miniprogram-config', (context) => {
  const data = {
    miniprogramAppid: 'gh_56789abcdef0',
    miniprogramPagePath: '/pages/wechat/qr-follow',
    tbProtectUrl: encipherAddress('https://market.m.taobao.com/app/price-protect'),
    jdProtectUrl: encipherAddress('https://m.jd.com/price-protect'),
    vipProtectUrl: encipherAddress('https://h5.vip.com/price-protect'),
    showWechatNotify: 1,
  }
  if (context.req.header('X-Api-Encrypt') !== 'true') return ok(context, data)
  // The whole reply is enciphered, so code and msg are written out here instead of coming from
  // `ok`.
  return context.text(encipherReply({ code: 0, msg: '', data }), 200, { 'X-Api-Encrypt': 'true' })
})

tkPublic.get('/user/getPointAlias', (context) => ok(context, '积分'))
