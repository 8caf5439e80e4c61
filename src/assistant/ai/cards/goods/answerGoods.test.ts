/*
 * Checks which keyword `goodsOf` settles on: quoted text first, then a question without a link,
 * then the title of the first goods.
 */
import { expect, test } from 'vitest'
import { Answer } from '../../conversation/Answer.ts'
import { Question } from '../../conversation/messages.ts'
import { goodsOf } from './answerGoods.ts'

/**
 * Gives 豆腐猫砂: the leading 【林间集】 goes, ten characters are kept, and all from （ on is cut.
 */
const title = '【林间集】豆腐猫砂（原味）2.5公斤'

test.each([
  ['蓝牙耳机', '蓝牙耳机'],
  ['帮我找一些和「蓝牙耳机」类似的商品', '蓝牙耳机'],
  ['https://item.taobao.com/item.htm?id=100012', '豆腐猫砂'],
  ['帮我看看 https://3.cn/2-abc', '豆腐猫砂'],
  ['【淘宝】https://m.tb.cn/h.abc CZ01 「膨润土猫砂」点击链接直接打开', '膨润土猫砂'],
])('after %s further questions are about %s', (question, keyword) => {
  const search = JSON.stringify({ type: 'product_search', products: [{ title }] })
  const answer = new Answer(new Question(question))
  // With `productData` empty, the goods come from the block in the text.
  answer.add({ content: `\`\`\`json\n${search}\n\`\`\``, productData: [] })
  expect(goodsOf(answer).keyword).toBe(keyword)
})
