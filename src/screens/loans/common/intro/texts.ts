import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'lending.balanceTransfer.application.intro.tnc': { en: 'Read the Key Facts Statement', zh: '閱讀產品資料概要' },
  'loanOnCard.intro.documents': {
    en: 'Please read the {kfsLink} and the {tncLink}.',
    zh: '請細閱{kfsLink}及{tncLink}。',
  },
  'loanOnCard.intro.keyFacts': { en: 'Key Facts Statement', zh: '產品資料概要' },
  'loanOnCard.intro.terms': { en: 'terms and conditions', zh: '條款及細則' },
  'loanOnCard.intro.warning': {
    en: 'To borrow or not to borrow? Borrow only if you can repay!',
    zh: '借定唔借？還得到先好借！',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
