/*
 * Defines the banner path that the cross-sell demo reads, and adds its key to Texts.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.billPayment.generic.banner.url': { en: '/static/landing.png', zh: '/static/landing.png' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
