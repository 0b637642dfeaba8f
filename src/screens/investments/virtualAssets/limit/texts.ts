/*
 * Holds the wording for setting the virtual-asset limit, for the explanation of how it is worked
 * out and for the warning on an order that exceeds it. The components of this folder load it with
 * a bare import and share its keys. Amounts arrive as finished strings, so the texts settle only
 * where they stand in the sentence.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The rules in the explanation, such as the 30% of net worth, are plain words here. The code that
 * shows them takes its amounts from the server, so a changed rule means editing both languages by
 * hand. The slider text is read by screen readers and does not appear on the screen.
 */
const texts = defineTexts({
  'investments.va.cryptoLimitIncrementDrawer.title': { en: 'Your virtual-asset limit', zh: '你的虛擬資產上限' },
  'investments.va.cryptoLimitIncrementDrawer.description': {
    en: 'This is the most you can hold in virtual assets with us. It never rises by itself.',
    zh: '這是你可在本行持有虛擬資產的最高金額，不會自動調高。',
  },
  'investments.va.cryptoLimitIncrementDrawer.slider': { en: 'Limit in US dollars', zh: '上限（美元）' },
  'investments.va.cryptoLimitIncrementDrawer.confirm': { en: 'Set limit', zh: '設定上限' },
  'investments.va.cryptoLimitIncrementDrawer.done': { en: 'Your limit is now {amount}', zh: '你的上限已設為 {amount}' },
  'investments.va.cryptoLimitIncrementDrawer.none': {
    en: 'Your investment profile leaves no room for virtual assets. Update your answers if they have changed.',
    zh: '按你目前的投資概況，你不能持有虛擬資產。如情況有變，請更新你的答案。',
  },

  'investments.va.exposureLimitExplanationDrawer.hint.title': {
    en: 'Your limit follows from your investment profile',
    zh: '你的上限按投資概況計算',
  },
  'investments.va.exposureLimitExplanationDrawer.hint.button': { en: 'Learn more', zh: '了解更多' },
  'investments.va.exposureLimitExplanationDrawer.title': { en: 'How we work out your limit', zh: '上限如何計算' },
  'investments.va.exposureLimitExplanationDrawer.description': {
    en: 'We take what you’re ready to lose in a year, up to 30% of your net worth, and subtract the virtual assets that you hold elsewhere. Your income tells us whether the net worth is right.',
    zh: '我們以你每年可承受的虧損計算（最高為總資產淨值的 30%），再扣除你在其他地方持有的虛擬資產，並以你的入息核對總資產淨值。',
  },
  'investments.va.exposureLimitExplanationDrawer.highest': {
    en: 'Your limit can be up to {amount}',
    zh: '你的上限最高可達 {amount}',
  },
  'investments.va.exposureLimitExplanationDrawer.income': { en: 'Monthly income', zh: '每月入息' },

  'investments.va.exposureLimit.exceeded': {
    en: 'Over your limit: you can buy up to {amount}',
    zh: '超出上限：最多可買入 {amount}',
  },
  'investments.va.exposureLimit.raise': { en: 'Raise limit', zh: '調高上限' },
});

/**
 * Adds these keys to the same interface that the other text files extend, which lets the
 * translation hook check keys from all of them.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
