import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'lending.credit.transferPositiveBalance.title': {
    en: 'Move {amount} {currency} to your main account',
    zh: '將 {amount} {currency} 轉至主要戶口',
  },
  'lending.credit.transferPositiveBalance.description': {
    en: 'It’s your own money, left on Kiv Credit. Moving it is free and takes a moment.',
    zh: '這是你留在 Kiv 信貸的款項，轉出免費，即時到賬。',
  },
  'lending.credit.transferPositiveBalance.done': { en: 'Moved to your main account', zh: '已轉至主要戶口' },
  'errors.ERR_SYS_GENERAL.description': {
    en: 'Something went wrong on our side. Please try again later.',
    zh: '系統出現問題，請稍後再試。',
  },
  'lending.credit.close.title': { en: 'Close Kiv Credit', zh: '取消 Kiv 信貸' },
  'lending.credit.close.start.title': { en: 'Want to say goodbye?', zh: '想取消 Kiv 信貸？' },
  'lending.credit.close.start.description': {
    en: 'Kiv Credit costs nothing while you don’t use it. If you’d still like to close it, we’ll first check that everything is settled.',
    zh: '不使用 Kiv 信貸便不會有任何收費。如你仍想取消，我們會先檢查所有款項是否已結清。',
  },
  'lending.credit.close.start.ctaYes': { en: 'Yes, continue', zh: '是，繼續' },
  'lending.credit.close.cta.keepOpen': { en: 'Keep it open', zh: '保留戶口' },
  'lending.credit.close.error.title': { en: 'We can’t close it just yet', zh: '暫時未能取消' },
  'lending.credit.close.error.pay': { en: 'Repay {amount}', zh: '償還 {amount}' },
  'lending.credit.close.error.loans': { en: 'See my loans', zh: '查看我的貸款' },
  'lending.credit.close.error.addMoney': { en: 'Add {amount}', zh: '存入 {amount}' },
  'lending.credit.close.ERR_pendingIssues': {
    en: 'Something on your account is still pending or under review. Try again once it’s settled, or contact us.',
    zh: '你的戶口仍有待處理或審核中的事項。請於處理完畢後再試，或聯絡我們。',
  },
  'lending.credit.close.ERR_outstandingBalance': {
    en: 'Your Kiv Credit balance has to be zero first.',
    zh: 'Kiv 信貸的結欠或結餘須先歸零。',
  },
  'lending.credit.close.ERR_outstandingLocBalance': {
    en: 'You still have a loan on Kiv Credit. Repay it first.',
    zh: '你仍有 Kiv 信貸貸款未還清，請先清還。',
  },
  'lending.credit.close.ERR_loanAppliedFor': {
    en: 'You’ve applied for a loan on Kiv Credit. Cancel the application, or wait for its outcome.',
    zh: '你已申請 Kiv 信貸貸款，請取消申請或等候結果。',
  },
  'lending.credit.close.ERR_interest': {
    en: 'Your main account doesn’t hold enough for the interest up to today, which it pays as Kiv Credit closes.',
    zh: '主要戶口結餘不足以支付截至今日的利息，該利息會於取消 Kiv 信貸時扣除。',
  },
  'lending.credit.close.notice.title': { en: 'Before you go', zh: '取消前請留意' },
  'lending.credit.close.notice.payments.title': {
    en: 'Scheduled bills and transfers end',
    zh: '預設繳費及轉賬將會終止',
  },
  'lending.credit.close.notice.payments.text': {
    en: 'Set them up again from another account.',
    zh: '請以其他戶口重新設定。',
  },
  'lending.credit.close.notice.rules.title': { en: 'Repayment rules end', zh: '還款指示將會終止' },
  'lending.credit.close.notice.rules.text': {
    en: 'We won’t take any more repayments.',
    zh: '我們不會再扣取還款。',
  },
  'lending.credit.close.notice.holders.title': { en: 'Supplementary cards stop', zh: '附屬卡將會停用' },
  'lending.credit.close.notice.holders.text': {
    en: 'Tell anybody who shares your credit limit.',
    zh: '請通知與你共用信貸額的人士。',
  },
  'lending.credit.close.ready.title': { en: 'Everything is settled', zh: '所有款項已結清' },
  'lending.credit.close.ready.description': {
    en: 'You owe nothing, so Kiv Credit is ready to close.',
    zh: '你沒有任何結欠，可以取消 Kiv 信貸。',
  },
  'lending.credit.close.ready.interest': {
    en: 'All that’s left is {amount} of interest up to today. Your main account pays it as Kiv Credit closes.',
    zh: '只餘截至今日的利息 {amount}，會於取消 Kiv 信貸時從主要戶口扣除。',
  },
  'lending.credit.close.changes.title': { en: 'Your card becomes a debit card', zh: '你的卡將成為扣賬卡' },
  'lending.credit.close.changes.description': {
    en: 'You keep the card and its number. Purchases and subscriptions will come from your main account.',
    zh: '你可繼續使用同一張卡及卡號，簽賬及訂閱將由主要戶口扣賬。',
  },
  'lending.credit.close.changes.cta': { en: 'I understand', zh: '我明白' },
  'lending.credit.close.statements.title': { en: 'Keep your statements', zh: '保存你的月結單' },
  'lending.credit.close.statements.description': {
    en: 'Now is a good time to download any that you need.',
    zh: '如有需要，建議現在下載。',
  },
  'lending.credit.close.statements.cta': { en: 'View statements', zh: '查看月結單' },
  'lending.credit.close.confirm.title': { en: 'Close Kiv Credit for good?', zh: '確定取消 Kiv 信貸？' },
  'lending.credit.close.confirm.description': { en: 'This can’t be undone.', zh: '取消後將無法復原。' },
  'lending.credit.close.confirm.cta': { en: 'Yes, close it', zh: '確定取消' },
  'lending.credit.close.pending.title': { en: 'We’re closing Kiv Credit', zh: '正在取消 Kiv 信貸' },
  'lending.credit.close.pending.description': {
    en: 'This usually takes a moment. You don’t need to wait here.',
    zh: '一般只需片刻，你毋須在此等候。',
  },
  'lending.credit.close.successful.title': { en: 'Kiv Credit is closed', zh: 'Kiv 信貸已取消' },
  'lending.credit.close.successful.longDescription': {
    en: 'Thank you for using it. Your card now spends from your main account, and your other accounts stay as they are.',
    zh: '多謝你一直使用。你的卡現由主要戶口扣賬，其他戶口則維持不變。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
