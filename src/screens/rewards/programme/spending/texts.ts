/*
 * Defines the English and Chinese texts of the card reward pages and adds their keys to the type
 * that translations are checked against. Components import this module for its effect and then
 * look the texts up by key through useTranslation.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Names in braces are filled in by the caller, so they must be the same in both languages and in
 * the call: useRewardContent passes month and amount, and a month of "May" makes the English start
 * with "Earned in May:". The two keys under "earns" are put together there from a template, so a
 * search for the whole key doesn't find their use.
 */
const texts = defineTexts({
  'cards.cvp3.spendingReward.title': { en: 'Card rewards', zh: 'Kiv 卡獎賞' },
  'cards.cvp3.spendingReward.earns.cashback': { en: 'cashback on purchases', zh: '簽賬現金回贈' },
  'cards.cvp3.spendingReward.earns.zephyr': { en: 'dollars for a mile', zh: '港元儲 1 里' },
  'cards.cvp3.spendingReward.none.title': { en: 'Your card earns nothing yet', zh: '你的卡尚未賺取獎賞' },
  'cards.cvp3.spendingReward.change': { en: 'Change my reward', zh: '更改獎賞' },
  'cards.cvp3.spendingReward.details': { en: 'How you earn', zh: '賺取方法' },
  'cards.cvp3.spendingReward.detail.cashback': { en: 'Your cashback', zh: '你的現金回贈' },
  'cards.cvp3.spendingReward.detail.cashback.description': {
    en: 'Earned in {month}: {amount}',
    zh: '{month}已賺取 {amount}',
  },
  'cards.cvp3.spendingReward.detail.miles': { en: 'Your miles', zh: '你的里數' },
  'cards.cvp3.spendingReward.detail.merchants': { en: 'Where cashback counts', zh: '回贈商戶' },
  'cards.cvp3.spendingReward.detail.payroll': { en: 'Get paid into Kiv', zh: '用 Kiv 出糧' },
  'cards.cvp3.spendingReward.detail.payroll.description': {
    en: 'Give your employer these details.',
    zh: '查看給僱主的戶口資料。',
  },
  'cards.cvp3.spendingReward.detail.credit': { en: 'Spend from credit', zh: '用信貸戶口簽賬' },
  'cards.cvp3.spendingReward.detail.credit.description': {
    en: 'Your money stays in your account until the bill is due.',
    zh: '到期還款日前，你的存款分文不動。',
  },
  'cards.cvp3.spendingReward.programmes': { en: 'The two programmes', zh: '兩種獎賞計劃' },
  'cards.cvp3.spendingReward.programmes.cashback': { en: 'How cashback works', zh: '認識現金回贈' },
  'cards.cvp3.spendingReward.programmes.zephyr': { en: 'Zephyr miles and flights', zh: '認識 Zephyr 里數' },

  'cards.cvp.merchants.title': { en: 'Merchants', zh: '商戶' },
  'cards.cvp.spendingBenefit.title': { en: 'Where cashback counts', zh: '回贈商戶' },
  'cards.cvp.spendingBenefit.description': {
    en: 'Every purchase earns cashback. At some shops it has no monthly limit.',
    zh: '每次簽賬都有現金回贈，部分商戶更不設每月上限。',
  },
  'cards.cvp.spendingBenefit.limitedCashback': {
    en: 'Up to 200 HKD of cashback a month, or no limit once you’ve unlocked it',
    zh: '每月最高 200 HKD 回贈，解鎖後不設上限',
  },
  'cards.cvp.spendingBenefit.unlimitedAtSupermarket': {
    en: 'No limit at these supermarkets',
    zh: '指定超市回贈不設上限',
  },
  'cards.cvp.spendingBenefit.viewAll': { en: 'See all', zh: '查看全部' },
  'cards.cvp.spendingBenefit.earnedIn': { en: 'earned in {date}', zh: '於 {date}賺取' },
  'cards.cvp.spendingBenefit.btn.viewEarningActivity': { en: 'See earnings', zh: '查看紀錄' },
});

/**
 * Merges with the Texts interface of defineTexts, so a key added to the object above is known to
 * the type without a second edit. This has no effect at run time, which is why users of the texts
 * must still import the module.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
