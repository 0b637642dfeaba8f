import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'insurance.travel.ageGroup.child': { en: 'Child', zh: '兒童' },
  'insurance.travel.ageGroup.adult': { en: 'Adult', zh: '成人' },
  'insurance.travel.ageGroup.senior': { en: 'Senior', zh: '長者' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
