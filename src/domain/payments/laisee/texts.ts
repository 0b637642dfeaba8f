import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.pairLaisee.unit.ONE': { en: 'One', zh: '一封' },
  'payment.pairLaisee.unit.PAIR': { en: 'A pair', zh: '一對' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
