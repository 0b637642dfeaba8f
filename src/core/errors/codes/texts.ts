import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'errors.ERR_APP_AUTH_GENERIC.title': { en: 'We couldn’t verify you', zh: '未能核實你的身份' },
  'errors.ERR_APP_AUTH_GENERIC.description': {
    en: 'Please try again. If it keeps happening, contact us.',
    zh: '請再試一次。如問題持續，請聯絡我們。',
  },
  'errors.ERR_APP_AUTH_DAON_SDK_INIT_FAILED.title': { en: 'Secure login didn’t start', zh: '未能啟動安全登入' },
  'errors.ERR_APP_AUTH_DAON_SDK_INIT_FAILED.description': {
    en: 'Close Kiv and open it again. If it keeps happening, contact us.',
    zh: '請關閉 Kiv 再重新開啟。如問題持續，請聯絡我們。',
  },
  'errors.ERR_APP_AUTH_INITIALIZE_FORGOT_PASSWORD_FAILED.title': {
    en: 'We couldn’t start your passcode reset',
    zh: '未能開始重設密碼',
  },
  'errors.ERR_APP_AUTH_INITIALIZE_FORGOT_PASSWORD_FAILED.description': {
    en: 'Please try again in a moment.',
    zh: '請稍後再試。',
  },
  'errors.ERR_APP_AUTH_NO_BIOMETRIC_AVAILABLE.title': {
    en: 'Biometric login isn’t available',
    zh: '未能使用生物認證登入',
  },
  'errors.ERR_APP_AUTH_NO_BIOMETRIC_AVAILABLE.description': {
    en: 'Set up face or fingerprint recognition in your phone’s settings, or use your passcode.',
    zh: '請在手機設定中啟用面容或指紋辨識，或使用密碼登入。',
  },
  'errors.ERR_APP_AUTH_NO_CUSTOMER_ID_ON_LOGIN.title': {
    en: 'This phone isn’t linked to an account',
    zh: '此手機尚未連結戶口',
  },
  'errors.ERR_APP_AUTH_NO_CUSTOMER_ID_ON_LOGIN.description': {
    en: 'Link this phone to your Kiv account to log in.',
    zh: '請先把此手機連結至你的 Kiv 戶口，然後登入。',
  },
  'errors.ERR_APP_DAON_GENERIC.title': { en: 'We couldn’t complete the security check', zh: '未能完成安全驗證' },
  'errors.ERR_APP_DAON_GENERIC.description': {
    en: 'Please try again. If it keeps happening, contact us.',
    zh: '請再試一次。如問題持續，請聯絡我們。',
  },
  'errors.ERR_APP_IADS_ACCESS_DECLINED.title': { en: 'Access wasn’t granted', zh: '未獲授權' },
  'errors.ERR_APP_IADS_ACCESS_DECLINED.description': {
    en: 'The other bank didn’t share your account information. You can try linking it again.',
    zh: '該銀行並未分享你的戶口資料，你可以重新連結。',
  },
  'investments.documentUpload.largeSizeError.title': { en: 'This file is too large', zh: '檔案太大' },
  'investments.documentUpload.largeSizeError': {
    en: 'Choose a smaller file and try again.',
    zh: '請選擇較小的檔案，然後再試一次。',
  },
  'lending.credit.documentUpload.largeSizeError.title': { en: 'This file is too large', zh: '檔案太大' },
  'lending.credit.documentUpload.largeSizeError': {
    en: 'Choose a smaller file and try again.',
    zh: '請選擇較小的檔案，然後再試一次。',
  },
  'payment.fx.error.tryLater': { en: 'Try later', zh: '稍後再試' },
  'payment.fx.error.title': { en: 'We couldn’t exchange your money', zh: '未能完成兌換' },
  'payment.fx.error.subtitle': {
    en: 'Currency exchange isn’t available right now. Please try again later.',
    zh: '外幣兌換服務暫時未能使用，請稍後再試。',
  },
  'lending.errors.ERR_LEND_REP_201_002.title': { en: 'Too many repayment rules', zh: '還款指示已達上限' },
  'lending.errors.ERR_LEND_REP_201_002.description': {
    en: 'You’ve reached the maximum number of repayment rules. Delete one to add another.',
    zh: '你的還款指示數目已達上限，請先刪除一項再新增。',
  },
  'contactService.voicecall.errors.GENERIC_ERROR.title': { en: 'We couldn’t connect your call', zh: '未能接通' },
  'contactService.voicecall.errors.GENERIC_ERROR.description': {
    en: 'Check your connection and call again.',
    zh: '請檢查網絡連線，然後再致電。',
  },
  'payment.fx.errors.ERR_FXTRD_004.title': { en: 'Exchange limit reached', zh: '已達兌換上限' },
  'payment.fx.errors.ERR_FXTRD_004.description': {
    en: 'This amount is over your exchange limit. Try a smaller amount, or try again later.',
    zh: '金額超出你的兌換上限，請減少金額或稍後再試。',
  },
  'errors.ERR_NO_INTERNET.title': { en: 'No internet connection', zh: '沒有網絡連線' },
  'errors.ERR_NO_INTERNET.description': {
    en: 'Check your Wi-Fi or mobile data and try again.',
    zh: '請檢查 Wi-Fi 或流動數據，然後再試一次。',
  },
  'payment.errors.ERR_PAY_001.title': { en: 'We couldn’t complete this payment', zh: '未能完成付款' },
  'payment.errors.ERR_PAY_001.description': {
    en: 'Check your activity before you try again. If it keeps happening, contact us.',
    zh: '再試之前，請先查看交易紀錄。如問題持續，請聯絡我們。',
  },
  'payment.errors.ERR_PAY_205.title': { en: 'Request already declined', zh: '請求已被拒絕' },
  'payment.errors.ERR_PAY_205.description': {
    en: 'This payment request has been declined, so it can’t be paid.',
    zh: '此付款請求已被拒絕，無法付款。',
  },
  'payment.errors.ERR_PAY_206.title': { en: 'Request expired', zh: '請求已過期' },
  'payment.errors.ERR_PAY_206.description': {
    en: 'This payment request has expired. Ask the sender for a new one.',
    zh: '此付款請求已過期，請對方重新發出。',
  },
  'payment.errors.ERR_PAY_207.title': { en: 'Request cancelled', zh: '請求已取消' },
  'payment.errors.ERR_PAY_207.description': {
    en: 'The sender has cancelled this payment request.',
    zh: '對方已取消此付款請求。',
  },
  'payment.errors.ERR_PAY_301.title': { en: 'That date has passed', zh: '日期已過' },
  'payment.errors.ERR_PAY_301.description': {
    en: 'Choose a transfer date in the future.',
    zh: '請選擇未來的轉賬日期。',
  },
  'payment.errors.ERR_PAY_302.title': { en: 'Choose a later date', zh: '請選擇較後的日期' },
  'payment.errors.ERR_PAY_302.description': {
    en: 'A scheduled transfer can be made from tomorrow onwards.',
    zh: '預設轉賬最早可於明天進行。',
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
  'payment.errors.ERR_PAY_501.title': { en: 'Check the bill account number', zh: '請檢查賬單號碼' },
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
  'lending.errors.LOCAL_ERR_LEND_CREDIT_INCREASE_LIMIT_001.title': {
    en: 'We couldn’t start your application',
    zh: '未能開始申請',
  },
  'lending.errors.LOCAL_ERR_LEND_CREDIT_INCREASE_LIMIT_001.description': {
    en: 'Your credit limit hasn’t changed. Please try again later.',
    zh: '你的信貸限額維持不變，請稍後再試。',
  },
  'lending.errors.INVALID_FILE_FORMAT.title': { en: 'We can’t read this type of file', zh: '不支援此檔案格式' },
  'lending.errors.INVALID_FILE_FORMAT.description': {
    en: 'Upload a PDF, JPG or PNG file.',
    zh: '請上載 PDF、JPG 或 PNG 檔案。',
  },
  'errors.ERR_APP_REBINDING_GENERIC.title': { en: 'We couldn’t set up this phone', zh: '未能設定此手機' },
  'errors.ERR_APP_REBINDING_GENERIC.description': {
    en: 'Please try again. If it keeps happening, contact us.',
    zh: '請再試一次。如問題持續，請聯絡我們。',
  },
  'errors.ERR_UPDATE_FRD_TRANSACTION_FAILED.title': { en: 'We didn’t get your answer', zh: '未能收到你的回覆' },
  'errors.ERR_UPDATE_FRD_TRANSACTION_FAILED.description': {
    en: 'Please try again. If you don’t recognise this transaction, contact us right away.',
    zh: '請再試一次。如你不認得這項交易，請立即聯絡我們。',
  },
  'contactService.voicecall.errors.NO_MICROPHONE_PERMISSION.title': {
    en: 'We can’t hear you',
    zh: '我們聽不到你的聲音',
  },
  'contactService.voicecall.errors.NO_MICROPHONE_PERMISSION.description': {
    en: 'Allow Kiv to use the microphone in Settings, then call again.',
    zh: '請在「設定」中允許 Kiv 使用咪高風，然後再致電。',
  },
  'errors.ERR_APP_JUMIO_USER_CANCEL_ACTION.title': { en: 'Scan not finished', zh: '尚未完成掃描' },
  'errors.ERR_APP_JUMIO_USER_CANCEL_ACTION.description': {
    en: 'We need a scan of your identity document to open your account.',
    zh: '我們需要掃描你的身份證明文件，才能為你開戶。',
  },
  'errors.ERR_APP_JUMIO_GENERIC.title': { en: 'We couldn’t scan your document', zh: '未能掃描你的證件' },
  'errors.ERR_APP_JUMIO_GENERIC.description': {
    en: 'Find a well-lit spot and try again.',
    zh: '請在光線充足的地方再試一次。',
  },
  'common.errors.fileUpload.entityTooSmall.title': { en: 'This file is empty', zh: '檔案沒有內容' },
  'common.errors.fileUpload.entityTooSmall.description': {
    en: 'Choose another file and try again.',
    zh: '請選擇其他檔案，然後再試一次。',
  },
  'errors.ERR_APP_REQUEST_NETWORK_ERROR.title': { en: 'We couldn’t reach Kiv', zh: '未能連接 Kiv' },
  'errors.ERR_APP_REQUEST_NETWORK_ERROR.description': {
    en: 'Check your connection and try again.',
    zh: '請檢查網絡連線，然後再試一次。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
