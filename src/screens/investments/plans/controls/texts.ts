/*
 * Defines the texts shared by the plan controls, in English and Chinese, and adds their keys to
 * the `Texts` type. Importing the module runs the definition, which is why users of these keys
 * import it without naming anything.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Names in braces are filled in by the caller, so both languages must keep them. `{schedule}`
 * takes a whole phrase: "Buys on the 1st, 29th" becomes "Buys on the 1st, 29th, or the last day of
 * a shorter month".
 */
const texts = defineTexts({
  'investments.order.recurringOrderBanner.title': { en: 'Invest every month', zh: '每月定期投資' },
  'investments.order.recurringOrderBanner.description': {
    en: 'Buy for the same amount on the days you choose',
    zh: '於你選定的日子以固定金額買入',
  },
  'investments.recurringRule.insights.existingRule.description': {
    en: 'You already have a plan for this. {link}',
    zh: '你已為此產品設定月供計劃。{link}',
  },
  'investments.recurringRule.insights.existingRule.link': { en: 'View your plan', zh: '查看計劃' },
  'investments.recurringRule.frequency.choose.one': { en: 'Choose a day of the month', zh: '請選擇每月其中一日' },
  'investments.recurringRule.frequency.choose.two': { en: 'Choose two days of the month', zh: '請選擇每月其中兩日' },
  'investments.recurringRule.frequency.choose.any': {
    en: 'Choose one or more days of the month',
    zh: '請選擇每月其中一日或多日',
  },
  'investments.recurringRule.shorterMonths': {
    en: '{schedule}, or the last day of a shorter month',
    zh: '{schedule}（較短的月份則於最後一日）',
  },
  'investments.recurringRule.frequency.day': { en: 'Day {day}', zh: '{day} 日' },
});

/**
 * Interfaces of one name merge, so this adds to the keys that other text modules declare.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
