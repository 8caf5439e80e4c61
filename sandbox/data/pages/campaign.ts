/*
 * Describes the page of a shared activity as a list of components, each an `id` with the
 * `property` it is drawn from. Nothing here replaces `#pwd#` in the text to be copied; it is
 * passed on as it stands.
 */
import { banner } from '../../pictures/addresses.ts'

/**
 * Spread first where a component needs other margins: the last one raises `marginTop` from 12 to
 * 24.
 */
const sides = { marginLeft: 12, marginRight: 12, marginTop: 12 }

/** An activity that users share with friends. */
export const campaign = {
  id: 14,
  property: {
    components: [
      {
        id: 'AppSearchBar',
        property: { barType: '1', text: '分享赚佣金', textSize: 18, backgroundColor: '', style: {} },
      },
      {
        id: 'AppImageActivity',
        property: {
          imgUrl: banner('702x800', '淘宝年货红包', '每天三次 最高 88 元', 'nuts,tea', 8),
          borderRadius: 12,
          style: sides,
        },
      },
      {
        id: 'AppActivityPage',
        property: {
          linkType: 2,
          url: '2024',
          isLogin: true,
          isBeat: true,
          buttonLabel: '立即领红包',
          textArea: '淘宝年货红包，每天可领三次！\n复制 #pwd#，打开淘宝就能领',
          textAreaColor: '#fff1e6',
          style: { ...sides, marginTop: 24, marginBottom: 24 },
        },
      },
    ],
  },
}
