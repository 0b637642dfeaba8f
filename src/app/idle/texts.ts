/*
 * Defines the wording of the idle alert and of the message after an idle logout, in English and
 * Chinese, for the modules that import this one for its effect.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'common.sessionTimeout.alert.title': { en: 'Are you still there?', zh: '你還在嗎？' },
  'common.sessionTimeout.alert.description': {
    en: 'To keep your account safe, we’ll log you out in',
    zh: '為保障戶口安全，我們將於以下時間後為你登出',
  },
  'common.sessionTimeout.alert.primaryButton': { en: 'Stay logged in', zh: '保持登入' },
  'common.sessionTimeout.alert.secondaryButton': { en: 'Log out', zh: '登出' },
  'common.sessionTimeout.loggedOut': {
    en: 'We logged you out because you were away for a while.',
    zh: '由於你有一段時間沒有操作，我們已為你登出。',
  },
});

/**
 * Declaration merging adds these keys to the shared Texts interface, so a key renamed above
 * changes that type too.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
