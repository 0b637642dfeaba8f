/*
 * Supplies the message `enableMcvViaDeeplink` shows as its alert title, registered on import and
 * typed through `Texts`.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'onboarding.mcv.deeplink.enabled.description': {
    en: 'You can now open an account with your Mainland China identity card.',
    zh: '你現在可以使用中國內地居民身份證開戶。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
