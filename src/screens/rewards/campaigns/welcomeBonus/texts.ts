import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'rewards.welcomeBonus.title': { en: 'Your welcome bonus', zh: '你的迎新利息' },
  'rewards.welcomeBonus.subtitle': {
    en: 'Extra interest on your first {cap}, for your first 90 days. We pay it when they’re over.',
    zh: '首 90 日內，首 {cap} 存款享額外利息，期滿後存入。',
  },
  'rewards.welcomeBonus.coin.earned': { en: 'Earned', zh: '已獲得' },
  'rewards.welcomeBonus.coin.open': { en: 'To earn', zh: '尚可賺取' },
  'rewards.welcomeBonus.step.ADD_MONEY': { en: 'Save {amount} with us', zh: '存款達 {amount}' },
  'rewards.welcomeBonus.step.REGISTER_FPS': { en: 'Register your number for FPS', zh: '以手機號碼登記轉數快' },
  'rewards.welcomeBonus.step.PAY_BY_CARD': { en: 'Spend {amount} by card', zh: '以卡簽賬滿 {amount}' },
  'rewards.welcomeBonus.step.rate': { en: '+{rate} a year', zh: '年利率 +{rate}' },
  'rewards.welcomeBonus.step.done': { en: 'Done', zh: '已完成' },
  'rewards.welcomeBonus.step.soFar': { en: '{amount} so far', zh: '目前 {amount}' },
  'rewards.welcomeBonus.step.register': { en: 'Register', zh: '登記' },
  'rewards.welcomeBonus.rates': { en: 'See all interest rates', zh: '查看所有利率' },
  'rewards.welcomeBonus.more': { en: 'More rewards', zh: '更多獎賞' },
  'rewards.welcomeBonus.more.hub': { en: 'Campaigns and offers', zh: '推廣及優惠' },
  'rewards.welcomeBonus.more.hub.description': { en: 'Join one and earn as you spend', zh: '登記參加，邊簽邊賺' },
  'rewards.welcomeBonus.ended': { en: 'This bonus is for new customers', zh: '此獎賞只限新客戶' },
  'rewards.welcomeBonus.ended.description': {
    en: 'Your first 90 days are over. There’s more to earn in Rewards.',
    zh: '你的首 90 日已過，「獎賞」還有更多優惠。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
