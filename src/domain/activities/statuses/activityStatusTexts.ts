/*
 * Defines the English and Chinese words for the statuses of an activity and makes their keys known
 * to the type checker. Modules that show a status import it for its effect alone, without using a
 * name from it.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Keys and words don't always match: 'rejected' reads Declined and 'failed' reads Unsuccessful.
 * Code refers to the key, so the wording can change without touching it.
 */
const texts = defineTexts({
  'transactions.activityStatus.pending': { en: 'Pending', zh: '處理中' },
  'transactions.activityStatus.completed': { en: 'Completed', zh: '已完成' },
  'transactions.activityStatus.rejected': { en: 'Declined', zh: '已拒絕' },
  'transactions.activityStatus.cancelled': { en: 'Cancelled', zh: '已取消' },
  'transactions.activityStatus.requested': { en: 'Requested', zh: '已要求' },
  'transactions.activityStatus.toBePaid': { en: 'To pay', zh: '待付款' },
  'transactions.activityStatus.failed': { en: 'Unsuccessful', zh: '未能完成' },
  'transactions.activityStatus.expired': { en: 'Expired', zh: '已過期' },
  'transactions.activityStatus.received': { en: 'Received', zh: '已收款' },
  'transactions.activityStatus.refunded': { en: 'Refunded', zh: '已退款' },
  'transactions.activityStatus.scheduled': { en: 'Scheduled', zh: '已預設' },
  'transactions.activityStatus.investmentTradeOrder.pending': { en: 'Open order', zh: '未完成指示' },
  'transactions.activityStatus.investmentTradeOrder.completed': { en: 'Executed', zh: '已執行' },
  'transactions.activityStatus.mutualFundTradeOrder.cancellationPending': { en: 'Cancelling', zh: '取消中' },
  'transactions.activityStatus.processing': { en: 'Processing', zh: '正在處理' },
  'transactions.activityStatus.inTransit': { en: 'On its way', zh: '匯款途中' },
  'transactions.activityStatus.partiallyExecuted': { en: 'Partly executed', zh: '部分已執行' },
  'transactions.activityStatus.paid': { en: 'Paid', zh: '已付款' },
  'transactions.activityStatus.sent': { en: 'Sent', zh: '已發出' },
});

/**
 * Interface declarations merge, so this adds to the shared Texts. Being derived from the object
 * above, it follows when a key is added.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
