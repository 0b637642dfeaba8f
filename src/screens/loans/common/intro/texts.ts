/*
 * Registers the English and Chinese texts of the intro page and adds their keys to the app's text
 * types. Modules that need them import this one for its side effect.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The names in braces must stay the same in both languages, because IntroUi fills them in by name.
 * The points keys are put together from a prefix and a short key in Intro, so a search for the
 * full key does not find their use.
 */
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
  'loanOnCard.intro.points.cash': { en: 'Extra cash, straight to your main account', zh: '額外現金直接存入主要戶口' },
  'loanOnCard.intro.points.oneInstalment': { en: 'One instalment a month for all of it', zh: '每月只需還一筆' },
  'loanOnCard.intro.points.fixed': { en: 'A fixed rate, shown before you apply', zh: '利率固定，申請前一目了然' },
  'loanOnCard.intro.points.term': { en: 'You choose how many months', zh: '還款期由你選擇' },
  'loanOnCard.intro.points.schedule': { en: 'See every instalment before you confirm', zh: '確認前可查看每期還款' },
  'loanOnCard.intro.points.bill': { en: 'Paid straight to the merchant', zh: '直接繳付予商戶' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
