import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'dashboard.rewardCard.name': { en: 'Rewards', zh: '獎賞' },
  'dashboard.rewardCard.total': { en: '{amount} HKD earned', zh: '已賺取 {amount} HKD' },
  'dashboard.rewardCard.interest': { en: 'Interest', zh: '利息' },
  'dashboard.rewardCard.cashback': { en: 'Cashback', zh: '現金回贈' },
  'dashboard.rewardCard.cashRewards': { en: 'Cash rewards', zh: '現金獎賞' },
  'dashboard.rewardCard.period': { en: 'HKD, in the last 12 months', zh: '過去 12 個月，以 HKD 計' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
