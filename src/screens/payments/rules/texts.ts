import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.rules.label': { en: 'Rules', zh: '自動指示' },
  'payment.rules.status.suspended': { en: 'Suspended', zh: '已暫停' },
  'payment.rules.savingRule.title': { en: '{amount} {frequency}', zh: '{frequency} {amount}' },
  'payment.rules.savingRule.accounts': { en: '{from} to {to}', zh: '由「{from}」轉至「{to}」' },
  'payment.rules.savingRule.next': { en: 'Next on {date}', zh: '下次執行：{date}' },
  'payment.rules.edda.description': {
    en: 'Direct debit from account ending {last4}',
    zh: '從尾號 {last4} 的戶口直接扣賬',
  },
  'common.frequency.unit.DAILY': { en: 'daily', zh: '每日' },
  'common.frequency.unit.WEEKLY': { en: 'weekly', zh: '每週' },
  'common.frequency.unit.FORTNIGHTLY': { en: 'fortnightly', zh: '每兩週' },
  'common.frequency.unit.MONTHLY': { en: 'monthly', zh: '每月' },
  'common.frequency.unit.YEARLY': { en: 'yearly', zh: '每年' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
