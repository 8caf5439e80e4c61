export const mainTemplate = {
  property: {
    tabBar: {
      style: { tabStyle: '7', bgColor: '#ffffff', color: '#8a8a8a', activeColor: '#ff7800' },
      items: [
        { url: '/customHomePage', text: '首页' },
        { url: '/mePage', text: '我的' },
      ],
    },
  },
  home: { page: { theme: 'default' }, components: [] },
  user: { components: [] },
}
