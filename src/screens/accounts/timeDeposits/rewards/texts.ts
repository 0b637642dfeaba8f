/*
 * Defines the English and Chinese texts of the reward components and adds their keys to the shared
 * type. The components load it with a bare import, which makes it run before they render. A name
 * in braces is a parameter, and must match one that the caller passes, in both languages.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The amounts are bare placeholders, so the caller's formatting shows as it is: "1,250" stays
 * "1,250". Cash has a separate text for the currency, because the button sets it in a lighter
 * type. The cabin keys are put together at run time in ZephyrDrawer, so a search for a whole key
 * won't find where it is used.
 */
const texts = defineTexts({
  'accounts.timeDeposit.openingV2.rewards.title': { en: 'Choose your reward', zh: '選擇回報' },
  'accounts.timeDeposit.openingV2.rewards.drawer.title': { en: 'Cash or miles', zh: '現金或里數' },
  'accounts.timeDeposit.openingV2.rewards.drawer.description': {
    en: 'Take your reward as cash interest or as Zephyr miles. Either is paid when the deposit matures, and you can’t switch once it is open.',
    zh: '你可選擇以現金利息或 Zephyr 里數收取回報。回報於存款到期時發放，開立後不可更改。',
  },
  'accounts.timeDeposit.openingV2.rewards.cash.title': { en: 'Cash interest', zh: '現金利息' },
  'accounts.timeDeposit.openingV2.rewards.cash.amount': { en: '{formattedAmount}', zh: '{formattedAmount}' },
  'accounts.timeDeposit.openingV2.rewards.cash.denomination': { en: '{denomination}', zh: '{denomination}' },
  'accounts.timeDeposit.openingV2.rewards.zephyr.title': { en: 'Zephyr miles', zh: 'Zephyr 里數' },
  'accounts.timeDeposit.openingV2.rewards.zephyr.amount': { en: '{formattedAmount}', zh: '{formattedAmount}' },
  'accounts.timeDeposit.openingV2.tenor.list.title': { en: 'Choose a term', zh: '選擇存款期' },
  'accounts.timeDeposit.openingV2.tenor.upTo': { en: 'Up to {rate}', zh: '高達 {rate}' },
  'accounts.timeDeposit.openingV2.tenor.bestRate': { en: 'Best rate', zh: '最高利率' },
  'accounts.timeDeposit.openingV2.tenor.legend.newFunds': {
    en: 'Includes a bonus for your new funds',
    zh: '已包括新資金獎賞利率',
  },
  'accounts.timeDeposit.openingV2.tenor.legend.locked': {
    en: 'The best rate is for {amount} or more, all of it new funds',
    zh: '存款達 {amount} 並全數為新資金，即享最高利率',
  },
  'accounts.timeDeposit.openingV2.tenor.legend.special': {
    en: 'A higher rate, as your new funds cover the deposit',
    zh: '新資金足以涵蓋整筆存款，可享較高利率',
  },
  'accounts.timeDeposit.openingV2.tenor.cashOnly': { en: 'Cash interest only', zh: '只限現金利息' },
  'accounts.timeDeposit.openingV2.tenor.milesOnly': { en: 'Miles only', zh: '只限里數' },
  'accounts.timeDeposit.miles': { en: '{miles} miles', zh: '{miles} 里數' },
  'accounts.timeDeposit.zephyr.banner': { en: 'See where your miles can take you', zh: '看看里數可帶你飛到哪裏' },
  'accounts.timeDeposit.zephyr.drawer.title': { en: 'Where your miles can take you', zh: '里數可帶你飛到哪裏' },
  'accounts.timeDeposit.zephyr.drawer.description': {
    en: 'Miles for a return flight from Hong Kong, and the deposit that earns them over your term.',
    zh: '由香港出發的來回機票所需里數，以及按所選存款期賺取這些里數所需的存款額。',
  },
  'accounts.timeDeposit.zephyr.drawer.depositNeeded': { en: 'Deposit needed', zh: '所需存款' },
  'accounts.timeDeposit.zephyr.cabin.economy': { en: 'Economy', zh: '經濟艙' },
  'accounts.timeDeposit.zephyr.cabin.business': { en: 'Business', zh: '商務艙' },
  'accounts.timeDeposit.zephyr.cabin.firstClass': { en: 'First', zh: '頭等艙' },
});

/**
 * Derives the keys from the object above by declaration merging, so a text added or removed there
 * changes the type with no second list to keep. This part has no effect at run time.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
