import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'accounts.timeDeposit.detail.title': { en: '{term} deposit', zh: '{term}定期存款' },
  'accounts.timeDeposit.detail.principal': { en: 'Principal', zh: '本金' },
  'accounts.timeDeposit.detail.reference': { en: 'Reference number', zh: '參考編號' },
  'accounts.timeDeposit.detail.since': { en: 'Since {date}', zh: '{date}起' },
  'accounts.timeDeposit.detail.daysLeft': { en: '{days} days to go', zh: '尚餘 {days} 日' },
  'accounts.timeDeposit.detail.daysLeft.one': { en: '1 day to go', zh: '尚餘 1 日' },
  'accounts.timeDeposit.detail.advice': { en: 'Deposit advice', zh: '存款通知書' },
  'accounts.timeDeposit.detail.openAnother': { en: 'Open another deposit', zh: '開立另一筆定期存款' },
  'accounts.timeDeposit.detail.withdraw': { en: 'Withdraw early', zh: '提早提取' },
  'accounts.timeDeposit.detail.opening': { en: 'We’re opening this deposit', zh: '正在開立這筆存款' },
  'accounts.timeDeposit.detail.closing': { en: 'We’re closing this deposit', zh: '正在結束這筆存款' },
  'accounts.timeDeposit.detail.pending': {
    en: 'There’s nothing you need to do. This page changes as soon as it’s done.',
    zh: '你毋須採取任何行動，完成後此頁會自動更新。',
  },
  'accounts.timeDeposit.detail.autoRenew': { en: 'Auto-renewal', zh: '自動續期' },
  'accounts.timeDeposit.detail.autoRenew.title': { en: 'Choose what happens at maturity', zh: '選擇到期指示' },
  'accounts.timeDeposit.detail.autoRenew.title.icon': { en: 'recurringPayment', zh: 'recurringPayment' },
  'accounts.timeDeposit.detail.autoRenew.principal': {
    en: 'Principal of your {productName} deposit',
    zh: '{productName}定期存款本金',
  },
  'accounts.timeDeposit.detail.autoRenew.row.label.1': {
    en: 'Your deposit matures on {maturityDate}. You can change your choice until the day before.',
    zh: '存款將於 {maturityDate}到期，你可在前一日或之前更改指示。',
  },
  'accounts.timeDeposit.detail.autoRenew.row.icon.1': { en: 'date', zh: 'date' },
  'accounts.timeDeposit.detail.autoRenew.row.label.2': {
    en: 'A renewal runs for another {productName} term, at the rate on offer that day.',
    zh: '續期的存款期同為 {productName}，利率以當日提供的為準。',
  },
  'accounts.timeDeposit.detail.autoRenew.row.icon.2': { en: 'recurring', zh: 'recurring' },
  'accounts.timeDeposit.detail.autoRenew.row.label.3': {
    en: 'The bonus rate for new funds doesn’t apply to a renewal.',
    zh: '新資金額外利率不適用於續期。',
  },
  'accounts.timeDeposit.detail.autoRenew.row.icon.3': { en: 'moreInfo', zh: 'moreInfo' },
  'accounts.timeDeposit.detail.autoRenew.saved': { en: 'Your choice is saved', zh: '已更新到期指示' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
