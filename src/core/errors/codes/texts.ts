import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'errors.ERR_APP_DAON_GENERIC.title': { en: 'We couldn’t complete the security check', zh: '未能完成安全驗證' },
  'errors.ERR_APP_DAON_GENERIC.description': {
    en: 'Please try again. If it keeps happening, contact us.',
    zh: '請再試一次。如問題持續，請聯絡我們。',
  },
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
  'errors.ERR_APP_UNANSWERED.title': { en: 'We haven’t heard back yet', zh: '暫時未能確認結果' },
  'errors.ERR_APP_UNANSWERED.description': {
    en: 'This may or may not have gone through. Confirm again in a moment: it’s safe to do it twice.',
    zh: '指示可能已經完成。請稍後再次確認；重複確認並無影響。',
  },
  'errors.ERR_APP_REFUSED_AFTER_LEAVING.title': {
    en: '{order} didn’t go through',
    zh: '{order}未能完成',
  },
  'errors.ERR_APP_REFUSED_AFTER_LEAVING.description': {
    en: 'You left before we could tell you. It hasn’t been carried out, so you can start it again.',
    zh: '你在收到結果前已離開。這項指示並未執行，你可重新提交。',
  },
  'errors.ERR_APP_UNANSWERED_AFTER_LEAVING.title': {
    en: '{order}: we haven’t heard back yet',
    zh: '{order}：暫時未能確認結果',
  },
  'errors.ERR_APP_UNANSWERED_AFTER_LEAVING.description': {
    en: 'It may or may not have gone through. Confirm the same again and we’ll check first: it will never be carried out twice.',
    zh: '指示可能已經完成。你可再次提交相同指示，我們會先查核，不會重複執行。',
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
  'common.errors.fileUpload.entityTooSmall.title': { en: 'This file is empty', zh: '檔案沒有內容' },
  'common.errors.fileUpload.entityTooSmall.description': {
    en: 'Choose another file and try again.',
    zh: '請選擇其他檔案，然後再試一次。',
  },
  'errors.ERR_APP_REQUEST_NETWORK_ERROR.title': { en: 'We couldn’t reach Kiv', zh: '未能連接 Kiv' },
  'errors.ERR_APP_REQUEST_NETWORK_ERROR.description': {
    en: 'Check your connection, or try again in a moment.',
    zh: '請檢查網絡連線，或稍後再試。',
  },
  'errors.FORBIDDEN.title': { en: 'This is no longer available', zh: '此項目已不存在' },
  'errors.FORBIDDEN.description': {
    en: 'It may have ended, or been removed elsewhere. Go back to see what’s there now.',
    zh: '此項目可能已結束，或已在其他地方移除。請返回查看最新資料。',
  },
  'errors.ANSWERS_CHANGED.title': { en: 'Your details have changed', zh: '你的資料已更改' },
  'errors.ANSWERS_CHANGED.description': {
    en: 'They were changed elsewhere after you checked them, so we haven’t sent anything. Check them as they are now, then submit again.',
    zh: '資料在你核對後已於其他地方更改，因此尚未提交。請核對最新資料，然後再次提交。',
  },
  'errors.DETAILS_UNCONFIRMED.title': { en: 'Please confirm your details first', zh: '請先確認你的資料' },
  'errors.DETAILS_UNCONFIRMED.description': {
    en: 'Until you’ve confirmed your details, no money can leave your account. Log out and log in again: we’ll ask you for them then.',
    zh: '確認個人資料前，戶口未能付款或轉賬。請登出後重新登入，屆時會請你確認。',
  },
  'errors.STEP_UP_REQUIRED.title': { en: 'What you confirmed has changed', zh: '你確認的內容已有變更' },
  'errors.STEP_UP_REQUIRED.description': {
    en: 'We haven’t done anything yet. Submit it again, and read what you confirm as it is now.',
    zh: '我們尚未執行任何操作。請再次提交，並在確認前核對最新內容。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
