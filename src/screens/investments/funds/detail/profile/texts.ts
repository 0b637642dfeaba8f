/*
 * Holds the English and Chinese wording of the fund profile, from fees, video and facts to the
 * risk and agreement entries. Loading the module runs defineTexts, so the profile tab can import
 * it for that effect alone. The same object feeds the type declaration at the end, which makes a
 * key added here known to the type checker without a second list.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Words in braces are filled in by the caller, so a renamed one must change in both languages and
 * at the call. With once as 1.5 and plan as 1, the fee text begins "You pay 1.5% to buy once and
 * 1% with a monthly plan". In the fund size, English adds the word million after the amount and
 * Chinese adds no unit.
 */
const texts = defineTexts({
  'investments.fee.tier.productDetailsEntry.title': { en: 'Fees', zh: '收費' },
  'mutualFunds.product.details.fees.description': {
    en: 'You pay {once}% to buy once and {plan}% with a monthly plan. Selling is free. Your fee tier decides.',
    zh: '一次性買入收費 {once}%，月供計劃收費 {plan}%，賣出免費。收費按你的收費級別而定。',
  },
  'mutualFunds.product.details.profile.title': { en: 'About the fund', zh: '關於基金' },
  'mutualFunds.product.details.profile.video': { en: 'The fund in two minutes', zh: '兩分鐘認識此基金' },
  'mutualFunds.product.details.profile.video.description': {
    en: 'A video by the fund house',
    zh: '影片由基金公司提供',
  },
  'mutualFunds.product.details.profile.video.info.title': { en: 'About this video', zh: '關於此影片' },
  'mutualFunds.product.details.profile.video.info': {
    en: 'The fund house made this video and is responsible for what it says. It’s not investment advice. Read the fund’s documents before you buy.',
    zh: '影片由基金公司製作，內容由其負責，並不構成投資建議。買入前請細閱基金文件。',
  },
  'mutualFunds.product.details.profile.objective': { en: 'Investment objective', zh: '投資目標' },
  'mutualFunds.product.details.profile.facts': { en: 'Facts', zh: '基本資料' },
  'mutualFunds.product.details.profile.documents': { en: 'Documents', zh: '文件' },
  'mutualFunds.product.details.profile.fact.isin': { en: 'ISIN', zh: 'ISIN' },
  'mutualFunds.product.details.profile.fact.house': { en: 'Fund house', zh: '基金公司' },
  'mutualFunds.product.details.profile.fact.launch': { en: 'Launched', zh: '成立日期' },
  'mutualFunds.product.details.profile.fact.size': { en: 'Fund size', zh: '基金規模' },
  'mutualFunds.product.details.profile.fact.size.millions': {
    en: '{amount} million {currency}',
    zh: '{amount} {currency}',
  },
  'mutualFunds.product.details.profile.fact.managementFee': { en: 'Management fee', zh: '管理費' },
  'mutualFunds.product.details.profile.fact.ongoingCharges': { en: 'Ongoing charges', zh: '全年經常性開支' },
  'mutualFunds.product.details.profile.fact.ongoingCharges.info': {
    en: 'What the fund costs in a year, management fee included. It’s taken out of the fund, so the unit value is after these charges.',
    zh: '基金每年的開支總額（包括管理費）。開支直接從基金資產中扣除，已反映於單位價格。',
  },
  'mutualFunds.product.details.profile.fact.benchmark': { en: 'Benchmark', zh: '基準指數' },
  'mutualFunds.product.details.profile.fact.domicile': { en: 'Domicile', zh: '註冊地' },
  'mutualFunds.product.details.profile.fact.minimum': { en: 'Smallest investment', zh: '最低投資額' },
  'mutualFunds.product.details.otherInfo.title': { en: 'Good to know', zh: '其他資料' },
  'mutualFunds.product.details.otherInfo.VaR': { en: 'How we measure risk', zh: '我們如何量度風險' },
  'mutualFunds.product.details.otherInfo.agreement': { en: 'Your investment agreement', zh: '你的投資協議' },
  'mutualFunds.product.details.VaRInfoDrawer.title': { en: 'Value at risk', zh: '風險值' },
});

/**
 * Joins the keys above to the shared Texts interface, which other text files extend in the same
 * way.
 */
declare module '#/core/texts/defineTexts' {
  // The body is empty because the members come from the type of the object above.
  interface Texts extends TextsOf<typeof texts> {}
}
