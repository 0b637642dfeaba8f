/*
 * Holds the English and Traditional Chinese wording for currency limit orders and adds its keys to
 * the app-wide Texts type. The value passed to defineTexts serves both purposes, so keys and types
 * can't drift apart.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Labels sit under activityStatus and sentences under activityDetail, with the same last segment
 * for the same state. The rejected sentence promises unchanged balances, so it fits only orders
 * that moved no money.
 */
const texts = defineTexts({
  'transactions.activityStatus.fxLimitOrder.openOrder': { en: 'Open', zh: '未成交' },
  'transactions.activityStatus.fxLimitOrder.inExecution': { en: 'Exchanging', zh: '兌換中' },
  'transactions.activityStatus.fxLimitOrder.cancelled': { en: 'Cancelled', zh: '已取消' },
  'transactions.activityStatus.fxLimitOrder.expired': { en: 'Expired', zh: '已過期' },
  'transactions.activityStatus.fxLimitOrder.rejected': { en: 'Unsuccessful', zh: '未能完成' },
  'transactions.activityStatus.fxLimitOrder.executed': { en: 'Exchanged', zh: '已兌換' },
  'transactions.activityDetail.fxLimitOrder.statusDescription.openOrder': {
    en: 'We’ll exchange as soon as the rate reaches your target.',
    zh: '匯率達到你的目標時，我們便會兌換。',
  },
  'transactions.activityDetail.fxLimitOrder.statusDescription.inExecution': {
    en: 'The rate has reached your target, and we’re exchanging now.',
    zh: '匯率已達到你的目標，我們正在兌換。',
  },
  'transactions.activityDetail.fxLimitOrder.statusDescription.cancelled': {
    en: 'You cancelled this order.',
    zh: '你已取消此指示。',
  },
  'transactions.activityDetail.fxLimitOrder.statusDescription.expired': {
    en: 'The rate didn’t reach your target in time.',
    zh: '匯率未有在限期前達到你的目標。',
  },
  'transactions.activityDetail.fxLimitOrder.statusDescription.rejected': {
    en: 'We couldn’t complete this exchange. Your balances haven’t changed.',
    zh: '未能完成兌換，你的結餘沒有改變。',
  },
  'transactions.activityDetail.fxLimitOrder.statusDescription.executed': {
    en: 'The money has been exchanged.',
    zh: '兌換已經完成。',
  },
});

/**
 * Merges into the existing module's types and emits no code.
 */
declare module '#/core/texts/defineTexts' {
  // The body is empty because the members come from the literal above.
  interface Texts extends TextsOf<typeof texts> {}
}
