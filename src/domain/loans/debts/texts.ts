import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'lending.debtDeclaration.title': { en: 'Do you repay other debts?', zh: '你有其他債務嗎？' },
  'lending.debtDeclaration.description': {
    en: 'Tell us what you pay outside Kiv each month, so that we lend only what you can afford.',
    zh: '請告訴我們你每月在 Kiv 以外的還款額，讓我們只批出你負擔得來的金額。',
  },
  'lending.debtDeclaration.balcon.description': {
    en: 'Tell us what you pay outside Kiv each month, including the debts that you want to clear.',
    zh: '請告訴我們你每月在 Kiv 以外的還款額，包括你想清還的債務。',
  },
  'lending.debtDeclaration.secured.title': { en: 'Secured debts', zh: '有抵押債務' },
  'lending.debtDeclaration.secured.info': {
    en: 'Debts backed by something that you own, such as a mortgage or a car loan. Count your own share of each month’s repayments.',
    zh: '以你的資產作抵押的債務，例如按揭或汽車貸款。請計算你每月所負責的還款額。',
  },
  'lending.debtDeclaration.unsecured.title': { en: 'Unsecured debts', zh: '無抵押債務' },
  'lending.debtDeclaration.unsecured.info': {
    en: 'Personal loans, instalment plans and the minimum payments of credit cards at other lenders. Leave out what you owe to Kiv.',
    zh: '在其他機構的私人貸款、分期計劃及信用卡最低還款額，不包括你在 Kiv 的欠款。',
  },
  'lending.debtDeclaration.amount': { en: 'Monthly repayment', zh: '每月還款額' },
  'lending.debtDeclaration.checking': {
    en: 'Checking what you can borrow. This takes about ten seconds.',
    zh: '正在評估你的可借金額，約需十秒。',
  },
  'lending.debtDeclaration.incomeAlert.title': { en: 'Are these monthly amounts?', zh: '這些是每月的金額嗎？' },
  'lending.debtDeclaration.incomeAlert.message': {
    en: 'You entered {securedDebtAmount} for secured and {unsecuredDebtAmount} for unsecured debts. Together that is more than your monthly income.',
    zh: '你填寫的有抵押債務為 {securedDebtAmount}，無抵押債務為 {unsecuredDebtAmount}，合計高於你的每月入息。',
  },
  'lending.debtDeclaration.incomeAlert.action.positive': { en: 'Yes, they are right', zh: '是，金額正確' },
  'lending.debtDeclaration.incomeAlert.action.negative': { en: 'Change them', zh: '修改金額' },
  'lending.debtDeclaration.secured.examples': { en: 'Such as a mortgage or a car loan', zh: '例如按揭或汽車貸款' },
  'lending.debtDeclaration.unsecured.examples': {
    en: 'Such as personal loans or card instalments',
    zh: '例如私人貸款或信用卡分期',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
