import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.billPayment.setTransferLimit.title': { en: 'Set a daily limit first', zh: '請先設定每日限額' },
  'payment.billPayment.setTransferLimit.subtitle': {
    en: 'Bills count towards your daily transfer limit. Choose one, and we’ll carry on.',
    zh: '繳費會計入你的每日轉賬限額。設定後即可繼續。',
  },
  'payment.billPayment.setTransferLimit.cta': { en: 'Set my limit', zh: '設定限額' },
  'payment.billPayment.credit.notAccepted': {
    en: 'This merchant doesn’t accept Kiv Credit.',
    zh: '此商戶不接受以 Kiv 信貸繳費。',
  },
  'payment.billPayment.credit.unavailable': {
    en: 'Kiv Credit can’t pay bills at the moment.',
    zh: '暫時未能以 Kiv 信貸繳費。',
  },
  'payment.billPayment.credit.free': {
    en: 'There’s no fee for paying this bill with Kiv Credit.',
    zh: '以 Kiv 信貸繳付此賬單毋須手續費。',
  },
  'payment.billPayment.credit.fee': {
    en: 'Paying this bill with Kiv Credit costs {rate} of the amount.',
    zh: '以 Kiv 信貸繳付此賬單，手續費為金額的 {rate}。',
  },
  'payment.billPayment.details.raiseLimit': { en: 'Raise limit', zh: '提高限額' },
  'payment.billPayment.success.paid': { en: 'Bill paid', zh: '已完成繳費' },
  'payment.billPayment.success.paid.note': {
    en: 'The merchant may take up to two working days to show it.',
    zh: '商戶或需最多兩個工作天更新紀錄。',
  },
  'payment.billPayment.success.scheduled': { en: 'Payment scheduled', zh: '已預設繳費' },
  'payment.billPayment.success.scheduled.note': {
    en: 'We’ll pay it at 7 am Hong Kong time on the day. Make sure enough is available by then.',
    zh: '我們會於當日香港時間上午 7 時繳付，請確保屆時有足夠可用結餘。',
  },
  'payment.billPayment.success.saved': {
    en: 'We’ve added this bill to your saved bills.',
    zh: '此賬單已加入你的已儲存賬單。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
