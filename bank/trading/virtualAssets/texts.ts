import type { ContentTexts } from '../../frame/domain.ts';

/** What the pages of the assets say about them. The newest has no text yet. */
export const texts: ContentTexts = {
  'investments.vaDetails.about.content.BTCUSD': {
    en: 'Bitcoin is the oldest virtual asset and the largest by value. It runs on a public network that no company or government controls, and no more than 21 million coins will ever exist. Its price depends on supply and demand alone: there are no earnings, dividends or interest behind it, and large swings within a day are common.',
    zh: '比特幣是歷史最悠久、市值最大的虛擬資產，在沒有任何公司或政府控制的公開網絡上運作，總供應量上限為 2,100 萬枚。價格純由供求決定，背後並無盈利、股息或利息支持，單日大幅波動十分常見。',
  },
  'investments.vaDetails.about.content.ETHUSD': {
    en: 'Ether is the coin of a public network on which programs, called smart contracts, run by themselves. Whoever uses the network pays its fees in ether. Demand therefore follows how much the network is used, and can fall as fast as it rises.',
    zh: '以太幣是一個公開網絡的原生代幣，該網絡可自動執行稱為「智能合約」的程式，使用者以以太幣支付網絡費用。因此需求取決於網絡的使用量，升跌同樣可以很快。',
  },
  'investments.vaDetails.about.content.SKNUSD': {
    en: 'Skein settles small payments between devices within seconds. It is much smaller and younger than the two best-known coins: few people trade it at night, so a single large order can move its price.',
    zh: 'Skein 用於在數秒內完成裝置之間的小額付款。其規模遠小於兩大主流代幣，發展時間亦較短；夜間成交疏落，單一大額買賣已可影響價格。',
  },
};
