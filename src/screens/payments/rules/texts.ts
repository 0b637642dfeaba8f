import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.rules.section.transfers': { en: 'Transfers', zh: '轉賬' },
  'payment.rules.section.transfers.empty': {
    en: 'No transfers planned. Pick a later date when you send money, or let it repeat.',
    zh: '未有預設轉賬。轉賬時可選擇較後日期或定期轉賬。',
  },
  'payment.rules.section.transfers.add': { en: 'Make a transfer', zh: '前往轉賬' },
  'payment.rules.section.bills': { en: 'Bills', zh: '繳費' },
  'payment.rules.section.directDebits': { en: 'Direct debits', zh: '直接扣賬' },
  'payment.rules.section.savings': { en: 'Saving and money in', zh: '儲蓄及轉入款項' },
  'payment.rules.section.credit': { en: 'Credit repayments', zh: '信貸還款' },
  'payment.rules.section.exchanges': { en: 'Recurring exchanges', zh: '定期兌換' },
  'payment.rules.footer': {
    en: 'Transfers and bills are paid on the morning of their day. You can change or stop one until 23:59 the night before, Hong Kong time.',
    zh: '轉賬及繳費會於當日早上執行。你可在前一晚香港時間 23:59 前更改或取消。',
  },
  'payment.rules.details.recurringPayment.isFrozen.title': {
    en: 'The next payment is on its way',
    zh: '下一筆款項正在處理',
  },
  'payment.rules.details.recurringPayment.isFrozen.description': {
    en: 'You can change or stop this rule again once that payment is made. If you didn’t set it up, call us at once.',
    zh: '該筆款項支付後，你便可再次更改或停止此指示。如非你本人設定，請立即致電我們。',
  },
  'payment.rules.details.scheduledPayment.isFrozen.title': { en: 'This payment is on its way', zh: '此款項正在處理' },
  'payment.rules.details.scheduledPayment.isFrozen.description': {
    en: 'It’s too late to change or cancel it here. If you didn’t set it up, call us at once.',
    zh: '現已無法在此更改或取消。如非你本人設定，請立即致電我們。',
  },
  'payment.rules.details.isHeld.title': { en: 'Nothing is sent for now', zh: '暫停轉賬' },
  'payment.rules.details.isHeld.description': {
    en: 'The payee’s number, email or account belongs to someone else now. Make a transfer there if you mean them, or set up a new one with the payee’s new details.',
    zh: '收款人的電話號碼、電郵或戶口現已屬於其他人。如你確實要付款給對方，請先向其轉賬一次；否則請以收款人的新資料另設轉賬。',
  },
  'payment.rules.edit.save': { en: 'Save changes', zh: '儲存更改' },
  'payment.rules.edit.saved': { en: 'Changes saved', zh: '已儲存更改' },
  'payment.rules.delete.description': {
    en: 'Payments that were already made stay as they are.',
    zh: '已支付的款項不受影響。',
  },
  'payment.rules.delete.recurring.cta': { en: 'Stop these payments', zh: '停止定期付款' },
  'payment.rules.delete.recurring.title': { en: 'Stop these payments?', zh: '停止定期付款？' },
  'payment.rules.delete.recurring.done': { en: 'Payments stopped', zh: '已停止定期付款' },
  'payment.rules.delete.scheduled.cta': { en: 'Cancel this payment', zh: '取消此付款' },
  'payment.rules.delete.scheduled.title': { en: 'Cancel this payment?', zh: '取消此付款？' },
  'payment.rules.delete.scheduled.done': { en: 'Payment cancelled', zh: '已取消付款' },
  'payment.rules.directDebit.limit': { en: 'Limit per payment', zh: '每次扣賬上限' },
  'payment.rules.directDebit.next': { en: 'Next payment', zh: '下次扣賬' },
  'payment.rules.directDebit.since': { en: 'Set up on', zh: '設立日期' },
  'payment.rules.directDebit.cancel.cta': { en: 'Cancel direct debit', zh: '取消直接扣賬' },
  'payment.rules.directDebit.cancel.title': { en: 'Cancel this direct debit?', zh: '取消此直接扣賬？' },
  'payment.rules.directDebit.cancel.description': {
    en: '{merchant} won’t be able to collect from your account. Pay anything you still owe in another way.',
    zh: '{merchant} 將不能再從你的戶口扣賬。如仍有欠款，請以其他方式繳付。',
  },
  'payment.rules.directDebit.cancel.done': { en: 'Direct debit cancelled', zh: '已取消直接扣賬' },
  'payment.rules.creditUsage.title': { en: 'Paying with Kiv Credit', zh: '以 Kiv 信貸付款' },
  'payment.rules.creditUsage.description': {
    en: 'Each payment uses your available credit on its day and appears on your next statement, with any fee that applies then. If there isn’t enough credit, that payment isn’t made.',
    zh: '每筆款項會於付款當日從可用信貸額扣除，並連同當時適用的費用列於下期月結單。如信貸額不足，該筆款項將不會支付。',
  },
  'payment.creditTransferFee.applyTnc': {
    en: 'The {creditTransferFeeTnc} apply.',
    zh: '受{creditTransferFeeTnc}約束。',
  },
  'payment.creditTransferFee.tnc': { en: 'credit transfer fee terms', zh: '信貸轉賬收費條款' },
  'payment.creditTransferFee.tnc.link': {
    en: 'https://www.kivbank.example/credit/fees',
    zh: 'https://www.kivbank.example/zh/credit/fees',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
