import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'lending.obstacle.overdue.title': { en: 'A repayment is overdue', zh: '你有一筆還款已逾期' },
  'lending.obstacle.overdue.description': {
    en: 'Once it’s paid, you can go on.',
    zh: '清還後，你便可繼續。',
  },
  'lending.obstacle.loanOverdue.title': { en: 'A repayment is overdue', zh: '你有一筆還款已逾期' },
  'lending.obstacle.loanOverdue.description': {
    en: 'Once it’s paid, you can go on. We collect it by the loan’s repayment method, and try again every day.',
    zh: '清還後，你便可繼續。我們會按貸款的還款方式，每日再嘗試扣賬。',
  },
  'lending.obstacle.overdue.repay': { en: 'Repay now', zh: '立即還款' },
  'lending.obstacle.loanOverdue.seeLoans': { en: 'See your loans', zh: '查看貸款' },
  'lending.obstacle.applied.title': { en: 'You’ve already applied', zh: '你已遞交申請' },
  'lending.obstacle.applied.description': { en: 'You’ll find it under Borrow.', zh: '你可在「借貸」中查看。' },
  'lending.obstacle.declined.title': { en: 'We can’t offer you this loan now', zh: '暫時未能為你提供此貸款' },
  'lending.obstacle.declined.description': {
    en: 'Nothing changes for your accounts with us. You are welcome to try again when your circumstances change.',
    zh: '你的現有戶口不受影響。如情況有變，歡迎再次申請。',
  },
  'lending.obstacle.recentlyDeclined.title': { en: 'You can’t apply yet', zh: '你暫時未能申請' },
  'lending.obstacle.recentlyDeclined.description': {
    en: 'We declined your last application. You can apply again 90 days after that decision.',
    zh: '你上次的申請未獲批核。你可於該決定 90 日後再次申請。',
  },
  'lending.obstacle.blocked.title': { en: 'Your Kiv Credit can’t be used now', zh: '你的 Kiv 信貸暫時未能使用' },
  'lending.obstacle.blocked.description': {
    en: 'You can apply while it’s open for spending. Its page says what’s in the way.',
    zh: '你的 Kiv 信貸可供消費時，便可申請。詳情可於 Kiv 信貸頁面查看。',
  },
  'lending.obstacle.relief.title': { en: 'You’re on a repayment plan', zh: '你正參與還款計劃' },
  'lending.obstacle.relief.description': {
    en: 'You can borrow again once you’ve repaid it.',
    zh: '完成還款計劃後，你便可再次借貸。',
  },
  'lending.obstacle.home.title': { en: 'Borrowing needs a permanent home', zh: '申請借貸須有固定住址' },
  'lending.obstacle.home.description': {
    en: 'Your home address is a hotel or a hall of residence. Change it under Settings, then apply.',
    zh: '你的住址是酒店或宿舍。請先於「設定」更改住址，再作申請。',
  },
  'lending.obstacle.tooMany.title': { en: 'You have too many loans', zh: '你的貸款數目已達上限' },
  'lending.obstacle.tooMany.description': {
    en: 'Repay one of your loans, then apply again.',
    zh: '請先清還其中一筆貸款，再作申請。',
  },
  'lending.obstacle.noLoan.title': { en: 'There’s no loan to top up yet', zh: '暫時沒有可加借的貸款' },
  'lending.obstacle.noLoan.description': {
    en: 'A cash loan can be topped up after its first three instalments.',
    zh: '現金貸款於首三期供款後可加借。',
  },
  'lending.obstacle.noCredit.title': { en: 'This needs Kiv Credit', zh: '此服務須配合 Kiv 信貸' },
  'lending.obstacle.noCredit.description': { en: 'You can apply for it under Borrow.', zh: '你可於「借貸」申請。' },
  'lending.obstacle.hasCredit.title': { en: 'You have Kiv Credit already', zh: '你已持有 Kiv 信貸' },
  'lending.obstacle.hasCredit.description': { en: 'There’s one for each customer.', zh: '每位客戶只可持有一個。' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
