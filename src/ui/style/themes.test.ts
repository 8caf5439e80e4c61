/*
 * Checks which pair of themes `selectAppThemes` picks for a template. Each case puts its template
 * into the shared `appGlobals`, from where the code under test reads it, and names only the
 * colours that matter to it.
 */
import { afterEach, expect, test } from 'vitest'
import { appGlobals } from '#/store/appGlobals.ts'
import type { MainTemplate } from '#/store/template.ts'
import { selectAppThemes } from './themes.ts'

// The template is global state: without this the last case would leak into later tests.
afterEach(() => {
  appGlobals.template = {}
})

const page = (settings: Record<string, unknown>): MainTemplate => ({ home: { page: settings } })

// Columns: name of the case, template, expected light colours, expected dark ones. An empty object
// checks no colour. `constructor` is there because a plain object would find an inherited function
// under that name.
test.each<[string, MainTemplate, Record<string, string>, Record<string, string>]>([
  ['no template', {}, { primary: '#ff7800', onPrimary: '#ffffff' }, { background: '#000000' }],
  ['a template without a home page', { user: {} }, { primary: '#ff7800' }, { primary: '#ff7800' }],
  ['no name', page({ theme: '' }), { onPrimary: '#ffffff' }, { onPrimary: '#ffffff' }],
  ['an unknown name', page({ theme: 'Default' }), { primary: '#ff7800', onPrimary: '#000000' }, {}],
  ['a name of every object', page({ theme: 'constructor' }), { primary: '#ff7800' }, {}],
  ['a preset', page({ theme: 'blueStoneTeal' }), { primary: '#016a7a' }, { background: '#000000' }],
  [
    'colours of the operator',
    page({ theme: 'diy', lightPrimaryColor: '#00FF00', darkSecondaryColor: '' }),
    { primary: '#00ff00', onPrimary: '#ffffff', background: '#fafafa' },
    { primary: '#ff7800', secondary: '#ffb59d', primaryContainer: '#2a2e35' },
  ],
])('%s', (_, template, light, dark) => {
  appGlobals.template = template
  expect(selectAppThemes()).toMatchObject([light, dark])
})
