import { Hono } from 'hono'
import { agreementPages } from './areas/agreements.ts'
import { app } from './areas/app.ts'
import { goodsLinks } from './areas/goodsLinks.ts'
import { infra } from './areas/infra.ts'
import { ku } from './areas/ku.ts'
import { pictures } from './areas/pictures.ts'
import { platformAuth } from './areas/platformAuth.ts'
import { jd, mt, pdd, taokeSelf, vip } from './areas/platforms.ts'
import { product } from './areas/product.ts'
import { promotion } from './areas/promotion.ts'
import { system } from './areas/system.ts'
import { tao } from './areas/tao.ts'
import { tk } from './areas/tk.ts'
import { tkPublic } from './areas/tkPublic.ts'
import { privateKeyPem } from './secrets.ts'
import { weather } from './weather.ts'

/** The whole backend: a file per server area, all under one path prefix. */
export const sandbox = new Hono()

const api = new Hono()
api.use(weather)
api.route('/app', app)
api.route('/infra', infra)
api.route('/jd', jd)
api.route('/ku', ku)
api.route('/mt', mt)
api.route('/pdd', pdd)
api.route('/product', product)
api.route('/promotion', promotion)
api.route('/system', system)
api.route('/tao', tao)
api.route('/taoke-self', taokeSelf)
api.route('/tk', tkPublic)
api.route('/tk', tk)
api.route('/vip', vip)
api.route('/', goodsLinks)
api.route('/', platformAuth)

sandbox.route('/app-api', api)
sandbox.route('/agreements', agreementPages)
sandbox.route('/pictures', pictures)
sandbox.get('/assets/key/private.pem', (context) => context.text(privateKeyPem))

export function isSandboxPath(path: string): boolean {
  return /^\/(agreements|app-api|infra|pictures|assets\/key)\//.test(path)
}
