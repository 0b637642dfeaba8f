/*
 * Defines the English and Chinese wording of the review step and makes its keys known to the type
 * checker.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'accounts.fx.exchange.review': { en: 'Review', zh: '核對' },
  'accounts.fx.exchange.review.title': { en: 'Review your exchange', zh: '核對兌換詳情' },
  'accounts.fx.exchange.review.final': {
    en: 'We exchange your money **straight away**. This can’t be undone.',
    zh: '確認後會**即時兌換**，不能撤回。',
  },
  'accounts.fx.exchange.review.expired': {
    en: 'This rate has expired. Get a new one to go on.',
    zh: '此匯率已過期，請取得新匯率後繼續。',
  },
  'accounts.fx.exchange.review.newRate': { en: 'Get a new rate', zh: '更新匯率' },
});

/**
 * Merges the keys into the shared interface; their type is derived from the table, so there is no
 * second list to maintain.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
