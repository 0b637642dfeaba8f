import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.billPayment.maintenance.title': { en: 'Bill payments are taking a short break', zh: '繳費服務暫停' },
  'payment.billPayment.maintenance.description': {
    en: 'We’re doing some maintenance. Please try again later.',
    zh: '系統正在維護，請稍後再試。',
  },
  'payment.errors.ERR_PAY_205.title': { en: 'Request already declined', zh: '收款要求已被拒絕' },
  'payment.errors.ERR_PAY_205.description': {
    en: 'This payment request has been declined, so it can’t be paid.',
    zh: '此收款要求已被拒絕，無法付款。',
  },
  'payment.errors.ERR_PAY_206.title': { en: 'Request expired', zh: '收款要求已過期' },
  'payment.errors.ERR_PAY_206.description': {
    en: 'This payment request has expired. Ask the sender for a new one.',
    zh: '此收款要求已過期，請對方重新發出。',
  },
  'payment.errors.ERR_PAY_207.title': { en: 'Request cancelled', zh: '收款要求已取消' },
  'payment.errors.ERR_PAY_207.description': {
    en: 'The sender has cancelled this payment request.',
    zh: '對方已取消此收款要求。',
  },
  'payment.errors.ERR_PAY_301.title': { en: 'That date has passed', zh: '日期已過' },
  'payment.errors.ERR_PAY_301.description': {
    en: 'Choose a transfer date in the future.',
    zh: '請選擇未來的轉賬日期。',
  },
  'payment.errors.ERR_PAY_302.title': { en: 'Choose a later date', zh: '請選擇較後的日期' },
  'payment.errors.ERR_PAY_302.description': {
    en: 'A scheduled transfer can be made from tomorrow onwards.',
    zh: '預設轉賬最早可於明日進行。',
  },
  'payment.errors.ERR_PAY_303.title': { en: 'That start date has passed', zh: '開始日期已過' },
  'payment.errors.ERR_PAY_303.description': { en: 'Choose a start date in the future.', zh: '請選擇未來的開始日期。' },
  'payment.errors.ERR_PAY_304.title': { en: 'Check the end date', zh: '請檢查結束日期' },
  'payment.errors.ERR_PAY_304.description': {
    en: 'The end date can’t be before the start date.',
    zh: '結束日期不可早於開始日期。',
  },
  'payment.errors.ERR_PAY_305.title': { en: 'Check the end date', zh: '請檢查結束日期' },
  'payment.errors.ERR_PAY_305.description': {
    en: 'The end date can’t be before the next transfer.',
    zh: '結束日期不可早於下次轉賬日期。',
  },
  'payment.errors.ERR_PAY_306.title': { en: 'That date is too far away', zh: '日期太遠' },
  'payment.errors.ERR_PAY_306.description': { en: 'Choose an earlier transfer date.', zh: '請選擇較早的轉賬日期。' },
  'payment.errors.ERR_PAY_307.title': { en: 'That start date is too far away', zh: '開始日期太遠' },
  'payment.errors.ERR_PAY_307.description': { en: 'Choose an earlier start date.', zh: '請選擇較早的開始日期。' },
  'payment.errors.ERR_PAY_401.title': { en: 'We couldn’t update your FPS settings', zh: '未能更新轉數快設定' },
  'payment.errors.ERR_PAY_401.description': { en: 'Please try again later.', zh: '請稍後再試。' },
  'payment.errors.ERR_PAY_402.title': { en: 'FPS didn’t accept these details', zh: '轉數快未能接納此資料' },
  'payment.errors.ERR_PAY_402.description': {
    en: 'Check your mobile number or email address and try again.',
    zh: '請檢查你的手機號碼或電郵地址，然後再試一次。',
  },
  'payment.errors.ERR_PAY_403.title': { en: 'FPS registration not found', zh: '找不到轉數快登記' },
  'payment.errors.ERR_PAY_403.description': { en: 'It may have been removed already.', zh: '此登記可能已被取消。' },
  'payment.errors.ERR_PAY_404.title': { en: 'Already registered', zh: '已經登記' },
  'payment.errors.ERR_PAY_404.description': {
    en: 'This mobile number or email address is already registered for FPS.',
    zh: '此手機號碼或電郵地址已登記轉數快。',
  },
  'payment.errors.ERR_PAY_501.title': { en: 'Check the bill number', zh: '請核對賬單號碼' },
  'payment.errors.ERR_PAY_501.description': {
    en: 'The merchant doesn’t recognise this number. Enter it as it appears on your bill.',
    zh: '商戶未能識別此號碼，請按賬單所示輸入。',
  },
  'payment.errors.ERR_PAY_502.title': { en: 'Check the amount', zh: '請檢查金額' },
  'payment.errors.ERR_PAY_502.description': {
    en: 'The merchant doesn’t accept this amount.',
    zh: '商戶不接受此金額。',
  },
  'payment.errors.ERR_PAY_503.title': { en: 'This bill can’t be paid with credit', zh: '此賬單不可以信貸繳付' },
  'payment.errors.ERR_PAY_503.description': {
    en: 'Pay it from your main account instead.',
    zh: '請改用你的主要戶口繳付。',
  },
  'payment.errors.ERR_PAY_504.title': { en: 'We couldn’t reach the merchant', zh: '未能連接商戶' },
  'payment.errors.ERR_PAY_504.description': {
    en: 'Check your activity, then try again later.',
    zh: '請先查看交易紀錄，稍後再試。',
  },
  'payment.errors.ERR_PAY_505.title': { en: 'Bill already saved', zh: '賬單已儲存' },
  'payment.errors.ERR_PAY_505.description': {
    en: 'You’ll find it in your saved bills.',
    zh: '你可在已儲存的賬單中找到它。',
  },
  'payment.errors.ERR_PAY_308.title': { en: 'It’s too late to change this payment', zh: '現已無法更改此付款' },
  'payment.errors.ERR_PAY_308.description': {
    en: 'It’s been made, or is being prepared.',
    zh: '款項已繳付，或正在處理中。',
  },
  'payment.errors.ERR_PAY_506.title': { en: 'The merchant didn’t take this payment', zh: '商戶未有接受此款項' },
  'payment.errors.ERR_PAY_506.description': {
    en: 'The money is back where it came from. Check the bill and try again.',
    zh: '款項已退回付款戶口，請核對賬單後再試。',
  },
  'payment.errors.ERR_PAY_507.title': {
    en: 'This merchant can’t be paid from your account',
    zh: '你的戶口不能向此商戶繳費',
  },
  'payment.errors.ERR_PAY_507.description': {
    en: 'Accounts opened with a mainland identity card can’t pay card issuers, brokers or lenders.',
    zh: '以內地身份證開立的戶口不能向發卡機構、券商或貸款機構繳費。',
  },
  'payment.errors.ERR_PAY_509.title': { en: 'Pay this twice?', zh: '要重複付款嗎？' },
  'payment.errors.ERR_PAY_509.again': { en: 'Pay again', zh: '再次付款' },
  'payment.errors.ERR_PAY_509.description': {
    en: 'There’s already a payment of the same amount on {day}.',
    zh: '{day}已有一筆相同金額的付款。',
  },
  'payment.errors.ERR_PAY_510.title': { en: 'Set this up twice?', zh: '要重複設定嗎？' },
  'payment.errors.ERR_PAY_510.description': {
    en: 'You’ve already set up a transfer of the same amount to this payee for that day.',
    zh: '你已設定於同日向此收款人轉賬相同金額。',
  },
  'payment.errors.ERR_PAY_510.again': { en: 'Set up another', zh: '再設定一項' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
