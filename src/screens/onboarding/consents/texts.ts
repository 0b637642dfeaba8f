/*
 * Registers the English and Chinese texts of the personal data, reverse marketing and push
 * notification steps. Screens import this module for its effect alone and then look the texts up
 * by key through useTranslation. Registration happens when the module loads, and the type
 * declaration at the end makes the same keys known to the compiler.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Each entry carries both languages under one key, so a new text needs its en and zh wording
 * together. Keys start with the step they belong to, which keeps them apart from those that other
 * modules register. The constant is used below only for its type, yet it has to stay, since the
 * declaration is derived from it.
 */
const texts = defineTexts({
  'onboarding.personalDataConsent.title': { en: 'Your personal information', zh: '你的個人資料' },
  'onboarding.personalDataConsent.description': {
    en: 'Mainland law asks for your separate consent to each of these.',
    zh: '根據內地法律，以下各項須取得你的單獨同意。',
  },
  'onboarding.personalDataConsent.sensitive': {
    en: 'Kiv Bank may use my ID documents, my face and my location to verify who I am.',
    zh: 'Kiv Bank 可使用我的證件、面容及位置資料核實我的身份。',
  },
  'onboarding.personalDataConsent.crossBorder': {
    en: 'My information may be sent to Hong Kong and kept there.',
    zh: '我的資料可傳送至香港並在當地保存。',
  },
  'onboarding.personalDataConsent.providers': {
    en: 'It may be shared with the providers that carry out these checks.',
    zh: '我的資料可提供予進行有關核實的服務商。',
  },
  'onboarding.personalDataConsent.read': { en: 'Read the full statement', zh: '閱讀完整聲明' },
  'onboarding.personalDataConsent.cta': { en: 'Agree and continue', zh: '同意並繼續' },
  'onboarding.reverseConsent.title': { en: 'Hear about our products?', zh: '想了解我們的產品嗎？' },
  'onboarding.reverseConsent.description': {
    en: 'We can tell you about them outside Hong Kong only if you ask us to. It’s your choice.',
    zh: '只有在你主動要求下，我們才可在香港以外向你介紹產品。你可自由選擇。',
  },
  'onboarding.reverseConsent.item': {
    en: 'I’ve read the consent, and ask to be told',
    zh: '我已閱讀同意聲明，並要求接收有關資訊',
  },
  'onboarding.reverseConsent.decline': { en: 'No, thanks', zh: '不用了' },
  'onboarding.push.title': { en: 'Stay in the know', zh: '緊貼最新消息' },
  'onboarding.push.description': {
    en: 'Allow notifications, and we’ll tell you what matters.',
    zh: '開啟通知，重要消息不會錯過。',
  },
  'onboarding.push.tip.decision': { en: 'When your account is ready', zh: '戶口開立後即時通知' },
  'onboarding.push.tip.payments': { en: 'When your card pays or money arrives', zh: '簽賬或收款即時提示' },
  'onboarding.push.cta': { en: 'Turn on notifications', zh: '開啟通知' },
  'onboarding.push.refused.title': { en: 'Go on without notifications?', zh: '暫不開啟通知？' },
  'onboarding.push.refused.description': {
    en: 'You’ll need to open the app to see our decision.',
    zh: '你須開啟應用程式，才能查看申請結果。',
  },
  'onboarding.push.refused.continue': { en: 'Go on without', zh: '暫不開啟' },
});

/**
 * Merges the keys into the shared Texts interface, so a key added above is known to the type
 * without a second edit, and a renamed one no longer exists under its old name.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
