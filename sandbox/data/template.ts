/*
 * Puts together the template of the main pages: a tab bar with five entries, the home page from
 * its own module and a user page without components.
 */
import { icon } from '../pictures/addresses.ts'
import { homePage } from './homePage.ts'

/**
 * The active icon has tone 0, whatever the tone at rest.
 */
const tab = (text: string, url: string, kind: string, tone: number) => ({
  text,
  url,
  iconUrl: icon(kind, tone),
  activeIconUrl: icon(kind, 0),
})

export const mainTemplate = {
  property: {
    tabBar: {
      style: { tabStyle: '7', bgColor: '#ffffff', color: '#7a7a7a', activeColor: '#ff7800' },
      items: [
        tab('首页', '/customHomePage', 'lamp', 5),
        tab('会场', '/customDirPage?id=12', 'bag', 5),
        tab('热榜', '/listRanking', 'serum', 5),
        tab('购物车', '/mallCartPage', 'storage', 5),
        tab('我的', '/mePage', 'toy', 5),
      ],
    },
  },
  home: homePage,
  user: { components: [] },
}
