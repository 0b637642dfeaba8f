/*
 * Holds the English and Chinese texts of the travel confirmation. The components that need them
 * import the module for its effect alone and then look the texts up by key through useTranslation.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Braces mark values that the caller fills in. Both languages must use the same names, though the
 * sentence around them may differ: given an age of 60, the yearly text ends with 'a traveller is
 * over 60'. The renewal keys are put together at run time in TravelInsuranceLegalDeclarationLinks,
 * so a search for a whole key won't find where it is used, and renaming one means changing the
 * value there too.
 */
const texts = defineTexts({
  'insurance.travel.confirmPolicyDrawer.title': { en: 'Check your travel cover', zh: '核對旅遊保單' },
  'insurance.travel.confirmPolicyDrawer.key.plan': { en: 'Plan', zh: '計劃' },
  'insurance.travel.confirmPolicyDrawer.key.coveragePeriod': { en: 'Period of cover', zh: '保障期' },
  'insurance.travel.confirmPolicyDrawer.key.policyHolderName': { en: 'Policyholder', zh: '保單持有人' },
  'insurance.travel.confirmPolicyDrawer.key.region': { en: 'Region', zh: '地區' },
  'insurance.travel.confirmPolicyDrawer.key.addOns': { en: 'Add-ons', zh: '附加保障' },
  'insurance.travel.confirmPolicyDrawer.personalDetails.header': { en: 'Your contact details', zh: '聯絡資料' },
  'insurance.travel.confirmPolicyDrawer.key.email': { en: 'Email', zh: '電郵地址' },
  'insurance.travel.confirmPolicyDrawer.key.phoneNumber': { en: 'Mobile number', zh: '手機號碼' },
  'insurance.travel.confirmPolicyDrawer.insuredPerson.header': { en: 'Insured {ageGroup}', zh: '受保{ageGroup}' },
  'insurance.travel.confirmPolicyDrawer.key.fullName': { en: 'Full name', zh: '全名' },
  'insurance.travel.confirmPolicyDrawer.key.hkid': { en: 'HKID number', zh: '香港身份證號碼' },
  'insurance.travel.confirmPolicyDrawer.key.passport': { en: 'Passport number', zh: '護照號碼' },
  'insurance.travel.confirmPolicyDrawer.key.dob': { en: 'Date of birth', zh: '出生日期' },
  'insurance.travel.confirmPolicyDrawer.key.total': { en: 'Total', zh: '總額' },
  'insurance.travel.confirmPolicyDrawer.renewal.yearly': {
    en: 'This plan renews every year at the same price, until you cancel it or a traveller is over {age}.',
    zh: '此計劃每年按相同保費自動續保，直至你取消或有受保人超過 {age} 歲為止。',
  },
  'insurance.travel.confirmPolicyDrawer.renewal.never': {
    en: 'This plan ends after a year and doesn’t renew.',
    zh: '此計劃於一年後屆滿，不會自動續保。',
  },
  'insurance.travel.confirmPolicyDrawer.renewal.tooOld': {
    en: 'This plan ends after a year and doesn’t renew, because a traveller will be over {age}.',
    zh: '由於有受保人屆時已超過 {age} 歲，此計劃於一年後屆滿，不會自動續保。',
  },
  'insurance.travel.confirmPolicyDrawer.singleTrip': {
    en: 'Once you’ve paid, the dates can’t be changed, and there’s no refund.',
    zh: '付款後不可更改日期，亦不設退款。',
  },
  'insurance.travel.confirmPolicyDrawer.doubleCover.title': {
    en: 'You would pay twice for the same days',
    zh: '你會就相同日子重複投保',
  },
  'insurance.travel.confirmPolicyDrawer.doubleCover.policy': {
    en: 'Policy {policyId} ({region}) already covers {names}: {period}.',
    zh: '保單 {policyId}（{region}）已保障 {names}：{period}。',
  },
});

/**
 * Merges the keys into the shared Texts interface, for the compiler only. A key added to the
 * object above is picked up through typeof and needs no second entry here.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
