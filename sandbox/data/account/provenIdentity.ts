import { avatar, banner } from '../../pictures/addresses.ts'

/** The identity papers of a user who has signed the contract. */
export const provenIdentity = {
  cardFPath: banner('360x240', '居民身份证', '人像面', 'gift', 4),
  cardBPath: banner('360x240', '居民身份证', '国徽面', 'gift', 4),
  cardName: '林晓南',
  cardNo: '110101199003077758',
  facePath: avatar(3),
}
