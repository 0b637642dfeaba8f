import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'iam.deviceRebinding.title': { en: 'Set up this phone', zh: '設定此手機' },
  'iam.deviceRebinding.cta.otherId': { en: 'Use another ID', zh: '使用其他證件' },
  'iam.deviceRebinding.cta.hkid': { en: 'Use my Hong Kong ID', zh: '使用香港身份證' },

  'iam.deviceRebinding.introduction.title': { en: 'Welcome back', zh: '歡迎回來' },
  'iam.deviceRebinding.introduction.description': {
    en: 'Kiv works on one phone or computer at a time, so your account moves to this one. Here’s what you’ll need.',
    zh: 'Kiv 每次只可在一部手機或電腦使用，你的戶口會轉到這一部。請先準備：',
  },
  'iam.deviceRebinding.introduction.tip.idCard': { en: 'Your ID card number', zh: '你的身份證號碼' },
  'iam.deviceRebinding.introduction.tip.proofs': {
    en: 'Two of these: your passcode, a selfie, a code that we’ll text you',
    zh: '以下任何兩項：密碼、自拍、短訊驗證碼',
  },
  'iam.deviceRebinding.introduction.cta.hkid': { en: 'Continue with Hong Kong ID', zh: '以香港身份證繼續' },

  'iam.deviceRebinding.hkid.title': { en: 'What’s your ID number?', zh: '你的身份證號碼是？' },
  'iam.deviceRebinding.hkid.description': {
    en: 'As printed on your Hong Kong identity card.',
    zh: '請按香港身份證上所示輸入。',
  },
  'iam.deviceRebinding.nonHkid.title': {
    en: 'Enter the number of your mainland ID card or driving licence',
    zh: '請輸入內地身份證或駕駛執照號碼',
  },
  'iam.deviceRebinding.nonHkid.idNumber.inputPlaceholder': { en: 'ID number', zh: '證件號碼' },
  'iam.deviceRebinding.nonHkid.idNumber.error': {
    en: 'That number doesn’t look right. Please check it.',
    zh: '號碼似乎不正確，請再檢查。',
  },

  'iam.deviceRebinding.passcode.description': {
    en: 'The six digits you use to log in to Kiv.',
    zh: '即你用來登入 Kiv 的 6 位數字。',
  },
  'iam.deviceRebinding.passcode.locked': {
    en: 'It was entered wrongly too many times, on this phone or another. Confirm it’s you by selfie or video call instead, then set a new one.',
    zh: '在此手機或另一部手機上，密碼輸入錯誤次數過多。請改以自拍或視像通話核實身份，然後設定新密碼。',
  },

  'iam.deviceRebinding.otpScreen.incorrect': {
    en: 'That code isn’t right. Please check and try again.',
    zh: '驗證碼不正確，請檢查後再試。',
  },
  'iam.deviceRebinding.otpScreen.notSent': {
    en: 'We couldn’t send you a code right now. Ask for a new one in a moment.',
    zh: '暫時未能發送驗證碼，請稍後重新索取。',
  },
  'iam.deviceRebinding.otpScreen.expired': {
    en: 'That code has expired. Please ask for a new one.',
    zh: '驗證碼已過期，請重新索取。',
  },
  'iam.deviceRebinding.otpScreen.tooManyTries': {
    en: 'Too many wrong tries. Please ask for a new code.',
    zh: '錯誤次數過多，請重新索取驗證碼。',
  },
  'iam.deviceRebinding.otpScreen.rateLimitExceeded': {
    en: 'We sent a code just now. Please wait a moment before asking for another.',
    zh: '我們剛已發送驗證碼，請稍候再重新索取。',
  },

  'iam.deviceRebinding.video.title': { en: 'Let’s meet on a video call', zh: '以視像通話核實身份' },
  'iam.deviceRebinding.video.description': {
    en: 'One of our team will confirm it’s you. It takes a few minutes.',
    zh: '我們的客戶服務主任會核實你的身份，過程只需數分鐘。',
  },
  'iam.deviceRebinding.video.extraCheck.description': {
    en: 'To keep your account safe, one of our team will do a last check with you.',
    zh: '為保障你的戶口安全，我們的客戶服務主任會與你作最後核實。',
  },
  'iam.deviceRebinding.video.tip.idCard': { en: 'Have your ID card at hand', zh: '準備好你的身份證' },
  'iam.deviceRebinding.video.tip.place': { en: 'Find a quiet, bright place', zh: '找一個安靜、光線充足的地方' },
  'iam.deviceRebinding.video.tip.code': { en: 'Enter the code we give you', zh: '輸入通話中提供的驗證碼' },
  'iam.deviceRebinding.video.cta': { en: 'Start video call', zh: '開始視像通話' },

  'iam.deviceRebinding.push.title': { en: 'Stay in the know', zh: '即時掌握戶口動態' },
  'iam.deviceRebinding.push.description': {
    en: 'Hear at once when your card pays or money arrives, and if anything looks unusual.',
    zh: '簽賬或收款時即時通知，如有異常亦會立即提醒你。',
  },
  'iam.deviceRebinding.push.cta': { en: 'Turn on notifications', zh: '開啟通知' },
  'iam.deviceRebinding.tracking.title': { en: 'Offers that suit you', zh: '更切合你的優惠' },
  'iam.deviceRebinding.tracking.description': {
    en: 'Next, your phone will ask about tracking. Allowing it makes our offers more relevant. Either way, your banking stays the same.',
    zh: '手機接着會詢問是否允許追蹤。允許後，我們可提供更切合你的優惠；無論如何選擇，都不會影響銀行服務。',
  },
  'iam.deviceRebinding.biometric.title': { en: 'Log in with a look or a touch', zh: '一望一觸，即時登入' },
  'iam.deviceRebinding.biometric.description': {
    en: 'Anyone whose face or fingerprint is saved on this phone will be able to log in. Your passcode still works, too.',
    zh: '任何在此手機登記了面容或指紋的人都能登入你的戶口。你仍可隨時使用密碼。',
  },
  'iam.deviceRebinding.biometric.cta': { en: 'Turn on biometric login', zh: '開啟生物認證登入' },

  'iam.deviceRebinding.complete.canUseNow.title': { en: 'You’re all set', zh: '設定完成' },
  'iam.deviceRebinding.complete.canUseNow.description': {
    en: 'From now on, this is the only phone that can log in to your account.',
    zh: '由現在起，只有此手機可以登入你的戶口。',
  },
  'iam.deviceRebinding.complete.canUseNow.cta': { en: 'Start banking', zh: '開始使用' },
  'iam.deviceRebinding.complete.application.title': { en: 'This phone is ready', zh: '手機設定完成' },
  'iam.deviceRebinding.complete.application.description': {
    en: 'Your application goes on here. From now on, this is the only phone that can open it.',
    zh: '你可在此手機繼續申請。由現在起，只有此手機可以開啟你的申請。',
  },
  'iam.deviceRebinding.complete.application.cta': { en: 'Go to my application', zh: '前往我的申請' },

  'iam.deviceRebinding.sessionExpired.title': { en: 'That took a little too long', zh: '驗證已逾時' },
  'iam.deviceRebinding.sessionExpired.description': {
    en: 'For your security, this attempt has ended. Please start again.',
    zh: '為保障你的戶口安全，這次驗證已結束，請重新開始。',
  },
  'iam.deviceRebinding.sessionExpired.newPasscode': {
    en: 'For your security, this attempt has ended. Your new passcode may be set already, so try it first when you start again.',
    zh: '為保障你的戶口安全，這次驗證已結束。新密碼或已設定，重新開始時請先試用新密碼。',
  },
  'iam.deviceRebinding.sessionExpired.retry': { en: 'Start again', zh: '重新開始' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
