import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'common.hkid.label': { en: 'HKID number', zh: '香港身份證號碼' },
  'common.hkid.letters': { en: '{label}, letters', zh: '{label}，英文字母' },
  'common.hkid.digits': { en: '{label}, six digits', zh: '{label}，六位數字' },
  'common.hkid.check': { en: '{label}, character in brackets', zh: '{label}，括號內的字元' },
  'common.hkid.invalid': {
    en: 'That number isn’t valid. Check it against the card.',
    zh: '號碼不正確，請核對身份證。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
