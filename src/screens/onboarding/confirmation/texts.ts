import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'onboarding.confirmation.title': { en: 'Does it all look right?', zh: '資料是否正確？' },
  'onboarding.confirmation.description': { en: 'You can still change your answers.', zh: '你仍可修改答案。' },
  'onboarding.confirmation.cta': { en: 'Submit application', zh: '提交申請' },
  'onboarding.confirmation.edit': { en: 'Edit: {section}', zh: '修改：{section}' },
  'onboarding.confirmation.identity': { en: 'About you', zh: '個人資料' },
  'onboarding.confirmation.name': { en: 'Name', zh: '姓名' },
  'onboarding.confirmation.chineseName': { en: 'Chinese name', zh: '中文姓名' },
  'onboarding.confirmation.dateOfBirth': { en: 'Date of birth', zh: '出生日期' },
  'onboarding.confirmation.idNumber': { en: 'ID number', zh: '身份證號碼' },
  'onboarding.confirmation.phoneNumber': { en: 'Mobile number', zh: '手機號碼' },
  'onboarding.confirmation.email': { en: 'Email address', zh: '電郵地址' },
  'onboarding.confirmation.loan': { en: 'Your loan', zh: '你的貸款' },
  'onboarding.confirmation.credit.termsAndKeyFactsCheckbox.label': {
    en: 'I’ve read and agree to the Kiv Credit terms and key facts statement',
    zh: '我已閱讀並同意 Kiv 信貸條款及資料概要',
  },
  'onboarding.additionalQuestions.title': { en: 'One more question', zh: '還有一條問題' },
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
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
