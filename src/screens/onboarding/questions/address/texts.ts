/*
 * Holds the wording of the two address steps in English and Chinese. Screens import it for its
 * effect alone and look the texts up by key through useTranslation.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'onboarding.residentialAddress.title': { en: 'Where do you live?', zh: '你住在哪裏？' },
  'onboarding.residentialAddress.description': {
    en: 'Your home address, not an office or a PO box.',
    zh: '請提供住址，不可使用辦公室地址或郵政信箱。',
  },
  'onboarding.residentialAddress.sameAsMailing': {
    en: 'Send my card and letters to this address',
    zh: '把我的卡及信件寄到此地址',
  },
  'onboarding.mailingAddress.title': { en: 'Where should we send your post?', zh: '信件應寄到哪裏？' },
  'onboarding.mailingAddress.description': {
    en: 'Your card will go here too. An office address is fine.',
    zh: '你的卡亦會寄到此地址，可使用辦公室地址。',
  },
});

/**
 * Merges the keys above into the shared Texts type, without any effect at run time.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
