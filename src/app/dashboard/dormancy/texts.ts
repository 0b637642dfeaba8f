/*
 * Defines the texts of the two dormancy pages in English and Chinese.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The note about a missing phone number has keys that start with `settings.` although they are
 * defined here, so look in this list before adding them to the settings texts. The confirmation
 * page's other note, about a changed number, uses keys that are not in this list.
 */
const texts = defineTexts({
  'dashboard.dormancy.title': { en: 'Your account needs reactivating', zh: '你的戶口需要重新啟動' },
  'dashboard.dormancy.description': {
    en: 'Welcome back! You’ve been away for a while, so we paused your account. Check your details, and you’re ready to go.',
    zh: '歡迎回來！由於你已有一段時間沒有使用，我們已暫停你的戶口。核對個人資料後即可繼續使用。',
  },
  'dashboard.dormancy.cta': { en: 'Check my details', zh: '核對個人資料' },
  'dashboard.dormancy.confirm.title': { en: 'Check your details', zh: '核對個人資料' },
  'dashboard.dormancy.confirm.description': {
    en: 'Tap anything that has changed, then reactivate your account.',
    zh: '如資料有變，請按該項更新，然後重新啟動戶口。',
  },
  'dashboard.dormancy.confirm.cta': { en: 'Confirm and reactivate', zh: '確認並重新啟動' },
  'dashboard.dormancy.addPhoneNumber': { en: 'Update', zh: '更新' },
  'settings.confirmPersonalDetailsConfirmation.missingPhoneToolbox.title': {
    en: 'Add your mobile number',
    zh: '請提供手機號碼',
  },
  'settings.confirmPersonalDetailsConfirmation.missingPhoneToolbox.description': {
    en: 'We need it to send you codes and alerts.',
    zh: '我們需要以此向你發送驗證碼及提示。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
