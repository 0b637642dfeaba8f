import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'cards.cvp3.selection.errors.ERR_CVP_002.title': { en: 'Not enough money for the fee', zh: '戶口結餘不足以支付費用' },
  'cards.cvp3.selection.errors.ERR_CVP_002.description': {
    en: 'Add HKD to your main account, then try again. Your card still earns what it did before.',
    zh: '請先存入港元至主要戶口，然後再試。你的卡仍按原有計劃賺取獎賞。',
  },
  'cards.cvp3.selection.errors.ERR_CVP_003.title': { en: 'The fee has changed', zh: '費用已更改' },
  'cards.cvp3.selection.errors.ERR_CVP_003.description': {
    en: 'Nothing was charged, and your card still earns what it did before. Check the fee, then confirm again.',
    zh: '我們並無收費，你的卡仍按原有計劃賺取獎賞。請核對費用後再次確認。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
