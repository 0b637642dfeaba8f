import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.fee.tier.name.basic': { en: 'Basic', zh: '基本' },
  'investments.fee.tier.name.advance': { en: 'Advance', zh: '進階' },
  'investments.fee.tier.name.pro': { en: 'Pro', zh: '專業' },
  'investments.fee.tier.name.elite': { en: 'Elite', zh: '尊尚' },

  'investments.fee.tier.page.title': { en: 'Fee tiers', zh: '收費級別' },
  'investments.fee.tier.page.previous': { en: 'Lower tier', zh: '較低級別' },
  'investments.fee.tier.page.next': { en: 'Higher tier', zh: '較高級別' },
  'investments.fee.tier.page.current.tier': { en: 'Your tier', zh: '你的級別' },
  'investments.fee.tier.page.upgradeTo': { en: 'Move up to', zh: '升級至' },
  'investments.fee.tier.page.tier.criteria': { en: 'What this tier asks for', zh: '級別要求' },
  'investments.fee.tier.page.current.progress': { en: 'Your progress', zh: '你的進度' },
  'investments.fee.tier.page.lastUpdatedAt': { en: 'Updated {date}', zh: '更新於 {date}' },
  'investments.fee.tier.page.meet.tier.criteria': { en: 'Meet either one', zh: '符合其中一項即可' },
  'investments.fee.tier.page.condition.statement': { en: 'or', zh: '或' },
  'investments.fee.tier.page.criterion.volume': { en: 'Traded in 90 days', zh: '90 日交易額' },
  'investments.fee.tier.page.criterion.holdings': { en: 'Invested with us', zh: '投資總值' },
  'investments.fee.tier.page.learnMore': { en: 'How tiers work', zh: '了解收費級別' },
  'investments.fee.tier.page.minimumAmount': { en: 'Min. {value} {currency}', zh: '最低 {value} {currency}' },
  'investments.fee.tier.page.USDperShare.format': { en: '{value} USD a share', zh: '每股 {value} USD' },
  'investments.fee.tier.page.benefits.title': { en: 'Fees in {tier}', zh: '{tier}級別收費' },
  'investments.fee.tier.page.benefits.stocks': { en: 'Stocks and ETFs', zh: '股票及 ETF' },
  'investments.fee.tier.page.benefits.crypto': { en: 'Virtual assets', zh: '虛擬資產' },
  'investments.fee.tier.page.benefits.funds': { en: 'Funds', zh: '基金' },
  'investments.fee.tier.page.benefits.hk': { en: 'Hong Kong', zh: '香港市場' },
  'investments.fee.tier.page.benefits.us': { en: 'United States', zh: '美國市場' },
  'investments.fee.tier.page.benefits.perOrder': { en: 'For each order', zh: '每個指示' },
  'investments.fee.tier.page.benefits.buyAndSell': { en: 'Buying and selling', zh: '買入及賣出' },
  'investments.fee.tier.page.benefits.subscription': { en: 'Buying once', zh: '單次認購' },
  'investments.fee.tier.page.benefits.recurring': { en: 'Buying monthly', zh: '每月認購' },
  'investments.fee.tier.page.benefits.redemption': { en: 'Selling', zh: '贖回' },

  'investments.fee.tier.learnMore.page.title': { en: 'How fee tiers work', zh: '收費級別如何運作' },
  'investments.fee.tier.learnMore.page.header': {
    en: 'The more you invest with us, the less you pay. You reach a tier by what you trade or by what you hold, whichever comes first. We look at both on the first of each month.',
    zh: '投資愈多，收費愈低。只要交易額或投資總值其中一項達標，即可升級。我們會於每月 1 日檢視兩項數字。',
  },
  'investments.fee.tier.learnMore.page.tab.criteria': { en: 'Requirements', zh: '級別要求' },
  'investments.fee.tier.learnMore.page.tab.benefits': { en: 'Fees', zh: '收費' },
  'investments.fee.tier.learnMore.page.tierCriteriaTable.volume.title': { en: 'What you trade', zh: '交易額' },
  'investments.fee.tier.learnMore.page.tierCriteriaTable.volume.headerTitle': {
    en: 'Stocks, ETFs and virtual assets bought and sold in the last 90 days',
    zh: '過去 90 日買賣股票、ETF 及虛擬資產的總額',
  },
  'investments.fee.tier.learnMore.page.tierCriteriaTable.aum.title': { en: 'What you hold', zh: '投資總值' },
  'investments.fee.tier.learnMore.page.tierCriteriaTable.aum.headerTitle': {
    en: 'Your investments and investment cash',
    zh: '你的投資及投資現金',
  },
  'investments.fee.tier.learnMore.page.tierCriteriaTable.headerSubTitle': {
    en: 'In HKD, at least',
    zh: '以港元計，最少',
  },
  'investments.fee.tier.learnMore.page.table.tier': { en: 'Tier', zh: '級別' },
  'investments.fee.tier.learnMore.page.table.none': { en: 'None', zh: '不設要求' },
  'investments.fee.tier.learnMore.page.disclaimer': {
    en: 'Exchange duties and levies come on top.',
    zh: '交易所的稅項及徵費另計。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
