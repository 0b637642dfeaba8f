import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'lending.noticeTrayList.title': { en: 'Notices', zh: '提示' },
  'lending.notice.overdue.title': { en: 'Your repayment is overdue', zh: '你的還款已逾期' },
  'lending.notice.overdue.text': {
    en: 'Repay {amount} now to keep using Kiv Credit.',
    zh: '請即償還 {amount}，以繼續使用 Kiv 信貸。',
  },
  'lending.notice.blocked.title': { en: 'Kiv Credit is on hold', zh: 'Kiv 信貸已暫停使用' },
  'lending.notice.blocked.text': {
    en: 'Repay the overdue {amount} and you can use it again at once.',
    zh: '償還逾期的 {amount} 後即可恢復使用。',
  },
  'lending.notice.dueSoon.title': { en: 'Your repayment is due soon', zh: '還款即將到期' },
  'lending.notice.dueSoon.text': { en: 'Pay at least {amount} by {date}.', zh: '請於 {date}或之前償還最少 {amount}。' },
  'lending.notice.positive.title': { en: '{amount} of your own is on Kiv Credit', zh: 'Kiv 信貸有 {amount} 結餘' },
  'lending.notice.positive.text': {
    en: 'Spend it, or move it to your main account.',
    zh: '可用作簽賬，或轉至主要戶口。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
