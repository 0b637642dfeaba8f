import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'dashboard.wallet.title': { en: 'My Wallet', zh: '我的錢包' },
  'dashboard.wallet.reorder': { en: 'Reorder', zh: '排序' },
  'dashboard.wallet.reorder.hint': {
    en: 'Drag a card to its place. Of those you can move, the first {count} show on your home screen.',
    zh: '拖曳卡片即可排序。可移動的卡片中，最前 {count} 張會顯示於主頁。',
  },
  'dashboard.wallet.reorder.moved': {
    en: '{name}: place {place} of {count}',
    zh: '{name}：第 {place} 張，共 {count} 張',
  },
  'dashboard.wallet.card.digital-card': { en: 'Kiv card', zh: 'Kiv 卡' },
  'dashboard.wallet.card.reward': { en: 'Rewards', zh: '獎賞' },
  'dashboard.wallet.card.loan': { en: 'Loans', zh: '貸款' },
  'dashboard.wallet.card.credit-spend': { en: 'Credit', zh: '信貸' },
  'dashboard.wallet.card.invest': { en: 'Investments', zh: '投資' },
  'dashboard.wallet.card.insurance': { en: 'Insurance', zh: '保險' },
  'dashboard.wallet.card.payroll': { en: 'Salary', zh: '薪金' },
  'errors.featureCards.title': { en: 'We can’t show your cards', zh: '未能顯示你的卡片' },
  'errors.featureCards.subtitle': { en: 'Your money is safe. Please try again.', zh: '你的資金安全無虞，請再試一次。' },
  'errors.featureCards.button': { en: 'Try again', zh: '再試一次' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
