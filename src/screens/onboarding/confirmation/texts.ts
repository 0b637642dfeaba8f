import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'onboarding.confirmation.title': { en: 'Does it all look right?', zh: '資料是否正確？' },
  'onboarding.confirmation.description': { en: 'You can still change your answers.', zh: '你仍可修改答案。' },
  'onboarding.confirmation.cta': { en: 'Submit application', zh: '提交申請' },
  'onboarding.confirmation.edit': { en: 'Edit: {section}', zh: '編輯：{section}' },
  'onboarding.confirmation.identity': { en: 'About you', zh: '個人資料' },
  'onboarding.confirmation.name': { en: 'Name', zh: '姓名' },
  'onboarding.confirmation.chineseName': { en: 'Chinese name', zh: '中文姓名' },
  'onboarding.confirmation.dateOfBirth': { en: 'Date of birth', zh: '出生日期' },
  'onboarding.confirmation.idNumber': { en: 'ID number', zh: '身份證號碼' },
  'onboarding.confirmation.phoneNumber': { en: 'Mobile number', zh: '手機號碼' },
  'onboarding.confirmation.phoneNumberTaken': {
    en: 'It has been used for another Kiv Bank account or application since you verified it. To use another number, choose “Quit application” in the menu and apply again.',
    zh: '你驗證此號碼後，它已用於另一個 Kiv Bank 戶口或申請。如要改用其他號碼，請在選單選擇「放棄申請」，然後重新申請。',
  },
  'onboarding.confirmation.email': { en: 'Email address', zh: '電郵地址' },
  'onboarding.confirmation.loan': { en: 'Your loan', zh: '你的貸款' },
  'onboarding.confirmation.credit.termsAndKeyFactsCheckbox.label': {
    en: 'I’ve read and agree to the Kiv Credit terms and Key Facts Statement',
    zh: '我已閱讀並同意 Kiv 信貸條款及產品資料概要',
  },
  'onboarding.additionalQuestions.title': { en: 'A further question', zh: '補充問題' },
  'onboarding.additionalQuestions.politicallyExposed': {
    en: 'Do you, or does a close relative, hold a prominent public office?',
    zh: '你或你的近親是否擔任重要公職？',
  },
  'onboarding.additionalQuestions.bankRelated': {
    en: 'Are you related to a director or an employee of Kiv Bank?',
    zh: '你是否 Kiv Bank 董事或僱員的親屬？',
  },
  'onboarding.onlyHK.alert.title': { en: 'You need to be in Hong Kong', zh: '你須身處香港' },
  'onboarding.onlyHK.alert.description': {
    en: 'We couldn’t confirm that you’re in Hong Kong. Turn on location services and try again while you’re here. Your answers are saved.',
    zh: '我們未能確認你身處香港。請開啟定位服務，並於在港期間再試。你的資料已儲存。',
  },
  'lending.confirmation.footLine': {
    en: 'Credit is subject to the {keyFactStatement}, the {creditCardTAC}, the {majorTermsAndConditions} and {schedule3TnC}. See also the {Pics} and our {privacyPolicy}.',
    zh: '信貸受{keyFactStatement}、{creditCardTAC}、{majorTermsAndConditions}及{schedule3TnC}約束。另請參閱{Pics}及{privacyPolicy}。',
  },
  'lending.confirmation.footLine.keyFactStatement': { en: 'Key Facts Statement', zh: '產品資料概要' },
  'lending.confirmation.footLine.creditCardTAC': { en: 'Kiv Credit terms', zh: 'Kiv 信貸條款' },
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
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
