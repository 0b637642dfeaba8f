/*
 * Defines the English and Chinese wording of the occupation and income questions and adds the keys
 * to the type of known texts. Nothing is exported, so the screens import the module for its effect
 * alone. Some keys are written out where they are used, while others are put together from a
 * schema value, so the last part of such a key has to match that value letter for letter.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'onboarding.occupation.title': { en: 'What do you do?', zh: '你的職業是甚麼？' },
  'onboarding.occupation.description': { en: 'Tell us about your work or studies.', zh: '請提供你的工作或就學資料。' },

  'onboarding.sourceOfIncome.title': { en: 'What do you live on?', zh: '你的收入來自哪裏？' },
  'onboarding.sourceOfIncome.description': {
    en: 'Choose every source of income. We’ll ask a little about each.',
    zh: '請選擇所有收入來源，我們會逐項了解詳情。',
  },
  'onboarding.sourceOfIncome.BUSINESS_OWNERSHIP': { en: 'A business that I own', zh: '自己的業務' },
  'onboarding.sourceOfIncome.INVESTMENT': { en: 'Investments', zh: '投資' },
  'onboarding.sourceOfIncome.PREVIOUS_EMPLOYMENT': { en: 'Savings from an earlier job', zh: '以往工作的積蓄' },
  'onboarding.sourceOfIncome.PROPERTY': { en: 'Rent from property', zh: '物業租金' },
  'onboarding.sourceOfIncome.SUPPORT_BY_FAMILY': { en: 'Support from my family', zh: '家人資助' },
  'onboarding.sourceOfIncome.PENSION': { en: 'Pension', zh: '退休金' },
  'onboarding.sourceOfIncome.OTHER': { en: 'Other income', zh: '其他收入' },
  'onboarding.sourceOfIncome.details.description': { en: 'Estimates are fine for amounts.', zh: '金額可以估計。' },

  'onboarding.sourceOfIncomeBusinessOwnership.companyName': { en: 'Company name', zh: '公司名稱' },
  'onboarding.sourceOfIncomeBusinessOwnership.natureOfBusiness': { en: 'Nature of business', zh: '業務性質' },
  'onboarding.sourceOfIncomeBusinessOwnership.structure': { en: 'Legal structure', zh: '業務架構' },
  'onboarding.sourceOfIncomeBusinessOwnership.otherStructure': { en: 'Which structure?', zh: '請說明架構' },
  'onboarding.sourceOfIncomeBusinessOwnership.year': { en: 'Year established', zh: '成立年份' },
  'onboarding.sourceOfIncomeBusinessOwnership.countryOfIncorporation': {
    en: 'Where it was incorporated',
    zh: '成立地',
  },
  'onboarding.sourceOfIncomeBusinessOwnership.countryOfRegistration': { en: 'Where it is registered', zh: '註冊地' },
  'onboarding.sourceOfIncomeBusinessOwnership.countryOfMajorBusinessOperations': {
    en: 'Where it mainly operates',
    zh: '主要營運地',
  },
  'onboarding.sourceOfIncomeBusinessOwnership.ownership': { en: 'Your share', zh: '持股比例' },
  'onboarding.sourceOfIncomeBusinessOwnership.capital': { en: 'Capital that you put in', zh: '投入資本' },
  'onboarding.sourceOfIncomeBusinessOwnership.income': { en: 'Yearly income from it', zh: '每年業務收入' },
  'onboarding.businessEstablishmentYearInput.before1981': { en: 'Before 1981', zh: '1981 年前' },
  'onboarding.businessStructure.SOLE_PROPRIETORSHIP': { en: 'Sole proprietorship', zh: '獨資經營' },
  'onboarding.businessStructure.PARTNERSHIP': { en: 'Partnership', zh: '合夥經營' },
  'onboarding.businessStructure.PRIVATE_COMPANY': { en: 'Private company', zh: '私人公司' },
  'onboarding.businessStructure.LISTED_COMPANY': { en: 'Listed company', zh: '上市公司' },
  'onboarding.businessStructure.OTHER': { en: 'Other', zh: '其他' },
  'onboarding.ownershipShare.UP_TO_25': { en: 'Up to 25%', zh: '25% 或以下' },
  'onboarding.ownershipShare.UP_TO_50': { en: '26% to 50%', zh: '26% 至 50%' },
  'onboarding.ownershipShare.UP_TO_75': { en: '51% to 75%', zh: '51% 至 75%' },
  'onboarding.ownershipShare.UP_TO_100': { en: 'More than 75%', zh: '多於 75%' },

  'onboarding.sourceOfIncomeInvestment.type': { en: 'Main kind of investment', zh: '主要投資類別' },
  'onboarding.sourceOfIncomeInvestment.location': { en: 'Where it is held', zh: '投資所在地' },
  'onboarding.sourceOfIncomeInvestment.income': { en: 'Yearly return', zh: '每年投資收入' },
  'onboarding.investmentType.STOCKS': { en: 'Stocks', zh: '股票' },
  'onboarding.investmentType.FUNDS': { en: 'Funds', zh: '基金' },
  'onboarding.investmentType.BONDS': { en: 'Bonds', zh: '債券' },
  'onboarding.investmentType.DEPOSITS': { en: 'Deposits', zh: '存款' },
  'onboarding.investmentType.INSURANCE': { en: 'Insurance plans', zh: '保險計劃' },
  'onboarding.investmentType.DIGITAL_ASSETS': { en: 'Virtual assets', zh: '虛擬資產' },

  'onboarding.sourceOfIncomePreviousEmployment.employer': { en: 'Last employer', zh: '上一任僱主' },
  'onboarding.sourceOfIncomePreviousEmployment.jobTitle': { en: 'Job title', zh: '職位' },
  'onboarding.sourceOfIncomePreviousEmployment.years': { en: 'Years that you worked there', zh: '任職年期' },
  'onboarding.sourceOfIncomePreviousEmployment.income': { en: 'Last yearly income', zh: '最後年薪' },

  'onboarding.sourceOfIncomeProperty.location.placeholder': { en: 'Where the property is', zh: '物業所在地' },
  'onboarding.sourceOfIncomeProperty.totalAnnualRentalIncome.placeholder': { en: 'Yearly rent', zh: '每年租金收入' },

  'onboarding.sourceOfIncomeSupportByFamily.name': { en: 'Their full name', zh: '家人全名' },
  'onboarding.sourceOfIncomeSupportByFamily.relationship': { en: 'Relationship to you', zh: '與你的關係' },
  'onboarding.sourceOfIncomeSupportByFamily.amount': { en: 'Yearly support', zh: '每年資助金額' },
  'onboarding.familyRelationship.SPOUSE': { en: 'Spouse', zh: '配偶' },
  'onboarding.familyRelationship.PARENT': { en: 'Parent', zh: '父母' },
  'onboarding.familyRelationship.CHILD': { en: 'Child', zh: '子女' },
  'onboarding.familyRelationship.SIBLING': { en: 'Brother or sister', zh: '兄弟姊妹' },
  'onboarding.familyRelationship.OTHER_RELATIVE': { en: 'Other relative', zh: '其他親屬' },

  'onboarding.sourceOfIncomeOther.specification.placeholder': { en: 'Kind of income', zh: '收入類別' },
  'onboarding.sourceOfIncomeOther.location.placeholder': { en: 'Where it comes from', zh: '收入來源地' },
  'onboarding.sourceOfIncomeOther.totalIncome.placeholder': { en: 'Yearly amount', zh: '每年金額' },
});

/**
 * Extends the module that declares Texts instead of declaring a new one, which works because this
 * file has imports and so is a module itself. The keys come from typeof texts, so the object above
 * is the only place to edit: a key added there becomes known to the type, and one removed there is
 * no longer supplied from here.
 */
declare module '#/core/texts/defineTexts' {
  // Has to be an interface, since declarations of an interface with the same name merge and type
  // aliases do not. The body stays empty because all members arrive through extends.
  interface Texts extends TextsOf<typeof texts> {}
}
