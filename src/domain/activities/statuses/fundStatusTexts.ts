/*
 * Defines the English and Chinese texts for the states of a mutual fund order. There are two
 * groups of keys: short labels under activityStatus, and full sentences under activityDetail that
 * tell the customer what the state means. The declaration at the end adds both groups to the typed
 * text keys.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The labels differ from the general ones where an order needs other words: a rejected order reads
 * Rejected and not Declined, and an executed one reads Priced, since it has yet to settle.
 * Cancellation pending and partly executed have only their sentences here, and their short labels
 * stand with the general status texts. A completed cash dividend has its own sentence, because it
 * is paid in and not settled.
 */
const texts = defineTexts({
  'transactions.activityStatus.mutualFundTradeOrder.rejected': { en: 'Rejected', zh: '已拒絕' },
  'transactions.activityStatus.mutualFundTradeOrder.open': { en: 'Order placed', zh: '已發出指示' },
  'transactions.activityStatus.mutualFundTradeOrder.cancelled': { en: 'Cancelled', zh: '已取消' },
  'transactions.activityStatus.mutualFundTradeOrder.executed': { en: 'Priced', zh: '已定價' },
  'transactions.activityStatus.mutualFundTradeOrder.completed': { en: 'Completed', zh: '已完成' },
  'transactions.activityDetail.mutualFundTradeOrder.statusDescription.pending': {
    en: 'We’re waiting for the fund house to accept your order.',
    zh: '我們正等待基金公司接納你的指示。',
  },
  'transactions.activityDetail.mutualFundTradeOrder.statusDescription.rejected': {
    en: 'Your order was rejected. Whatever was set aside for it is available again.',
    zh: '你的指示已被拒絕，預留的款項或持倉已可再次使用。',
  },
  'transactions.activityDetail.mutualFundTradeOrder.statusDescription.open': {
    en: 'We have your order. The fund house gets it at the cut-off time, and prices it that evening.',
    zh: '我們已收到你的指示。指示會於截止時間交予基金公司，並於當晚定價。',
  },
  'transactions.activityDetail.mutualFundTradeOrder.statusDescription.cancelled': {
    en: 'Your order was cancelled. Whatever was set aside for it is available again.',
    zh: '你的指示已取消，預留的款項或持倉已可再次使用。',
  },
  'transactions.activityDetail.mutualFundTradeOrder.statusDescription.cancellationPending': {
    en: 'We’re cancelling your order.',
    zh: '我們正在取消你的指示。',
  },
  'transactions.activityDetail.mutualFundTradeOrder.statusDescription.executed': {
    en: 'The fund house has priced your order. It will settle within a few working days.',
    zh: '基金公司已為你的指示定價，將於數個工作天內交收。',
  },
  'transactions.activityDetail.mutualFundTradeOrder.statusDescription.completed': {
    en: 'Your order has settled.',
    zh: '你的指示已完成交收。',
  },
  'transactions.activityDetail.mutualFundTradeOrder.statusDescription.partiallyExecuted': {
    en: 'Some of the funds in your order have been priced.',
    zh: '指示內部分基金已定價。',
  },
  'transactions.activityDetail.mutualFundTradeOrder.statusDescription.cashDividend.completed': {
    en: 'The dividend has been paid into your investment account.',
    zh: '派息已存入你的投資戶口。',
  },
});

/**
 * Merges with the other declarations of Texts, so each file of texts can add its own keys without
 * a central list.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
