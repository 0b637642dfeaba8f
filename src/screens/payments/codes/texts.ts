/*
 * Holds the English and Chinese wording for scanning a payment code, showing one's own code and
 * fetching an order from a merchant. `defineTexts` runs when the module loads, so a file that
 * translates one of these keys imports this one for that effect alone, as the hook that names the
 * shared picture does. The declaration at the end adds the same keys to the shared `Texts` type,
 * so wording and types come from a single object.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The error codes come as a `.title` and a `.description`, and a new one needs the pair in both
 * languages. The wording makes promises about money: 701, 702 and ADDR2 say that nothing was paid,
 * while ADDR1 allows that the order was paid already, so don't reuse a text for another code
 * without checking that its promise holds there. `{key}` in the image name is filled in by the
 * caller and has to stay in both languages.
 */
const texts = defineTexts({
  'payment.qrCode.errors.ERR_APP_PAYMENT_CODE_UNSUPPORTED.title': {
    en: 'We can’t pay this code',
    zh: '未能以此二維碼付款',
  },
  'payment.qrCode.errors.ERR_APP_PAYMENT_CODE_UNSUPPORTED.description': {
    en: 'It isn’t a payment code that Kiv accepts. Ask for an FPS code.',
    zh: '這並非 Kiv 支援的付款二維碼，請向對方索取轉數快二維碼。',
  },
  'payment.qrCode.errors.ERR_APP_PAYMENT_CODE_NOT_IN_PICTURE.title': { en: 'No QR code found', zh: '找不到二維碼' },
  'payment.qrCode.errors.ERR_APP_PAYMENT_CODE_NOT_IN_PICTURE.description': {
    en: 'Choose a picture that shows the whole code clearly.',
    zh: '請選擇能清楚顯示整個二維碼的圖片。',
  },
  'payment.qrCode.errors.ERR_PAY_701.title': { en: 'This code is damaged', zh: '此二維碼已損毀' },
  'payment.qrCode.errors.ERR_PAY_701.description': {
    en: 'It may have been altered, so nothing was paid. Ask for a new one.',
    zh: '二維碼可能曾被改動，因此並未付款。請向對方索取新的二維碼。',
  },
  'payment.qrCode.errors.ERR_PAY_702.title': { en: 'That rate has expired', zh: '匯率已過期' },
  'payment.qrCode.errors.ERR_PAY_702.description': {
    en: 'Nothing was paid. Check the new rate and confirm again.',
    zh: '並未付款。請查看最新匯率後再次確認。',
  },
  'payment.qrCode.errors.ERR_PAY_ADDR1.title': { en: 'We couldn’t get this order', zh: '未能讀取訂單' },
  'payment.qrCode.errors.ERR_PAY_ADDR1.description': {
    en: 'Check your connection. If it works, the order may have expired or been paid already: ask the merchant.',
    zh: '請檢查網絡連線。如連線正常，訂單可能已過期或已付款，請向商戶查詢。',
  },
  'payment.qrCode.errors.ERR_PAY_ADDR2.title': { en: 'This payment link can’t be used', zh: '無法使用此付款連結' },
  'payment.qrCode.errors.ERR_PAY_ADDR2.description': {
    en: 'It’s incomplete or not secure, so nothing was paid. Please start again at the merchant.',
    zh: '連結不完整或不安全，因此並未付款。請返回商戶重新開始。',
  },
  'payment.qrCode.tab.SCAN': { en: 'Scan to pay', zh: '掃描付款' },
  'payment.qrCode.tab.SHOW': { en: 'My code', zh: '我的收款碼' },
  'payment.qrCode.scanner.hint': { en: 'Hold the code inside the frame', zh: '請將二維碼對準框內' },
  'payment.qrCode.scanner.noCamera': {
    en: 'The camera isn’t available. You can import a picture of the code.',
    zh: '未能使用相機，你可以匯入二維碼圖片。',
  },
  'payment.qrCode.scanner.allowCamera': { en: 'Use camera', zh: '使用相機' },
  'payment.qrCode.scanner.import': { en: 'Import from photos', zh: '從相簿匯入' },
  'payment.qrCode.scanner.platforms': { en: 'Codes we accept', zh: '支援的二維碼' },
  'payment.qrCode.scanner.fps': { en: 'FPS', zh: '轉數快' },
  'payment.qrCode.scanner.unionPay': { en: 'UnionPay', zh: '銀聯' },
  'payment.qrCode.scanner.platforms.description': {
    en: 'Pay people, shops and bills with any FPS code, and merchants with a UnionPay code in HKD or CNY. You always see who is paid before any money moves.',
    zh: '你可以掃描轉數快二維碼向個人或商戶付款及繳費，亦可掃描港元或人民幣的銀聯二維碼向商戶付款。付款前，你必定會先看到收款人資料。',
  },
  'payment.qrCode.own.label': { en: 'Your QR code for receiving money', zh: '你的收款二維碼' },
  'payment.qrCode.own.phone': { en: 'Phone', zh: '電話' },
  'payment.qrCode.own.email': { en: 'Email', zh: '電郵' },
  'payment.qrCode.own.amount': { en: 'Amount in HKD (optional)', zh: '港元金額（選填）' },
  'payment.qrCode.own.share': { en: 'Share code', zh: '分享收款碼' },
  'payment.qrCode.own.scanToPay': { en: 'Scan to pay by FPS', zh: '掃描以轉數快付款' },
  'payment.qrCode.own.notRegistered': {
    en: 'For now only Kiv customers can pay this code. Register for FPS to be paid from any bank.',
    zh: '目前只有 Kiv 客戶可向此收款碼付款。登記轉數快後，即可接收任何銀行的轉賬。',
  },
  'payment.qrCode.own.register': { en: 'Register for FPS', zh: '登記轉數快' },
  'payment.qrCode.own.noProxy': {
    en: 'Add a phone number or verify your email to get a code.',
    zh: '請先加入電話號碼或驗證電郵，以取得收款碼。',
  },
  'payment.qrCode.share.imageName': { en: 'Kiv payment code {key}', zh: 'Kiv 收款碼 {key}' },
  'payment.appToApp.loading': { en: 'Getting your order from the merchant…', zh: '正在向商戶讀取訂單…' },
});

declare module '#/core/texts/defineTexts' {
  // Has to be an interface, since interfaces of one name merge across files and a type alias would
  // clash with the other declarations. The body is empty because the keys come in through
  // `extends`.
  interface Texts extends TextsOf<typeof texts> {}
}
