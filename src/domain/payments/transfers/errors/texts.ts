import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.errors.ERR_PAY_101.title': { en: 'Not enough money', zh: '結餘不足' },
  'payment.errors.ERR_PAY_101.description': {
    en: 'This account can’t cover the transfer and any fee. Nothing was sent.',
    zh: '此戶口不足以支付轉賬金額及手續費，款項並未轉出。',
  },
  'payment.errors.ERR_PAY_102.title': { en: 'Over your daily limit', zh: '超出每日限額' },
  'payment.errors.ERR_PAY_102.description': {
    en: 'Nothing was sent. Send less, or raise your daily transfer limit.',
    zh: '款項並未轉出。請減少金額，或提高每日轉賬限額。',
  },
  'payment.errors.ERR_PAY_103.title': { en: 'Over your limit for this payee', zh: '超出未登記收款人限額' },
  'payment.errors.ERR_PAY_103.description': {
    en: 'Nothing was sent. Send less, or raise your limit for non-registered payees.',
    zh: '款項並未轉出。請減少金額，或提高未登記收款人的限額。',
  },
  'payment.errors.ERR_PAY_104.title': { en: 'We couldn’t find this payee', zh: '找不到收款人' },
  'payment.errors.ERR_PAY_104.description': {
    en: 'Check the details, or ask the payee for another way to pay them.',
    zh: '請檢查資料，或向收款人索取其他收款方式。',
  },
  'payment.errors.payeeNotFound.description': {
    en: 'Nobody can be paid at {identifier}. Check the details, or ask the payee for another way to pay them.',
    zh: '{identifier} 未能收款。請檢查資料，或向收款人索取其他收款方式。',
  },
  'payment.errors.ERR_PAY_114.title': { en: 'Is this who you mean?', zh: '你要找的是此人嗎？' },
  'payment.errors.ERR_PAY_114.description': {
    en: 'This number, email or account belongs to someone else now. Nothing was sent.',
    zh: '此電話號碼、電郵或戶口現已屬於其他人，款項並未轉出。',
  },
  'payment.errors.newHolder.description': {
    en: '{identifier} belongs to {holder} now. It used to belong to {formerHolder}.',
    zh: '{identifier} 現時屬於 {holder}，以前屬於 {formerHolder}。',
  },
  'payment.errors.newHolder.sameName': {
    en: '{identifier} has passed to someone else, whose name also reads {holder}.',
    zh: '{identifier} 已轉由另一人使用，對方的名稱同樣顯示為 {holder}。',
  },
  'payment.errors.newHolder.scheduled': {
    en: 'If you continue, your scheduled transfers there will go to them too.',
    zh: '如你選擇繼續，轉往此處的預設轉賬亦會改為支付給對方。',
  },
  'payment.errors.newHolder.accept': { en: 'Yes, continue', zh: '是，繼續' },
  'payment.errors.newHolder.decline': { en: 'No, go back', zh: '不是，返回' },
  'payment.errors.ERR_PAY_105.title': { en: 'Please choose the payee again', zh: '請重新選擇收款人' },
  'payment.errors.ERR_PAY_105.description': {
    en: 'We need to check their details once more. Nothing was sent.',
    zh: '我們需要再次核對收款人資料，款項並未轉出。',
  },
  'payment.errors.ERR_PAY_106.title': { en: 'This transfer isn’t available right now', zh: '暫時未能進行此轉賬' },
  'payment.errors.ERR_PAY_106.description': {
    en: 'The payment system is unavailable. Nothing was sent, so please try again later.',
    zh: '支付系統暫停服務，款項並未轉出，請稍後再試。',
  },
  'payment.errors.ERR_PAY_107.title': { en: 'The transfer was rejected', zh: '轉賬被拒絕' },
  'payment.errors.ERR_PAY_107.description': {
    en: 'It couldn’t be paid into the payee’s account. The money is back where it came from, with any fee.',
    zh: '未能存入收款人的戶口，款項及手續費已退回付款戶口。',
  },
  'payment.errors.ERR_PAY_108.title': { en: 'We can’t make this transfer', zh: '未能進行此轉賬' },
  'payment.errors.ERR_PAY_108.description': {
    en: 'It didn’t pass our checks, and nothing was sent. Contact us if you need help.',
    zh: '此轉賬未能通過審查，款項並未轉出。如需協助，請聯絡我們。',
  },
  'payment.errors.ERR_PAY_109.title': { en: 'The fee has changed', zh: '手續費已更改' },
  'payment.errors.ERR_PAY_109.description': {
    en: 'Nothing was sent. Please review the transfer with its new fee.',
    zh: '款項並未轉出，請核對新的手續費後再確認。',
  },
  'payment.errors.ERR_PAY_110.title': { en: 'Try another currency', zh: '請選擇其他貨幣' },
  'payment.errors.ERR_PAY_110.description': {
    en: 'The payee can’t receive this currency. Nothing was sent.',
    zh: '收款人未能收取此貨幣，款項並未轉出。',
  },
  'payment.errors.ERR_PAY_111.title': { en: 'Choose another account', zh: '請選擇其他戶口' },
  'payment.errors.ERR_PAY_111.description': {
    en: 'Kiv Credit can’t make this transfer. Nothing was sent.',
    zh: 'Kiv 信貸未能用於此轉賬，款項並未轉出。',
  },
  'payment.errors.ERR_PAY_112.title': { en: 'Check the bill number', zh: '請核對賬單號碼' },
  'payment.errors.ERR_PAY_112.description': {
    en: 'The merchant doesn’t recognise it. Nothing was sent.',
    zh: '商戶未能識別此號碼，款項並未轉出。',
  },
  'payment.errors.ERR_PAY_113.title': { en: 'This is your own account', zh: '這是你自己的戶口' },
  'payment.errors.ERR_PAY_113.description': {
    en: 'Between your own Kiv accounts, use Move money instead.',
    zh: '如要在你的 Kiv 戶口之間調動資金，請使用戶口互轉。',
  },
  'payment.errors.ERR_APP_PAYMENT_CODE_EXPIRED.title': { en: 'This code has expired', zh: '此付款碼已過期' },
  'payment.errors.ERR_APP_PAYMENT_CODE_EXPIRED.description': {
    en: 'Nothing was sent. Ask the merchant for a new one.',
    zh: '款項並未轉出，請向商戶索取新的付款碼。',
  },
  'payment.errors.ERR_PAY_115.title': {
    en: 'This payee has new payment details',
    zh: '此收款人的資料已更改',
  },
  'payment.errors.ERR_PAY_115.description': {
    en: 'Nothing was sent. Choose the payee again, and the new details are used.',
    zh: '款項並未轉出。請重新選擇收款人，以按新資料轉賬。',
  },
  'payment.errors.ERR_APP_PAYMENT_DAY_HAS_COME.title': {
    en: 'The day you chose is today now',
    zh: '你選擇的日期已是今日',
  },
  'payment.errors.ERR_APP_PAYMENT_DAY_HAS_COME.description': {
    en: 'Nothing was sent. The date now says “Now”: check the details and confirm again, or choose a later day.',
    zh: '款項並未轉出。日期已改為「即時」，請再次核對資料並確認，或選擇較後的日期。',
  },
  'payment.errors.notMade.description': {
    en: 'Nothing was sent. Please try again later, or contact us.',
    zh: '款項並未轉出。請稍後再試，或聯絡我們。',
  },
  'payment.errors.IDLE_TIMEOUT.title': { en: 'This transfer has timed out', zh: '轉賬已逾時' },
  'payment.errors.IDLE_TIMEOUT.description': {
    en: 'For your security, we close a transfer after two minutes without activity. Please start again.',
    zh: '為保障你的安全，轉賬閒置兩分鐘後便會關閉，請重新開始。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
