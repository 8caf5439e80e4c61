import { Hono } from 'hono'
import { cities, nearestCity } from '../../data/cities.ts'
import { ok, refuse } from '../../reply.ts'
import { encipherAddress, encipherReply } from '../../secrets.ts'

/** What the user's area answers without a login too; it comes before the rest of `tk`. */
export const tkPublic = new Hono()

tkPublic.get('/user/getcity', (context) => {
  const { longitude, latitude } = context.req.query()
  const city = nearestCity(Number(longitude), Number(latitude))
  return ok(context, { city: `${city?.name}市`, cityCode: city?.cityCode })
})

tkPublic.get('/user/getlocation', (context) => {
  const city = cities.find(({ name }) => name === context.req.query('address'))
  // A city without a latitude is refused like an unknown name, so no missing coordinate is turned
  // into text.
  if (!city?.latitude) return refuse(context, '没有找到这个地址')
  return ok(context, { longitude: String(city.longitude), latitude: String(city.latitude) })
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
  // The client asks for encryption by header. That reply goes out as text, so it builds the
  // envelope of `code`, `msg` and `data` itself and repeats the header to mark the body.
  if (context.req.header('X-Api-Encrypt') !== 'true') return ok(context, data)
  return context.text(encipherReply({ code: 0, msg: '', data }), 200, { 'X-Api-Encrypt': 'true' })
})

tkPublic.get('/user/getPointAlias', (context) => ok(context, '积分'))
