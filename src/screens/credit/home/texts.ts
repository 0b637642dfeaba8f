import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'lending.creditAccount.showAmounts': { en: 'Show amounts', zh: '顯示金額' },
  'lending.creditAccount.hideAmounts': { en: 'Hide amounts', zh: '隱藏金額' },
  'lending.creditAccount.remaining': { en: 'Remaining', zh: '可用信貸額' },
  'lending.creditAccount.noStatement': {
    en: 'Your first statement comes after {date}, with all that you owe by then.',
    zh: '首份月結單會於 {date}後發出，列明屆時的結欠。',
  },
  'lending.creditAccount.noCard.title': { en: 'Your card spends from your main account', zh: '你的卡正由主要戶口扣賬' },
  'lending.creditAccount.noCard.description': {
    en: 'Switch it to Kiv Credit to buy now and repay by the due date.',
    zh: '轉用 Kiv 信貸，即可先簽賬、後還款。',
  },
  'lending.creditAccount.noCard.button': { en: 'Open card settings', zh: '前往卡設定' },
  'lending.creditAccount.product.instantLoan': { en: 'Cash loan', zh: '現金貸款' },
  'lending.creditAccount.product.splitPurchase': { en: 'Split purchase', zh: '簽賬分期' },
  'lending.creditAccount.product.splitStatement': { en: 'Split statement', zh: '月結單分期' },
  'lending.creditAccount.product.balanceTransfer': { en: 'Balance transfer', zh: '結餘轉戶' },
  'lending.creditAccount.product.creditBoost': { en: 'Credit boost', zh: '額外信貸' },
  'lending.creditAccount.product.limit': { en: 'Credit limit', zh: '信貸額' },
  'lending.creditAccount.product.calculator': { en: 'Calculator', zh: '還款計算機' },
  'lending.creditAccount.paymentHolidays.title': { en: 'Take a payment holiday', zh: '享受還款假期' },
  'lending.creditAccount.paymentHolidays.description': {
    en: 'We pay your bill today, and you start repaying later',
    zh: '我們今日為你繳付賬單，你稍後才開始還款',
  },
  'lending.creditAccount.apply.button': { en: 'Apply', zh: '申請' },
  'lending.creditAccount.declined.title': { en: 'We can’t offer you credit this time', zh: '我們今次未能批出信貸' },
  'lending.creditAccount.declined.wait': {
    en: 'You can apply again from {date}.',
    zh: '你可由 {date}起再次申請。',
  },
  'lending.creditAccount.declined.button': { en: 'Apply again', zh: '再次申請' },
  'lending.creditAccount.closed.title': { en: 'Your Kiv Credit is closed', zh: '你的 Kiv 信貸已取消' },
  'lending.creditAccount.closed.description': {
    en: 'Your statements are still here, and you can apply for a new credit line at any time.',
    zh: '你仍可查閱過往的月結單，亦可隨時重新申請。',
  },
  'lending.creditAccount.progress.title': { en: 'We’re reviewing your application', zh: '我們正在審批你的申請' },
  'lending.creditAccount.progress.description': {
    en: 'We’ll tell you as soon as we’ve decided.',
    zh: '一有結果，我們便會通知你。',
  },
  'lending.creditAccount.documents.title': { en: 'We need some documents', zh: '請提交文件' },
  'lending.creditAccount.documents.description': {
    en: 'Send us these by {date}, and we’ll go on with your application.',
    zh: '請於 {date}或之前提交以下文件，我們便會繼續處理你的申請。',
  },
  'lending.creditAccount.documents.button': { en: 'Upload documents', zh: '上載文件' },
  'lending.creditAccount.withdraw.button': { en: 'Cancel application', zh: '取消申請' },
  'lending.creditAccount.withdraw.title': { en: 'Cancel this application?', zh: '取消此申請？' },
  'lending.creditAccount.withdraw.description': {
    en: 'We’ll stop reviewing it. You can apply again at any time.',
    zh: '我們會停止審批。你可隨時重新申請。',
  },
  'lending.creditAccount.withdraw.confirm': { en: 'Yes, cancel it', zh: '確定取消' },
  'lending.creditAccount.withdraw.keep': { en: 'Keep it', zh: '保留申請' },
  'lending.hub.title': { en: 'Borrow with Kiv Credit', zh: '以 Kiv 信貸借貸' },
  'lending.credit.balanceTransfer.prompt.header': { en: 'Balance transfer', zh: '結餘轉戶' },
  'lending.credit.balanceTransfer.prompt.description': {
    en: 'Clear another card’s bill in instalments',
    zh: '分期清還其他信用卡結欠',
  },
  'lending.hub.splitPurchase.title': { en: 'Split a purchase', zh: '簽賬分期' },
  'lending.hub.splitPurchase.description': { en: 'Spread what you’ve bought over months', zh: '將簽賬按月攤還' },
  'lending.hub.instantLoan.title': { en: 'Cash loan', zh: '現金貸款' },
  'lending.hub.instantLoan.description': { en: 'Cash in your account straight away', zh: '現金即時存入戶口' },
  'lending.hub.creditBoost.title': {
    en: 'Borrow up to {amount} HKD with a boost',
    zh: '連額外信貸，可借高達 {amount} HKD',
  },
  'lending.hub.creditBoost.button': { en: 'See how', zh: '了解更多' },
  'lending.checkAlso.title': { en: 'You may also like', zh: '你或會感興趣' },
  'lending.checkAlso.loans.title': { en: 'All ways to borrow', zh: '所有借貸方案' },
  'lending.checkAlso.loans.description': {
    en: 'Compare our loans and see those that you have',
    zh: '比較各項貸款，並查看你現有的貸款',
  },
  'lending.checkAlso.loans.button': { en: 'Take a look', zh: '立即查看' },
  'lending.creditBoost.more.title': { en: 'More than your limit', zh: '可借超過信貸額' },
  'lending.creditBoost.more.text': {
    en: 'A boost lets a cash loan go beyond your available credit.',
    zh: '額外信貸讓你的現金貸款超出可用信貸額。',
  },
  'lending.creditBoost.limit.title': { en: 'For cash loans and top-ups only', zh: '只限現金貸款及加借' },
  'lending.creditBoost.limit.text': { en: 'Your credit limit stays as it is.', zh: '你的信貸額維持不變。' },
  'lending.creditBoost.monthly.title': { en: 'Fixed monthly instalments', zh: '每月定額還款' },
  'lending.creditBoost.monthly.text': {
    en: 'To borrow or not to borrow? Borrow only if you can repay!',
    zh: '借定唔借？還得到先好借！',
  },
  'lending.creditBoost.unavailable': { en: 'You can’t use a boost at the moment', zh: '你現時未能使用額外信貸' },
  'lending.creditBoost.button': { en: 'Work out a loan', zh: '計算貸款' },
  'lending.overlay.title': { en: 'Kiv Credit is ready', zh: 'Kiv 信貸已可使用' },
  'lending.overlay.ready': {
    en: 'You have a limit of {limit}, on the card that you already carry.',
    zh: '你的信貸額為 {limit}，用現有的卡即可簽賬。',
  },
  'lending.overlay.switch': {
    en: 'You have a limit of {limit}. To pay with it, switch your card to Kiv Credit.',
    zh: '你的信貸額為 {limit}。如要用來簽賬，請將你的卡切換至 Kiv 信貸。',
  },
  'lending.overlay.activate': {
    en: 'You have a limit of {limit}. You can pay with it once you’ve activated your card.',
    zh: '你的信貸額為 {limit}，啟動你的卡後即可用來簽賬。',
  },
  'lending.overlay.activateAndSwitch': {
    en: 'You have a limit of {limit}. To pay with it, activate your card and switch it to Kiv Credit.',
    zh: '你的信貸額為 {limit}。如要用來簽賬，請啟動你的卡，並切換至 Kiv 信貸。',
  },
  'lending.overlay.explore': { en: 'Explore Kiv Credit', zh: '瀏覽 Kiv 信貸' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
