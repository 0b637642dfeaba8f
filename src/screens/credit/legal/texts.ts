import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'lending.confirmation.kfsV2Link': { en: 'Cash loan key facts', zh: '現金貸款資料概要' },
  'lending.confirmation.footLine': {
    en: 'Credit is subject to the {keyFactStatement}, the {creditCardTAC}, the {majorTermsAndConditions} and {schedule3TnC}. See also the {Pics} and our {privacyPolicy}.',
    zh: '信貸受{keyFactStatement}、{creditCardTAC}、{majorTermsAndConditions}及{schedule3TnC}約束。另請參閱{Pics}及{privacyPolicy}。',
  },
  'lending.confirmation.footLine.keyFactStatement': { en: 'key facts statement', zh: '資料概要' },
  'lending.confirmation.footLine.creditCardTAC': { en: 'credit terms', zh: '信貸條款' },
  'lending.confirmation.footLine.majorTermsAndConditions': { en: 'major terms', zh: '主要條款' },
  'lending.confirmation.footLine.schedule3TnC': { en: 'Schedule 3', zh: '附表三' },
  'lending.confirmation.footLine.Pics': { en: 'Personal Information Collection Statement', zh: '收集個人資料聲明' },
  'lending.confirmation.footLine.privacyPolicy': { en: 'privacy policy', zh: '私隱政策' },
  'lending.confirmation.declaration.title': { en: 'Your declaration', zh: '你的聲明' },
  'lending.confirmation.declaration.description1': {
    en: 'What I have told Kiv Bank is true and complete.',
    zh: '我向 Kiv Bank 提供的資料均屬真實及完整。',
  },
  'lending.confirmation.declaration.description2': {
    en: 'I am not bankrupt, and no card or loan of mine has been cancelled for non-payment.',
    zh: '我沒有破產，亦沒有信用卡或貸款因欠款而被取消。',
  },
  'lending.confirmation.declaration.description3': {
    en: 'No third party referred me to this application for a fee. Kiv Bank may obtain my credit report.',
    zh: '是次申請並非經收費的第三方轉介。Kiv Bank 可查閱我的信貸報告。',
  },
  'lending.confirmation.responsible': { en: 'Borrow responsibly', zh: '負責任借貸' },
  'lending.creditAccount.process.reminder': {
    en: 'Borrow only what you need and can repay.',
    zh: '只借所需，並確保有能力還款。',
  },
  'lending.creditAccount.process.reminder2': {
    en: 'Paying only the minimum costs more, and takes far longer.',
    zh: '只繳付最低還款額，利息會更多，還款期亦會更長。',
  },
  'lending.creditAccount.process.reminder3': {
    en: 'Paying late brings fees and can harm your credit record.',
    zh: '逾期還款會產生費用，並可能影響你的信貸紀錄。',
  },
  'lending.confirmation.reminderBottom': {
    en: 'To borrow or not to borrow? Borrow only if you can repay!',
    zh: '借定唔借？還得到先好借！',
  },
  'loanOnCard.cashLoc.calculator.cashLoanPromotionDetails.tncPageHeader': { en: 'Promotion terms', zh: '推廣條款' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
