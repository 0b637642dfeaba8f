import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'accounts.savingRule.title': { en: 'Saving rule', zh: '儲蓄指示' },
  'accounts.savingRule.amount': { en: 'Amount each time', zh: '每次金額' },
  'accounts.savingRule.amount.note': {
    en: 'Skipped when there isn’t enough money.',
    zh: '如結餘不足，該次轉賬將不會執行。',
  },
  'accounts.savingRule.amount.zero': { en: 'Enter more than 0', zh: '請輸入大於 0 的金額' },
  'accounts.savingRule.nextTransfer': { en: 'Next transfer', zh: '下次轉賬日期' },
  'accounts.savingRule.startDate.past': { en: 'Choose tomorrow or later', zh: '請選擇明日或之後的日期' },
  'accounts.savingRule.until': { en: 'The rule ends by itself after {date}.', zh: '此指示於 {date}後自動結束。' },
  'accounts.savingRule.remove': { en: 'Remove this rule', zh: '移除此指示' },
  'accounts.savingRule.added': { en: 'Your saving rule is set', zh: '已設定儲蓄指示' },
  'accounts.savingRule.error.title': { en: 'That didn’t go through', zh: '未能完成' },
  'accounts.savingRule.error.description': {
    en: 'Your rules are as they were. Check the accounts and the date, then try again.',
    zh: '你的指示維持不變。請檢查戶口及日期後再試。',
  },
  'accounts.savingRule.gone.title': { en: 'This rule has ended', zh: '此指示已結束' },
  'accounts.savingRule.gone.description': {
    en: 'It ended by itself or was removed, so it can’t be changed. You can add a new one.',
    zh: '指示已自動結束或被移除，不能更改。你可新增另一項指示。',
  },
  'accounts.create.fromAndStartDate.startDate.info.daily': { en: 'Runs every day from then on.', zh: '此後每日執行。' },
  'accounts.create.fromAndStartDate.startDate.info.weekly': { en: 'Runs every {weekday}.', zh: '逢{weekday}執行。' },
  'accounts.create.fromAndStartDate.startDate.info.monthly': {
    en: 'Runs on the {dayOfMonth} of each month.',
    zh: '每月 {dayOfMonth}執行。',
  },
  'accounts.create.fromAndStartDate.startDate.info.monthly.lateDay': {
    en: 'Runs on the {dayOfMonth} of each month, or on the last day of a shorter one.',
    zh: '每月 {dayOfMonth}執行；較短的月份則於最後一日執行。',
  },
  'accounts.create.fromAndStartDate.startDate.info.monthly.lastDay': {
    en: 'Runs on the last day of each month.',
    zh: '每月最後一日執行。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
