import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'errors.ERR_IAM_101_001.title': { en: 'This took too long', zh: '操作已逾時' },
  'errors.ERR_IAM_101_001.description': {
    en: 'For your security, we’ve ended this attempt. Please start again.',
    zh: '為保障你的安全，這次操作已經結束，請重新開始。',
  },
  'errors.ERR_IAM_101_002.title': { en: 'This phone is no longer linked', zh: '此手機已解除連結' },
  'errors.ERR_IAM_101_002.description': {
    en: 'To use your account here, link this phone again.',
    zh: '如要在此使用你的戶口，請重新連結此手機。',
  },
  'errors.ERR_IAM_101_003.title': { en: 'We can’t verify you this way', zh: '未能以此方式核實身份' },
  'errors.ERR_IAM_101_003.description': {
    en: 'Check your details and try again. If they’re right, contact us and we’ll help.',
    zh: '請檢查資料後再試。如資料無誤，請聯絡我們協助。',
  },
  'errors.ERR_IAM_101_004.title': { en: 'Your account moved to another phone', zh: '你的戶口已連結至另一部手機' },
  'errors.ERR_IAM_101_004.description': {
    en: 'This phone is no longer linked. If that wasn’t you, contact us right away.',
    zh: '此手機已解除連結。如非你本人操作，請立即聯絡我們。',
  },
  'errors.ERR_IAM_101_005.title': { en: 'Too many login attempts', zh: '嘗試登入次數過多' },
  'errors.ERR_IAM_101_005.description': { en: 'Please wait a minute, then try again.', zh: '請等候一分鐘後再試。' },
  'errors.ERR_IAM_101_006.title': { en: 'Your account is closed', zh: '你的戶口已結束' },
  'errors.ERR_IAM_101_006.description': {
    en: 'We’ve removed your details from this phone. You can apply for a new account at any time. If you have questions about the old one, call us.',
    zh: '我們已移除此手機上的個人資料。你可隨時重新申請開戶。如對已結束的戶口有疑問，請致電我們。',
  },
  'errors.ERR_IAM_117_005.title': { en: 'Too many codes requested', zh: '索取驗證碼次數過多' },
  'errors.ERR_IAM_117_005.description': {
    en: 'Please wait an hour before you ask for another.',
    zh: '請於一小時後再索取。',
  },
  'errors.ERR_IAM_117_006.title': { en: 'We’ve just sent you a code', zh: '我們剛已發出驗證碼' },
  'errors.ERR_IAM_117_006.description': {
    en: 'Please wait a moment before you ask for another.',
    zh: '請稍等片刻再重新索取。',
  },
  'errors.ERR_IAM_118_004.title': { en: 'That code isn’t right', zh: '驗證碼不正確' },
  'errors.ERR_IAM_118_004.description': { en: 'Check the code and try again.', zh: '請核對驗證碼後再試。' },
  'errors.ERR_IAM_118_005.title': { en: 'That code has expired', zh: '驗證碼已過期' },
  'errors.ERR_IAM_118_005.description': { en: 'Ask for a new code and try again.', zh: '請索取新的驗證碼後再試。' },
  'errors.ERR_IAM_118_006.title': { en: 'Too many wrong codes', zh: '輸入錯誤次數過多' },
  'errors.ERR_IAM_118_006.description': {
    en: 'This code no longer works. Ask for a new one.',
    zh: '此驗證碼已失效，請重新索取。',
  },
  'errors.ERR_PAY_AUTH_003.title': { en: 'This could be a scam', zh: '這可能是騙案' },
  'errors.ERR_PAY_AUTH_003.description': {
    en: 'The payee has been linked to scams. Talk to us before you go on.',
    zh: '收款人曾涉及騙案，繼續之前請先聯絡我們。',
  },
  'errors.ERR_APP_TMX_GENERIC.title': { en: 'We couldn’t check this phone', zh: '未能檢查此手機' },
  'errors.ERR_APP_TMX_GENERIC.description': {
    en: 'The security check didn’t finish. Check your connection, or try again in a moment.',
    zh: '安全檢查未能完成。請檢查網絡連線，或稍後再試。',
  },
  'errors.ERR_APP_DAON_KEY_NOT_FOUND.title': { en: 'This isn’t set up on this phone', zh: '此手機尚未設定這個方式' },
  'errors.ERR_APP_DAON_KEY_NOT_FOUND.description': {
    en: 'Use another way to confirm it’s you, then set it up again in Settings.',
    zh: '請改用其他方式確認身份，然後在「設定」重新啟用。',
  },
  'errors.ERR_APP_DAON_BIOMETRIC_NOT_ALLOWED.title': { en: 'Biometrics are switched off', zh: '生物認證已關閉' },
  'errors.ERR_APP_DAON_BIOMETRIC_NOT_ALLOWED.description': {
    en: 'Allow Kiv to use them in your phone’s settings, or use your passcode.',
    zh: '請在手機設定中允許 Kiv 使用，或改用密碼。',
  },
  'errors.ERR_APP_DAON_BIOMETRIC_NOT_RECOGNISED.title': { en: 'Your phone didn’t recognise you', zh: '手機未能辨識你' },
  'errors.ERR_APP_DAON_BIOMETRIC_NOT_RECOGNISED.description': {
    en: 'Try again, or use your passcode.',
    zh: '請再試一次，或改用密碼。',
  },
  'errors.ERR_APP_DAON_INCORRECT_PASSCODE.title': { en: 'That passcode isn’t right', zh: '密碼不正確' },
  'errors.ERR_APP_DAON_INCORRECT_PASSCODE.description': {
    en: 'Check your passcode and try again.',
    zh: '請核對密碼後再試。',
  },
  'errors.ERR_APP_DAON_PASSCODE_LOCKED.title': { en: 'Your passcode is locked', zh: '密碼已被鎖定' },
  'errors.ERR_APP_DAON_PASSCODE_LOCKED.description': {
    en: 'It was entered wrongly too many times. Set a new one to go on.',
    zh: '輸入錯誤次數過多，請重設密碼以繼續。',
  },
  'errors.ERR_APP_DAON_PASSCODE_TOO_SIMPLE.title': { en: 'That passcode is easy to guess', zh: '此密碼太容易被猜中' },
  'errors.ERR_APP_DAON_PASSCODE_TOO_SIMPLE.description': {
    en: 'Choose six digits that don’t repeat or run in order.',
    zh: '請選擇 6 位數字，並避免重複或連續的數字。',
  },
  'errors.ERR_APP_DAON_SELFIE_LOCKED.title': { en: 'Selfie checks are paused', zh: '自拍驗證已暫停' },
  'errors.ERR_APP_DAON_SELFIE_LOCKED.description': {
    en: 'Too many selfies didn’t match. Use another method. Once you change your passcode, selfies work again.',
    zh: '自拍照多次未能通過核對，請改用其他方式。更改密碼後，即可再次使用自拍驗證。',
  },
  'iam.selfie.errors.registerImageFailed.title': { en: 'We couldn’t verify your selfie', zh: '未能核實你的自拍照' },
  'iam.selfie.errors.registerImageFailed.description': {
    en: 'Look straight at the camera, hold still and try again.',
    zh: '請正面望向鏡頭並保持不動，然後再試一次。',
  },
  'iam.selfie.errors.imageQualityCheckFailed.title': { en: 'We can’t see you clearly', zh: '未能清楚看到你' },
  'iam.selfie.errors.imageQualityCheckFailed.description': {
    en: 'Find even light, take off any mask or glasses and try again.',
    zh: '請到光線均勻的地方，除下口罩或眼鏡後再試。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
