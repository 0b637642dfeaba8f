import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'common.date': { en: '{date}', zh: '{date}日' },
  'payment.schedule.now': { en: 'Now', zh: '即時' },
  'payment.field.frequency': { en: 'How often', zh: '頻率' },
  'payment.field.recurringEnd': { en: 'Ends', zh: '結束' },
  'payment.frequency.once': { en: 'Once', zh: '單次' },
  'payment.frequency.weekly': { en: 'Weekly', zh: '每週' },
  'payment.frequency.fortnightly': { en: 'Every two weeks', zh: '每兩週' },
  'payment.frequency.monthly': { en: 'Monthly', zh: '每月' },
  'payment.frequency.yearly': { en: 'Yearly', zh: '每年' },
  'payment.recurringPayment.endCondition.untilFurtherNotice': { en: 'When I stop it', zh: '直至取消' },
  'payment.recurringPayment.endCondition.endDate': { en: 'On a date', zh: '於指定日期' },
  'payment.recurringPayment.endCondition.numberOfTransfers': { en: 'After a number of payments', zh: '完成指定次數後' },
  'payment.recurringPayment.endCondition.numberOfTransfers.label': {
    en: 'After {count} payments',
    zh: '完成 {count} 次後',
  },
  'payment.recurringPayment.endCondition.numberOfTransfers.label.one': { en: 'After 1 payment', zh: '完成 1 次後' },
  'payment.payment.rules.edit.frequency.description': { en: 'It’s sent {frequency}.', zh: '款項會於{frequency}轉出。' },
  'payment.payment.rules.edit.frequency.weekly.description': { en: 'every {date}', zh: '每個{date}' },
  'payment.payment.rules.edit.frequency.fortnightly.description': { en: 'every other {date}', zh: '每兩週的{date}' },
  'payment.payment.rules.edit.frequency.monthly.description': { en: 'on day {date} of each month', zh: '每月 {date}' },
  'payment.payment.rules.edit.frequency.monthly.lateDay.description': {
    en: 'on day {date} of each month, or the last day of a shorter one',
    zh: '每月 {date}（較短的月份則於最後一日）',
  },
  'payment.payment.rules.edit.frequency.monthly.lastDay.description': {
    en: 'on the last day of each month',
    zh: '每月最後一日',
  },
  'payment.payment.rules.edit.frequency.yearly.description': { en: 'on {date} each year', zh: '每年 {date}' },
  'payment.payment.rules.edit.frequency.yearly.monthLastDay.description': {
    en: 'on the last day of {month} each year',
    zh: '每年 {month}最後一日',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
