/*
 * Defines the English and Chinese texts of the average balance screens. The name in braces is a
 * slot that must match a key returned by getDateStrings.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'accounts.monthlyAverageBalance.screen.title': { en: 'Monthly average balance', zh: '每月平均結餘' },
  'accounts.monthlyAverageBalance.screen.tip.description': {
    en: 'The average of each day’s closing balance across your accounts, goals and deposits. Investments and shared accounts aren’t included.',
    zh: '按你的戶口、目標及存款的每日結餘平均計算，不包括投資及共享戶口。',
  },
  'accounts.monthlyAverageBalance.empty': {
    en: 'Your first average will be here after {endOfMonthDate}, if money has come in by then.',
    zh: '如戶口屆時已有款項存入，這裏會於 {endOfMonthDate}後顯示你的首個平均結餘。',
  },
  'accounts.monthlyAverageBalance.earlier': { en: 'Month before', zh: '上一個月' },
  'accounts.monthlyAverageBalance.later': { en: 'Month after', zh: '下一個月' },
});

/**
 * Merges these keys into the shared Texts interface, so a key that is removed here also goes from
 * that type.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
