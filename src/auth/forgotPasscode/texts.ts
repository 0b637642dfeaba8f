/*
 * Defines the English and Chinese wording of the passcode reset and adds its keys to the shared
 * Texts type. Importing the module is what runs defineTexts, so the hooks that use these keys
 * import it for that effect alone.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The newApplication and otherAccount groups have to keep the same four endings: cta, title,
 * description and keep. useNewStart puts the group's name into the key at run time, so
 * 'otherAccount' with '.cta' becomes 'iam.forgotPasscode.otherAccount.cta'.
 */
const texts = defineTexts({
  'iam.forgotPasscode.title': { en: 'Reset passcode', zh: '重設密碼' },
  'iam.forgotPasscode.done.title': { en: 'Your new passcode is set', zh: '新密碼已設定' },
  'iam.forgotPasscode.done.description': {
    en: 'Use it to log in from now on, and keep it to yourself.',
    zh: '以後請用新密碼登入，切勿向任何人透露。',
  },
  'iam.forgotPasscode.unsure.title': { en: 'Your new passcode may be set', zh: '新密碼或已設定' },
  'iam.forgotPasscode.unsure.description': {
    en: 'The connection broke while we were saving it. Log in with the passcode that you chose first. If it doesn’t work, reset it again.',
    zh: '儲存期間連線中斷。請以你首次輸入的新密碼登入；如未能登入，請再次重設密碼。',
  },
  'iam.forgotPasscode.newApplication.cta': { en: 'Start a new application', zh: '重新申請開戶' },
  'iam.forgotPasscode.newApplication.title': { en: 'Start a new application?', zh: '要重新申請開戶嗎？' },
  'iam.forgotPasscode.newApplication.description': {
    en: 'We’ll remove the one that you’ve begun from this phone. You’ll start from the beginning, with a new passcode.',
    zh: '你已開始的申請將從此手機移除。你須從頭填寫資料，並設定新密碼。',
  },
  'iam.forgotPasscode.newApplication.keep': { en: 'Keep my application', zh: '保留現有申請' },
  'iam.forgotPasscode.otherAccount.cta': { en: 'Log in to another account', zh: '登入其他戶口' },
  'iam.forgotPasscode.otherAccount.title': { en: 'Log in to another account?', zh: '要登入其他戶口嗎？' },
  'iam.forgotPasscode.otherAccount.description': {
    en: 'This phone can only be linked to one account. The current one can be linked again later.',
    zh: '此手機只可連結一個戶口。現有戶口日後可重新連結。',
  },
  'iam.forgotPasscode.otherAccount.keep': { en: 'Keep it linked', zh: '保留連結' },
  'iam.forgotPasscode.done.logIn': { en: 'Log in', zh: '登入' },
});

declare module '#/core/texts/defineTexts' {
  // Follows the object above, so a new key needs no second edit here.
  interface Texts extends TextsOf<typeof texts> {}
}
