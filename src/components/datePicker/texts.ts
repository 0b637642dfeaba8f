/*
 * Defines the English and Chinese texts of the date pickers and merges their keys into the shared
 * `Texts` interface.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * `MonthGrid` builds the keys for the previous and the next month from its arrow's direction, so a
 * search for either full key does not lead there.
 */
const texts = defineTexts({
  'payment.field.when': { en: 'When', zh: '日期' },
  'common.datePlaceholder': { en: 'Select a date', zh: '請選擇日期' },
  'common.calendar.applyDates.CTA': { en: 'Apply dates', zh: '套用日期' },
  'common.calendar.title.label': { en: 'Select a date', zh: '選擇日期' },
  'common.calendar.range.title': { en: 'Select dates', zh: '選擇日期範圍' },
  'common.calendar.range.from': { en: 'From', zh: '由' },
  'common.calendar.range.to': { en: 'To', zh: '至' },
  'common.calendar.previousMonth': { en: 'Previous month', zh: '上個月' },
  'common.calendar.nextMonth': { en: 'Next month', zh: '下個月' },
  'common.calendar.now': { en: 'Now', zh: '即時' },
  'common.calendar.month': { en: 'Month', zh: '月份' },
  'common.calendar.year': { en: 'Year', zh: '年份' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
