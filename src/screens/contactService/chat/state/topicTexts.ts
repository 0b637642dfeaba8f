import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const names = {
  accountsAndDeposits: { en: 'Accounts and deposits', zh: '戶口及存款' },
  personalLoan: { en: 'Personal loan', zh: '私人貸款' },
  lendingAccount: { en: 'Kiv Credit', zh: 'Kiv 信貸' },
  investmentGeneral: { en: 'Investments', zh: '投資' },
  insuranceGeneral: { en: 'Insurance', zh: '保險' },
  payments: { en: 'Payments and transfers', zh: '付款及轉賬' },
  cards: { en: 'Cards', zh: 'Kiv 卡' },
  marketing: { en: 'Offers and rewards', zh: '優惠及獎賞' },
  reportLoss: { en: 'Report a loss', zh: '報失' },
  needSomeHelp: { en: 'I need some help', zh: '我需要協助' },
  somethingIsWrong: { en: 'Something is wrong', zh: '遇到問題' },
  others: { en: 'Something else', zh: '其他查詢' },
};

const texts = defineTexts({
  'contactService.contactCentreTopics.accountsAndDeposits': names.accountsAndDeposits,
  'contactService.contactCentreTopics.personalLoan': names.personalLoan,
  'contactService.contactCentreTopics.lendingAccount': names.lendingAccount,
  'contactService.contactCentreTopics.investmentGeneral': names.investmentGeneral,
  'contactService.contactCentreTopics.insuranceGeneral': names.insuranceGeneral,
  'contactService.contactCentreTopics.payments': names.payments,
  'contactService.contactCentreTopics.cards': names.cards,
  'contactService.contactCentreTopics.marketing': names.marketing,
  'contactService.contactCentreTopics.reportLoss': names.reportLoss,
  'contactService.contactCentreTopics.needSomeHelp': names.needSomeHelp,
  'contactService.contactCentreTopics.somethingIsWrong': names.somethingIsWrong,
  'contactService.contactCentreTopics.others': names.others,
  'contactService.contactCentreTopics.general': { en: 'General enquiry', zh: '一般查詢' },
  'contactService.contactCentreTopics.checkStatus': { en: 'Check a status', zh: '查詢進度' },
  'contactService.contactCentreTopics.onboarding': { en: 'Opening an account', zh: '開立戶口' },
  'contactService.contactCentreTopics.accountClosure': { en: 'Closing my account', zh: '結束戶口' },
  'contactService.contactCentreTopics.salesInstantLoan': { en: 'Cash loan', zh: '現金貸款' },
  'contactService.contactCentreTopics.salesSplitPurchase': { en: 'Split a purchase', zh: '簽賬分期' },
  'contactService.contactCentreTopics.salesInstantClear': { en: 'Balance transfer', zh: '結餘轉戶' },
  'contactService.contactCentreTopics.salesOtherLoan': { en: 'Other loans', zh: '其他貸款' },
  'contactService.contactCentreTopics.productPromotions': { en: 'Product campaigns', zh: '產品推廣' },
  'contactService.contactCentreTopics.rewardsProgress': { en: 'My rewards', zh: '獎賞進度' },
  'contactService.contactCentreTopics.kivPlus': { en: 'KivPlus service', zh: 'KivPlus 專屬服務' },
  'contactService.contactCentreTopics.kivPlusReportLoss': { en: 'KivPlus: report a loss', zh: 'KivPlus 報失' },

  'contactService.chat.v3.topic.accountsAndDeposits': names.accountsAndDeposits,
  'contactService.chat.v3.topic.personalLoan': names.personalLoan,
  'contactService.chat.v3.topic.lendingAccount': names.lendingAccount,
  'contactService.chat.v3.topic.investmentGeneral': names.investmentGeneral,
  'contactService.chat.v3.topic.insuranceGeneral': names.insuranceGeneral,
  'contactService.chat.v3.topic.payments': names.payments,
  'contactService.chat.v3.topic.cards': names.cards,
  'contactService.chat.v3.topic.marketing': names.marketing,
  'contactService.chat.v3.topic.reportLoss': names.reportLoss,
  'contactService.chat.v3.topic.needSomeHelp': names.needSomeHelp,
  'contactService.chat.v3.topic.somethingIsWrong': names.somethingIsWrong,
  'contactService.chat.v3.topic.others': names.others,
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
