/*
 * Joins the bar of five tabs with the home and personal pages, which are taken whole from their
 * own modules.
 */
import { homePage } from './homePage.ts'
import { mePage } from './mePage.ts'

/**
 * Each picture name needs two files: 'home' leads to home.svg and home-active.svg.
 */
const tab = (text: string, url: string, picture: string) => ({
  text,
  url,
  iconUrl: `/pictures/tab/${picture}.svg`,
  activeIconUrl: `/pictures/tab/${picture}-active.svg`,
})

export const mainTemplate = {
  property: {
    tabBar: {
      style: { tabStyle: '7', bgColor: '#ffffff', color: '#7a7a7a', activeColor: '#ff7800' },
      items: [
        tab('首页', '/customHomePage', 'home'),
        tab('会场', '/customDirPage?id=12', 'shop'),
        tab('热榜', '/listRanking', 'flame'),
        tab('购物车', '/mallCartPage', 'cart'),
        tab('我的', '/mePage', 'person'),
      ],
    },
  },
  home: homePage,
  user: mePage,
}
