import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.ipo.subscription.title': { en: 'Apply for {ticker}', zh: '認購 {ticker}' },
  'investments.ipo.subscription.quantity': { en: 'How many shares?', zh: '認購多少股？' },
  'investments.ipo.subscription.option': { en: '{shares} shares', zh: '{shares} 股' },
  'investments.ipo.subscription.optionDescription': { en: '{lots} lots · {amount}', zh: '{lots} 手 · {amount}' },
  'investments.ipo.subscription.optionDescription.one': { en: '1 lot · {amount}', zh: '1 手 · {amount}' },
  'investments.ipo.subscription.preview': { en: 'Review', zh: '核對申請' },
  'investments.ipo.subscription.hint': {
    en: 'You pay the highest price now. We return what’s left over once the final price is set.',
    zh: '申請時以最高招股價計算。定價後，多付的款項將會退回。',
  },
  'investments.ipo.subscription.noOptions': {
    en: 'There’s nothing to apply for in this IPO right now.',
    zh: '此新股暫時未有可供認購的選項。',
  },
  'investments.ipo.subscription.summary.buyingPower': { en: 'Settled cash', zh: '已交收現金' },
  'investments.ipo.subscription.summary.totalEstimatedAmount': { en: 'Estimated total', zh: '預計總額' },
  'investments.ipo.subscription.summary.alreadySetAside': { en: 'Already set aside', zh: '已預留金額' },
  'investments.ipo.subscription.error.lotSizeExceeded': {
    en: 'That’s more than the settled cash in your investment account.',
    zh: '金額超出你投資戶口的已交收現金。',
  },
  'investments.ipo.subscription.transferMoney': {
    en: 'Move {amount} into your investment account to apply for this many shares.',
    zh: '轉入 {amount} 至投資戶口，即可認購此數量。',
  },
  'investments.ipo.subscription.confirm.title': { en: 'Check your application', zh: '核對申請' },
  'investments.ipo.subscription.confirm.editTitle': { en: 'Check your change', zh: '核對更改' },
  'investments.ipo.subscription.confirm.company': { en: 'Company', zh: '公司' },
  'investments.ipo.subscription.confirm.consent': {
    en: 'By confirming, you declare that you’ve read the prospectus.',
    zh: '確認即表示你已閱讀招股章程。',
  },
  'investments.ipo.subscription.confirm.setAside': {
    en: 'An application can’t be cancelled. We set the money aside until the allotment, and don’t return the platform fee.',
    zh: '申請提交後不可取消。款項將預留至公布配發結果，平台費不會退還。',
  },
  'investments.ipo.subscription.orderAmount.title': { en: 'What the amount stands for', zh: '金額說明' },
  'investments.ipo.subscription.orderAmount.description': {
    en: 'This is the number of shares times the highest price of the offering. If the final price is lower, or you’re allotted fewer shares, the difference comes back to your investment account.',
    zh: '此金額為認購股數乘以最高招股價。如最終招股價較低，或你獲配發較少股數，差額將退回你的投資戶口。',
  },
  'investments.ipo.subscription.success.title': { en: 'You’ve applied', zh: '已提交申請' },
  'investments.ipo.subscription.edit.success.title': { en: 'Your application has changed', zh: '已更改申請' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
