import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'insurance.quote.failed': { en: 'We couldn’t get the price.', zh: '未能取得保費。' },
  'insurance.quote.levyNote': {
    en: 'The price includes the Insurance Authority’s levy of {amount}.',
    zh: '總額已包括保險業監管局徵收的保費徵費 {amount}。',
  },
  'insurance.quote.perMonth': { en: 'a month', zh: '每月' },
  'insurance.quote.pay': { en: 'Pay {amount}', zh: '支付 {amount}' },
  'insurance.applicationSuccess.description': {
    en: 'Policy {policyId} covers {period}. Its documents are under Insurance.',
    zh: '保單 {policyId} 的保障期為 {period}。你可在「保險」查看保單文件。',
  },
  'insurance.travel.applicationSuccess.cta': { en: 'Done', zh: '完成' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
