/*
 * Keeps the slugs of the payroll posts as texts, so that each language can name its own post.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'accounts.payroll.promo.page.slug': { en: 'payroll', zh: 'payroll' },
  'accounts.payroll.promo.page.slug.v2': { en: 'payroll-v2', zh: 'payroll-v2' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
