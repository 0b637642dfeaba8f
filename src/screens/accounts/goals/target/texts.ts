/*
 * Holds the English and Chinese wording for the target amount, the date drawer and its reminder,
 * and adds the keys to the shared `Texts` type.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The reminder and its warning are joined to the date without a separator, so the spacing is part
 * of the wording. English ends in a no-break space, and Chinese in a full-width colon.
 */
const texts = defineTexts({
  'accounts.create.goal.amount': { en: 'Target amount', zh: '目標金額' },
  'accounts.create.goal.amount.zero': { en: 'Enter more than 0, or leave it empty', zh: '請輸入大於 0 的金額，或留空' },
  'accounts.create.goal.date': { en: 'Target date', zh: '目標日期' },
  'common.input.calendarDuration.tab.calendar.label': { en: 'Date', zh: '日期' },
  'common.input.calendarDuration.tab.duration.label': { en: 'Duration', zh: '期限' },
  'common.input.calendarDuration.months': { en: 'Months from today', zh: '由今日起計的月數' },
  'common.input.calendarDuration.outOfRange': {
    en: 'It must end between {from} and {to}',
    zh: '須於 {from} 至 {to} 期間完結',
  },
  'common.input.calendarDuration.clear': { en: 'Remove the date', zh: '移除日期' },
  'common.input.calendarDuration.reminder': { en: 'Your goal ends on\u00a0', zh: '目標日期：' },
  'common.input.calendarDuration.reminder.warning': {
    en: ' (about {month} mo.)',
    zh: '（約 {month} 個月）',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
