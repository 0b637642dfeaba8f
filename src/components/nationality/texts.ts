/*
 * Holds the texts of the nationality rows and the placeholder for the place of birth, in English
 * and Chinese, and adds their keys to the shared `Texts` type.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'onboarding.nationality.placeholder': { en: 'Nationality', zh: '國籍' },
  'onboarding.nationality.otherPlaceholder': { en: 'Other nationality', zh: '其他國籍' },
  'onboarding.nationality.add': { en: 'Add another nationality', zh: '加入其他國籍' },
  'onboarding.nationality.remove': { en: 'Remove this nationality', zh: '移除此國籍' },
  'onboarding.placeOfBirth.placeholder': { en: 'City or town of birth', zh: '出生城市' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
