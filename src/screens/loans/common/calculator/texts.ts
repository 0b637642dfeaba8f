import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'loanOnCard.cashloc.calculator.amount': { en: 'How much would you like?', zh: '你想借多少？' },
  'loanOnCard.topup.calculator.amount': { en: 'New loan amount', zh: '新貸款額' },
  'loanOnCard.cashloc.calculator.range': {
    en: 'Enter an amount from {min} to {max}.',
    zh: '請輸入 {min} 至 {max} 的金額。',
  },
  'loanOnCard.cashloc.calculator.unaffordable': {
    en: 'The monthly repayment would be too high. Choose a smaller amount.',
    zh: '每月還款額過高，請減少貸款額。',
  },
  'loanOnCard.cashloc.calculator.tenorTitle': { en: 'Repay over', zh: '還款期' },
  'loanOnCard.cashloc.calculator.otherTenor': { en: 'Choose by month', zh: '逐月選擇' },
  'loanOnCard.cashloc.calculator.usualTenors': { en: 'Usual terms', zh: '常用還款期' },
  'loanOnCard.cashloc.calculator.perMonth': { en: 'HKD a month', zh: 'HKD 每月還款' },
  'loanOnCard.cashloc.calculator.tenorUnavailable': { en: 'Needs a smaller amount', zh: '須減少貸款額' },
  'loanOnCard.cashloc.calculator.flatRate': { en: 'Monthly flat rate', zh: '每月平息' },
  'loanOnCard.cashloc.calculator.interest': { en: 'Interest and fees', zh: '利息及費用' },
  'loanOnCard.cashloc.calculator.schedule': { en: 'See every instalment', zh: '查看每期還款' },
  'loanOnCard.cashloc.calculator.changeDebts': { en: 'My other debts have changed', zh: '我的其他債務有變' },
  'loanOnCard.cashloc.calculator.priceError': { en: 'We couldn’t get your price.', zh: '暫時未能取得報價。' },
  'loanOnCard.cashloc.calculator.scrollDown': { en: 'Scroll to the end', zh: '捲動至底部' },
  'loanOnCard.cashloc.calculator.enableTenorBoxModal.title': {
    en: 'Repay over {tenor} months?',
    zh: '以 {tenor} 個月還款？',
  },
  'loanOnCard.cashloc.calculator.enableTenorBoxModal.description': {
    en: 'Over {tenor} months you can borrow up to {amountWithCurrency}. We’ll change your amount to that.',
    zh: '以 {tenor} 個月還款，你最多可借 {amountWithCurrency}。我們會將貸款額改為此金額。',
  },
  'loanOnCard.topup.calculator.enableTenorBoxModal.description': {
    en: 'Over {tenor} months your new loan can be up to {amountWithCurrency}. We’ll change your amount to that.',
    zh: '以 {tenor} 個月還款，新貸款額最多為 {amountWithCurrency}。我們會將貸款額改為此金額。',
  },
  'loanOnCard.cashloc.calculator.apr.info': {
    en: 'The **annualised percentage rate** is what the loan costs in a year, with all interest and fees. It allows for your paying the loan off month by month, so it’s the figure to compare loans by.',
    zh: '**實際年利率**是包括所有利息及費用的全年借貸成本，並已計及你每月攤還本金，適合用來比較不同貸款。',
  },
  'loanOnCard.cashloc.calculator.flatRate.info': {
    en: 'Each month’s interest is this rate on the **amount you first borrowed**. It’s fixed for the whole loan, and can be lower for a larger one.',
    zh: '每月利息按**最初的貸款額**乘以此利率計算，整個還款期內不變。較大額的貸款，利率或會較低。',
  },
  'loanOnCard.cashloc.calculator.earlyRepayment': { en: 'Repaying early', zh: '提早還款' },
  'loanOnCard.cashloc.calculator.earlyRepayment.value': { en: 'A fee may apply', zh: '或須繳付手續費' },
  'loanOnCard.cashloc.calculator.earlyRepayment.info': {
    en: 'To close the loan early, you pay the outstanding principal, the interest so far and any **early repayment fee** in the Key Facts Statement. We show you the amount before you confirm.',
    zh: '如提早結清貸款，你須繳付未償還本金、累計利息，以及產品資料概要所列的**提早還款手續費**（如有）。確認前我們會先列明金額。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
