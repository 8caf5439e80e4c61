/*
 * Feeds loosely typed replies to `parseAppConfig`: readable values take the type of their default,
 * while empty or unreadable ones leave the default in place.
 */
import { expect, test } from 'vitest'
import { parseAppConfig } from './appConfig.ts'

test.each<[reply: object, config: object]>([
  [
    { skipCode: '0', aliRed: 8812 },
    { skipCode: 0, aliRed: '8812' },
  ],
  [
    { skipCode: '', unlockDay: 'x', aliRed: null, appInfo: { appName: {} } },
    { skipCode: 1, unlockDay: 25, aliRed: '', appInfo: { appName: 'Vantrel' } },
  ],
])('the configuration %j is read as %j', (reply, config) =>
  expect(parseAppConfig(reply)).toMatchObject(config),
)
