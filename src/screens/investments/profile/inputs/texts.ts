/*
 * Holds the English and Chinese texts for the profile inputs and adds their keys to the app-wide
 * Texts type. Views that use them import this module for its effect alone, so that defineTexts has
 * run before they render.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * A placeholder such as {percentage} must be spelled alike in both languages and in the call that
 * fills it: 35 gives "Up to 35%". The four product names under maximumLoss.range are looked up
 * with a key put together from RANGES, so a search for the whole key finds no use of it.
 */
const texts = defineTexts({
  'investments.va.modal.exposureLimit.title': { en: 'Your virtual-asset limit', zh: '你的虛擬資產上限' },
  'investments.va.modal.exposureLimit.content': {
    en: 'Virtual assets can lose their value within days. So the bank limits how much you can hold with us. We work it out from your net worth, the loss that you accept in a year, and the virtual assets that you hold elsewhere.',
    zh: '虛擬資產的價值可在數日內大幅下跌，因此本行會設定你可持有的上限。上限按你的資產淨值、每年可承受的虧損，以及你在其他平台持有的虛擬資產計算。',
  },
  'investments.profile.input.maximumLoss.value': { en: 'Up to {percentage}%', zh: '最多 {percentage}%' },
  'investments.profile.input.maximumLoss.none': { en: 'No loss', zh: '不接受虧損' },
  'investments.profile.input.maximumLoss.range.title': {
    en: 'How far products can fall in a year',
    zh: '產品一年內的可能跌幅',
  },
  'investments.profile.input.maximumLoss.range.bondFunds': { en: 'Bond funds', zh: '債券基金' },
  'investments.profile.input.maximumLoss.range.mixedFunds': { en: 'Mixed funds', zh: '混合資產基金' },
  'investments.profile.input.maximumLoss.range.stockFunds': { en: 'Stock funds', zh: '股票基金' },
  'investments.profile.input.maximumLoss.range.virtualAssets': { en: 'Virtual assets', zh: '虛擬資產' },
  'investments.profile.input.maximumLoss.range.more': { en: 'What a loss can mean', zh: '了解投資虧損' },
  'investments.profile.input.maximumLoss.acknowledge': {
    en: 'I have read what a loss can mean, and that my answer does not limit it.',
    zh: '我已閱讀投資虧損的說明，並明白我的答案並非虧損上限。',
  },
  'investments.profile.input.netWorth.label': { en: 'Total net worth', zh: '總資產淨值' },
  'investments.profile.input.netWorth.hint': {
    en: 'Savings, investments and property, less what you owe',
    zh: '儲蓄、投資及物業總值，減去負債',
  },
  'investments.profile.input.netWorth.tooLow': {
    en: 'That is less than you earn in a month. Please check the amount.',
    zh: '金額低於你的每月入息，請檢查後再輸入。',
  },
  'investments.profile.input.digitalAssets.label': { en: 'Share in virtual assets', zh: '虛擬資產比重' },
  'investments.profile.input.digitalAssets.limit': { en: 'Highest virtual-asset limit', zh: '虛擬資產最高上限' },
  'investments.profile.input.digitalAssets.tooHigh': {
    en: 'You already hold as much in virtual assets as we can allow.',
    zh: '你持有的虛擬資產已達本行可接受的上限。',
  },
});

/**
 * Interfaces of the same name merge, which is how these keys join those declared elsewhere. A type
 * alias could not do that.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
