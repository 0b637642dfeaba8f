/*
 * Holds the English and Chinese wording of the saving simulator and adds its keys to the app-wide
 * `Texts` type. The entries pass through `defineTexts`, and the type of its result feeds the
 * declaration at the end, so a key is written once and the type follows.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Both languages of an entry carry the same placeholders in braces, such as {largest}, {count} or
 * {date}. Rename one in both languages and at the caller together, as the names are plain text
 * inside the strings. One month has an entry without {count}, because English needs the singular
 * there.
 */
const texts = defineTexts({
  'accounts.create.savingSimulator.title': { en: 'Saving simulator', zh: '儲蓄計算機' },
  'accounts.create.savingSimulator.daily': { en: 'Daily', zh: '每日' },
  'accounts.create.savingSimulator.weekly': { en: 'Weekly', zh: '每週' },
  'accounts.create.savingSimulator.monthly': { en: 'Monthly', zh: '每月' },
  'accounts.savingSimulator.frequency.title': { en: 'How often', zh: '頻率' },
  'accounts.savingSimulator.heading': { en: 'See how it adds up', zh: '看看可以儲到多少' },
  'accounts.savingSimulator.amount': { en: 'Amount each time', zh: '每次金額' },
  'accounts.savingSimulator.amount.range': {
    en: 'Enter more than 0, up to {largest}',
    zh: '請輸入大於 0 而不多於 {largest} 的金額',
  },
  'accounts.savingSimulator.duration': { en: 'For how long', zh: '儲蓄期' },
  'accounts.savingSimulator.duration.month': { en: '1 month', zh: '1 個月' },
  'accounts.savingSimulator.duration.months': { en: '{count} months', zh: '{count} 個月' },
  'accounts.savingSimulator.duration.years': { en: '{count} years', zh: '{count} 年' },
  'accounts.savingSimulator.hint.rule': {
    en: 'A saving rule moves the money for you, on the days you choose.',
    zh: '儲蓄指示會在你選定的日子自動為你轉賬。',
  },
  'accounts.savingSimulator.hint.free': {
    en: 'Your money earns the base rate daily, and you can take it out at any time.',
    zh: '款項每日按基本利率計息，更可隨時提取。',
  },
  'accounts.savingSimulator.hint': {
    en: 'Enter an amount to see what you could have, with interest.',
    zh: '輸入金額，看看連利息可以儲到多少。',
  },
  'accounts.savingSimulator.total': { en: 'By {date} you’d have', zh: '到 {date}你將有' },
  'accounts.savingSimulator.saved': { en: 'You put in', zh: '你存入' },
  'accounts.savingSimulator.interest': { en: 'Interest', zh: '利息' },
  'accounts.savingSimulator.interest.description': {
    en: 'An estimate at today’s yearly rates, which may change. Interest is worked out each day and added each month.',
    zh: '按現時年利率估算，利率或會調整。利息每日計算，每月存入。',
  },
  'accounts.savingSimulator.usePlan': { en: 'Save this way', zh: '按此計劃儲蓄' },
  'accounts.savingSimulator.skip': { en: 'I’ll add money myself', zh: '我會自行存入' },
});

/**
 * The module path has to stay the same as in the import above, or the keys would be added to a
 * different module.
 */
declare module '#/core/texts/defineTexts' {
  // An interface is needed here: declarations of an interface with the same name merge, while a
  // second type alias would be an error.
  interface Texts extends TextsOf<typeof texts> {}
}
