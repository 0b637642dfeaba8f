/*
 * Holds the bilingual sentences that explain the state of card transactions, manual, peer and
 * remittance transfers, moves between a customer's own accounts, payment requests and merchant
 * payments. They go to defineTexts as one literal, whose type then extends the shared Texts
 * interface. The tables in transferStatuses pick a sentence by key, and that module imports this
 * one so that the call below has run first. The entries here are full sentences, not short labels.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Wording depends on who acted and whether money may have moved. For payment requests,
 * outgoing.cancelled says "You cancelled" while incoming.cancelled says "The sender cancelled", so
 * swapping the two sides would tell the customer the opposite. Failed peer transfers say any money
 * taken has been returned, while failed moves between own accounts say the balances haven't
 * changed. The remitTransfer.cancelled sentence says only that the transfer didn't go through,
 * which lets the FAILED status share it. Pending card transactions warn that the final amount can
 * differ, and the completed sentence calls the amount final. Keep both languages in agreement on
 * such points.
 */
const texts = defineTexts({
  'transactions.activityDetail.values.transactionStatusDescription.pending': {
    en: 'The money is set aside until the merchant collects it, usually within a few days. The final amount can differ.',
    zh: '款項已預留，商戶一般會在數日內收取。最終金額可能有所不同。',
  },
  'transactions.activityDetail.values.transactionStatusDescription.completed': {
    en: 'This transaction is settled, and its amount is final.',
    zh: '此交易已入賬，金額不會再改變。',
  },
  'transactions.activityDetail.values.transactionStatusDescription.cancelled': {
    en: 'The merchant cancelled this transaction. The money is yours to use again.',
    zh: '商戶已取消此交易，你可再次使用該筆款項。',
  },
  'transactions.activityDetail.values.transactionStatusDescription.rejected': {
    en: 'This transaction was declined, and you weren’t charged.',
    zh: '此交易已被拒絕，沒有扣款。',
  },
  'transactions.activityDetail.manualTransfer.statusDescription.refunded': {
    en: 'This money has been returned to your account.',
    zh: '此款項已退回你的戶口。',
  },
  'transactions.activityDetail.manualTransfer.statusDescription.completed': {
    en: 'Our team booked this to your account. Chat with us if you’d like to know more.',
    zh: '此賬項由我們的同事入賬。如有疑問，歡迎與我們對話。',
  },
  'transactions.activityDetail.peerTransfer.statusDescription.failed': {
    en: 'This transfer didn’t go through. Any money taken has been returned.',
    zh: '此轉賬未能完成，已扣除的款項已經退回。',
  },
  'transactions.activityDetail.peerTransfer.statusDescription.completed': {
    en: 'The money has arrived.',
    zh: '款項已到賬。',
  },
  'transactions.activityDetail.peerTransfer.statusDescription.pending': {
    en: 'We’re waiting for this transfer to be confirmed.',
    zh: '我們正等待此轉賬獲確認。',
  },
  'transactions.activityDetail.peerTransfer.statusDescription.processing': {
    en: 'The other bank is processing this transfer. It can take until the next working day.',
    zh: '對方銀行正在處理此轉賬，最遲下一個工作天完成。',
  },
  'transactions.activityDetail.values.ownAccountTransactionStatusDescription.outgoing.pending': {
    en: 'We’re moving this money between your accounts.',
    zh: '我們正在你的戶口之間轉移款項。',
  },
  'transactions.activityDetail.values.ownAccountTransactionStatusDescription.incoming.received': {
    en: 'The money has arrived from your other account.',
    zh: '已收到由你另一個戶口轉入的款項。',
  },
  'transactions.activityDetail.values.ownAccountTransactionStatusDescription.outgoing.completed': {
    en: 'The money has been moved between your accounts.',
    zh: '款項已在你的戶口之間轉移。',
  },
  'transactions.activityDetail.values.ownAccountTransactionStatusDescription.outgoing.failed': {
    en: 'We couldn’t move this money. Your balances haven’t changed.',
    zh: '未能轉移款項，你的結餘沒有改變。',
  },
  'transactions.activityDetail.remitTransfer.statusDescription.refunded': {
    en: 'This transfer came back, and the money is in your account again.',
    zh: '此匯款已被退回，款項已存回你的戶口。',
  },
  'transactions.activityDetail.remitTransfer.statusDescription.completed': {
    en: 'The money has reached the payee’s bank.',
    zh: '款項已到達收款銀行。',
  },
  'transactions.activityDetail.remitTransfer.statusDescription.cancelled': {
    en: 'This transfer didn’t go through. Any money taken is back in your account.',
    zh: '此匯款未能完成，已扣除的款項已退回你的戶口。',
  },
  'transactions.activityDetail.remitTransfer.statusDescription.pending': {
    en: 'We’ve received your transfer and will send it shortly.',
    zh: '我們已收到你的匯款指示，即將匯出。',
  },
  'transactions.activityDetail.remitTransfer.statusDescription.processing': {
    en: 'We’re checking and converting your transfer.',
    zh: '我們正在核對及兌換你的匯款。',
  },
  'transactions.activityDetail.remitTransfer.statusDescription.inTransit': {
    en: 'The money is on its way to the payee’s bank.',
    zh: '款項正匯往收款銀行。',
  },
  'transactions.activityDetail.values.paymentRequestStatus.outgoing.cancelled': {
    en: 'You cancelled this request.',
    zh: '你已取消此收款要求。',
  },
  'transactions.activityDetail.values.paymentRequestStatus.outgoing.rejected': {
    en: 'Your request was declined.',
    zh: '你的收款要求已被拒絕。',
  },
  'transactions.activityDetail.values.paymentRequestStatus.outgoing.expired': {
    en: 'This request wasn’t paid in time. You can send a new one.',
    zh: '此收款要求已過期，你可以重新發出。',
  },
  'transactions.activityDetail.values.paymentRequestStatus.outgoing.pending': {
    en: 'We’re sending your request.',
    zh: '我們正在發出你的收款要求。',
  },
  'transactions.activityDetail.values.paymentRequestStatus.outgoing.requested': {
    en: 'We’ll let you know as soon as you’re paid.',
    zh: '收到款項後，我們會即時通知你。',
  },
  'transactions.activityDetail.values.paymentRequestStatus.outgoing.partlyReceived': {
    en: 'Part of what you asked for has been paid.',
    zh: '你已收到部分款項。',
  },
  'transactions.activityDetail.values.paymentRequestStatus.outgoing.received': {
    en: 'Your request has been paid.',
    zh: '你已收到款項。',
  },
  'transactions.activityDetail.values.paymentRequestStatus.outgoing.failed': {
    en: 'We couldn’t send this request.',
    zh: '未能發出此收款要求。',
  },
  'transactions.activityDetail.values.paymentRequestStatus.incoming.cancelled': {
    en: 'The sender cancelled this request. There’s nothing to pay.',
    zh: '對方已取消此收款要求，你毋須付款。',
  },
  'transactions.activityDetail.values.paymentRequestStatus.incoming.rejected': {
    en: 'You declined this request.',
    zh: '你已拒絕此收款要求。',
  },
  'transactions.activityDetail.values.paymentRequestStatus.incoming.pending': {
    en: 'We’re sending your payment.',
    zh: '我們正在處理你的付款。',
  },
  'transactions.activityDetail.values.paymentRequestStatus.incoming.toBePaid': {
    en: 'Pay only if you know the sender and what it’s for.',
    zh: '請確認你認識對方並清楚款項用途，才進行付款。',
  },
  'transactions.activityDetail.values.paymentRequestStatus.incoming.paid': {
    en: 'You’ve paid this request.',
    zh: '你已支付此收款要求。',
  },
  'transactions.activityDetail.values.paymentRequestStatus.incoming.failed': {
    en: 'Your payment didn’t go through, and you weren’t charged.',
    zh: '付款未能完成，沒有扣款。',
  },
  'transactions.activityDetail.values.paymentTransactionStatusDescription.outgoing.pending': {
    en: 'We’re sending this payment to the merchant.',
    zh: '我們正在向商戶付款。',
  },
  'transactions.activityDetail.values.paymentTransactionStatusDescription.outgoing.completed': {
    en: 'The payment is sent. The merchant may take up to two working days to show it.',
    zh: '款項已發出，商戶最多需要兩個工作天更新紀錄。',
  },
  'transactions.activityDetail.values.paymentTransactionStatusDescription.outgoing.failed': {
    en: 'This payment didn’t go through. Any money taken has been returned.',
    zh: '此付款未能完成，已扣除的款項已經退回。',
  },
});

/**
 * Loading and typing are separate here. The defineTexts call above runs when the module is
 * imported, whereas this block is erased and only tells the compiler about the keys. Removing it
 * would leave the running code as it is but take these entries out of Texts; removing the import
 * in transferStatuses would do the reverse, leaving the types in place without that module loading
 * the texts.
 */
declare module '#/core/texts/defineTexts' {
  // TextsOf works on the type of the constant, so the long dotted keys are never typed a second
  // time. Members come in through extends because an interface body can't spread another type into
  // itself.
  interface Texts extends TextsOf<typeof texts> {}
}
