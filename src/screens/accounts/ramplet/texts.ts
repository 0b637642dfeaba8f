import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'accounts.newFunds.enrolment.card.title': { en: 'Ramplet', zh: 'Ramplet' },
  'accounts.newFunds.enrolment.card.error.title': { en: 'We couldn’t load your Ramplet', zh: '未能載入你的 Ramplet' },
  'accounts.newFunds.enrolments.card.title': { en: 'Ramplet', zh: 'Ramplet' },
  'accounts.newFunds.enrolments.card.error.title': { en: 'We couldn’t load your Ramplet', zh: '未能載入你的 Ramplet' },
  'accounts.newFunds.enrolments.card.description': { en: 'A bonus rate on new funds', zh: '新資金可享額外利率' },
  'accounts.newFunds.enrolments.card.button': { en: 'See offer', zh: '查看優惠' },
  'accounts.newFunds.enrolment.row.title': { en: 'New funds', zh: '新資金' },
  'accounts.newFunds.enrolment.row.until': { en: 'Until {date}', zh: '至 {date}' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
