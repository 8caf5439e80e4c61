import { readNumber } from '#/lib/numbers.ts'
import { shownText } from '#/lib/texts.ts'

/** What the operator decides about the application's behaviour; every value holds until "/app/common" says otherwise. */
const defaults = {
  /** 1: rebates show only to a logged-in agent. */
  settleMode: 0,
  aliRed: '',
  taoVideoRed: '',
  /** 0: a user without an inviter is asked for one after the login. */
  skipCode: 1,
  /** 0: a WeChat login without a phone number goes on to bind one. */
  skipMobile: 1,
  /** 0: goods links are converted without login and authorisation. */
  buyLogin: 1,
  /** 1: copied text is offered to the AI assistant; else the server looks for goods in it. */
  searchMode: 0,
  kuCid: '',
  kuUrl: '',
  /** 2: earnings unfreeze on `unlockDay` of the month. */
  unlockType: 0,
  unlockDay: 25,
  shanyanAndoridAppId: '',
  weixinOpenAppId: '',
  weixinUniversalLinks: '',
  jpushKey: '',
  ewKfId: '',
  ewCropId: '',
}

/** Names, texts and addresses of the operator. */
const infoDefaults = {
  appName: 'Vantrel',
  companyName: '',
  appLicense: '',
  appLicenseUrl: '',
  appDesc1: '',
  appDesc2: '',
  tbAuthTitle: '',
  tbAuthDesc: '',
  tbAuthBottom: '',
  pddAuthTitle: '',
  pddAuthDesc: '',
  pddAuthBottom: '',
  privacyUrl: '',
  userUrl: '',
  shareUrl: '',
  collectUrl: '',
  vipUrl: '',
}

export type AppConfig = typeof defaults & { appInfo: typeof infoDefaults }

/** Keeps the default of every key that is missing or can't be read. */
export function parseAppConfig(data: unknown): AppConfig {
  const reply = asMap(data)
  return { ...fill(defaults, reply), appInfo: fill(infoDefaults, asMap(reply.appInfo)) }
}

function asMap(value: unknown): Record<string, unknown> {
  return typeof value === 'object' && value !== null ? (value as Record<string, unknown>) : {}
}

function fill<Fields extends Record<string, unknown>>(
  fields: Fields,
  reply: Record<string, unknown>,
): Fields {
  const filled = Object.entries(fields).map(([key, fallback]) => {
    const value = reply[key]
    const isNumber = typeof fallback === 'number'
    return [key, isNumber ? (readNumber(value) ?? fallback) : shownText(value) || fallback]
  })
  return Object.fromEntries(filled) as Fields
}
