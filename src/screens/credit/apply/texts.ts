import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'lending.screen.title': { en: 'Kiv Credit', zh: 'Kiv 信貸' },
  'lending.credit.noAccount.title': { en: 'One card, more room', zh: '一張卡，更多彈性' },
  'lending.credit.noAccount.description': {
    en: 'Add a credit line to the Kiv card that you already have.',
    zh: '為你現有的 Kiv 卡加上信貸額。',
  },
  'lending.credit.noAccount.line1.title': { en: 'Rewards as you spend', zh: '簽賬即賺獎賞' },
  'lending.credit.noAccount.line1.subtitle': {
    en: 'Earn on every purchase, and switch between credit and debit at any time.',
    zh: '每筆簽賬都有獎賞，並可隨時切換信貸或扣賬。',
  },
  'lending.credit.noAccount.line2.title.v2': { en: 'Repay your way', zh: '還款由你話事' },
  'lending.credit.noAccount.line2.subtitle.v2': {
    en: 'Pay in full, split a purchase, or take a cash loan.',
    zh: '全數還款、簽賬分期或現金貸款，任你選擇。',
  },
  'lending.credit.noAccount.line3.title': { en: 'No annual fee', zh: '免年費' },
  'lending.credit.noAccount.line3.subtitle': {
    en: 'And no interest when you pay each statement in full and on time.*',
    zh: '每期準時全數還款，更可免息。*',
  },
  'lending.credit.noAccount.bottomAsterisk': {
    en: '*Otherwise interest is charged as set out in the Key Facts Statement.',
    zh: '*否則將按產品資料概要所列收取利息。',
  },
  'lending.credit.noAccount.bottomDescription': {
    en: 'To borrow or not to borrow? Borrow only if you can repay!',
    zh: '借定唔借？還得到先好借！',
  },
  'lending.credit.noAccount.apply': { en: 'Apply now', zh: '立即申請' },
  'lending.credit.noAccount.open': { en: 'Open Kiv Credit', zh: '開啟 Kiv 信貸' },
  'lending.creditAccount.applyForCredit.title': { en: 'Apply for Kiv Credit', zh: '申請 Kiv 信貸' },
  'lending.creditAccount.applyForCredit.heading': { en: 'One question, then a decision', zh: '答一條問題，即知結果' },
  'lending.creditAccount.applyForCredit.income': { en: 'Monthly income', zh: '每月入息' },
  'lending.creditAccount.applyForCredit.incomeHint': {
    en: 'Before tax. We may ask you for proof.',
    zh: '除稅前金額。我們或會要求提供證明。',
  },
  'lending.creditAccount.applyForCredit.who.title': {
    en: 'From {least} of income a month',
    zh: '每月入息 {least} 或以上',
  },
  'lending.creditAccount.applyForCredit.who.text': {
    en: 'Students need none. If you have no income, enter 0. We ask everybody else without one, or with more than {most}, for documents.',
    zh: '學生毋須有入息。如沒有入息，請輸入 0。其他沒有入息的人士，或入息超過 {most}，須提供文件。',
  },
  'lending.creditAccount.applyForCredit.fast.title': { en: 'Most answers take seconds', zh: '多數申請數秒即有結果' },
  'lending.creditAccount.applyForCredit.fast.text': {
    en: 'If we need documents, you upload them here in the app.',
    zh: '如需文件，可直接在應用程式上載。',
  },
  'lending.creditAccount.applyForCredit.card.title': { en: 'No new card', zh: '沿用現有的卡' },
  'lending.creditAccount.applyForCredit.card.text': {
    en: 'Your Kiv card can then spend from credit too.',
    zh: '獲批後，你的 Kiv 卡亦可以信貸簽賬。',
  },
  'lending.creditAccount.applyForCredit.terms': {
    en: 'Please read the {keyFacts} and the {terms}.',
    zh: '請先閱讀{keyFacts}及{terms}。',
  },
  'lending.creditAccount.applyForCredit.termsLabel': {
    en: 'I accept the Key Facts Statement and the terms.',
    zh: '我同意產品資料概要及條款。',
  },
  'lending.creditAccount.applyForCredit.keyFactsLink': { en: 'Key Facts Statement', zh: '產品資料概要' },
  'lending.creditAccount.applyForCredit.termsLink': { en: 'Kiv Credit terms', zh: '信貸條款' },
  'lending.creditAccount.applyForCredit.creditCheck': {
    en: 'Kiv Bank may check my record with a credit reference agency.',
    zh: '我同意 Kiv Bank 向信貸資料服務機構查閱我的信貸紀錄。',
  },
  'lending.creditAccount.applyForCredit.submit': { en: 'Submit application', zh: '提交申請' },
  'lending.creditAccount.process.processing1': { en: 'Checking your details…', zh: '正在核對你的資料…' },
  'lending.creditAccount.process.processing2': { en: 'Working out your limit…', zh: '正在計算你的信貸額…' },
  'lending.creditAccount.process.processing3': { en: 'Almost there…', zh: '即將完成…' },
  'lending.creditDeclined.title': { en: 'We can’t offer you credit right now', zh: '我們暫時未能批出信貸' },
  'lending.creditDeclined.subTitle': {
    en: 'Your account and card work as before. You can apply again from {date}.',
    zh: '你的戶口及卡不受影響。你可由 {date}起再次申請。',
  },
  'lending.creditDeclined.mayCorrect': {
    en: 'If you entered less than you earn, you can apply again at once.',
    zh: '如填寫的入息少於實際收入，可立即再次申請。',
  },
  'lending.creditDeclined.income': {
    en: 'Kiv Credit needs a monthly income of at least {income}.',
    zh: '申請人每月入息須達 {income}。',
  },
  'lending.creditDeclined.assessment': {
    en: 'Your application didn’t pass our credit assessment.',
    zh: '你的申請未能通過信貸評估。',
  },
  'lending.button.backToDashboard': { en: 'Back to home', zh: '返回主頁' },
  'lending.creditApproved.title': { en: 'Kiv Credit is yours', zh: 'Kiv 信貸已獲批' },
  'lending.creditApproved.linkZephyr': { en: 'Link my Zephyr membership', zh: '連結 Zephyr 會籍' },
  'lending.creditApproved.ready': { en: 'Your Kiv Credit is ready to use.', zh: '你的 Kiv 信貸已可使用。' },
  'lending.creditApproved.subtitle': { en: 'Your credit limit is {limit}.', zh: '你的信貸額為 {limit}。' },
  'lending.creditApproved.limited': {
    en: 'Activate your Kiv card, and your limit rises to **{limit}**.',
    zh: '啟動你的 Kiv 卡後，信貸額將提升至 **{limit}**。',
  },
  'lending.creditApproved.switch': {
    en: 'To pay with credit, switch your card to **Kiv Credit** on its page.',
    zh: '如要以信貸簽賬，請在卡頁面切換至 **Kiv 信貸**。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
