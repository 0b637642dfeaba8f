import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'insurance.common.makeClaim': { en: 'Make a claim', zh: '申請索償' },
  'insurance.common.submissionDate': { en: 'Date of loss', zh: '事故日期' },
  'insurance.common.policyHolder': { en: 'Policyholder', zh: '保單持有人' },
  'insurance.common.beneficiary': { en: 'Beneficiary', zh: '受益人' },
  'insurance.common.insuredPersonName': { en: 'Insured person', zh: '受保人' },
  'insurance.claims.pillBox.submitted': { en: 'Submitted', zh: '已提交' },
  'insurance.claims.pillBox.additionalInfoRequired': { en: 'Info needed', zh: '需補資料' },
  'insurance.claims.pillBox.underReview': { en: 'In review', zh: '審核中' },
  'insurance.claims.pillBox.declined': { en: 'Declined', zh: '不獲賠償' },
  'insurance.claims.pillBox.paid': { en: 'Paid', zh: '已賠償' },
  'insurance.claims.pillBox.unknown': { en: 'Unknown', zh: '狀況未明' },
  'insurance.claimsHub.title': { en: 'Claims', zh: '索償' },
  'insurance.claimsHub.choosePolicy': { en: 'Which policy?', zh: '就哪份保單索償？' },
  'insurance.claimsHub.noActiveClaims.title': { en: 'No open claims', zh: '沒有處理中的索償' },
  'insurance.claimsHub.noActiveClaims.description': {
    en: 'If something has happened, claim online and follow it here.',
    zh: '如遇事故，可於網上索償，並在這裏查看進度。',
  },
  'insurance.claimsHub.nothingToClaimOn': {
    en: 'You can claim once you have a policy whose cover has begun.',
    zh: '持有已生效的保單後，便可在此索償。',
  },
  'insurance.claimsHub.incomplete': {
    en: 'Some claims couldn’t be loaded. Pull down to try again.',
    zh: '未能載入部分索償，請向下拉以重試。',
  },
  'insurance.claimsModule.activeClaims.title': { en: 'Open claims', zh: '處理中的索償' },
  'insurance.claimsModule.activeClaims.description': {
    en: 'We’ll let you know when Ostrel has decided.',
    zh: 'Ostrel 有決定後，我們會通知你。',
  },
  'insurance.claimsModule.pastClaims.title': { en: 'Past claims', zh: '過往索償' },
  'insurance.claims.detail.title': { en: 'Your claim', zh: '你的索償' },
  'insurance.claims.detail.number': { en: 'Claim number', zh: '索償編號' },
  'insurance.claims.detail.amount': { en: 'Amount claimed', zh: '索償金額' },
  'insurance.claims.detail.viewPolicy': { en: 'View policy', zh: '查看保單' },
  'insurance.claims.detail.answer': { en: 'Send information', zh: '補交資料' },
  'insurance.claims.detail.SUBMITTED': {
    en: 'Ostrel has your claim, and will start on it within a day.',
    zh: 'Ostrel 已收到你的索償，會於一日內開始處理。',
  },
  'insurance.claims.detail.UNDER_REVIEW': {
    en: 'Ostrel is looking at your claim. There is nothing for you to do.',
    zh: 'Ostrel 正審核你的索償，你暫時毋須跟進。',
  },
  'insurance.claims.detail.CLOSED': {
    en: 'Ostrel has written to you with its reasons, and how to appeal.',
    zh: 'Ostrel 已致函說明原因及上訴方法。',
  },
  'insurance.claims.detail.PAID': {
    en: 'Ostrel has sent a cheque to your address.',
    zh: 'Ostrel 已把支票寄往你的地址。',
  },
  'insurance.claims.detail.UNKNOWN': {
    en: 'Ostrel hasn’t told us where this claim stands. Please check again later.',
    zh: 'Ostrel 暫未提供此索償的狀況，請稍後再查看。',
  },
  'insurance.insightsBox.claims.actionRequired.title': {
    en: 'Ostrel needs more from you',
    zh: 'Ostrel 需要你補充資料',
  },
  'insurance.insightsBox.claims.actionRequired.description': {
    en: 'Your claim is on hold until you answer.',
    zh: '在你回覆前，索償會暫停處理。',
  },
  'insurance.claims.initiate.title': { en: 'What you can claim for', zh: '可索償項目' },
  'insurance.claims.redirect.title': { en: 'Claim with Ostrel', zh: '向 Ostrel 索償' },
  'insurance.claims.redirect.description': {
    en: 'Your claim on policy {policyId} continues on Ostrel’s website. Have these at hand:',
    zh: '保單 {policyId} 的索償會在 Ostrel 網站繼續。請先準備：',
  },
  'insurance.claims.redirect.date': { en: 'The date on which it happened', zh: '事故日期' },
  'insurance.claims.redirect.file': {
    en: 'Receipts, and reports by the doctor or the police',
    zh: '相關單據，以及醫生或警方報告',
  },
  'insurance.claims.redirect.camera': { en: 'Photos of any damage', zh: '損毀情況的相片' },
  'insurance.claims.redirect.footer': {
    en: 'You are leaving the Kiv app. Ostrel’s privacy policy applies on its website.',
    zh: '你即將離開 Kiv 應用程式，Ostrel 網站受其私隱政策規管。',
  },
  'insurance.claims.redirect.waiting': {
    en: 'Finish on Ostrel’s website, then come back here.',
    zh: '請在 Ostrel 網站完成後返回這裏。',
  },
  'insurance.claims.redirect.cta': { en: 'Continue to Ostrel', zh: '前往 Ostrel' },
  'insurance.claims.redirect.again': { en: 'Open the website again', zh: '再次開啟網站' },
  'insurance.claims.redirect.failed': {
    en: 'We couldn’t open Ostrel’s website. Please try again.',
    zh: '未能開啟 Ostrel 網站，請再試一次。',
  },
  'insurance.claims.processingClaim.step.1': { en: 'Keep your receipts and reports', zh: '保留單據及報告' },
  'insurance.claims.processingClaim.step.2': {
    en: 'Ostrel reviews it, and may ask for more',
    zh: 'Ostrel 進行審核，或會要求補充資料',
  },
  'insurance.claims.processingClaim.step.3': { en: 'An approved claim is paid by cheque', zh: '索償獲批後以支票賠付' },
  'insurance.claims.processingClaim.title': { en: 'Ostrel is on it', zh: 'Ostrel 正處理你的索償' },
  'insurance.claims.processingClaim.description': {
    en: 'You can follow your claim under Claims. We’ll let you know when Ostrel has decided.',
    zh: '你可在「索償」查看進度。Ostrel 有決定後，我們會通知你。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
