import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'personalLoan.balcon.progress.drawer.heading': { en: 'Your application’s progress', zh: '申請進度' },
  'personalLoan.balcon.progress.submitted.title': { en: 'Submitted', zh: '已提交' },
  'personalLoan.balcon.progress.submitted.description': {
    en: 'We have your application and are taking a first look.',
    zh: '我們已收到申請，正作初步處理。',
  },
  'personalLoan.balcon.progress.documentUpload.title': { en: 'Documents', zh: '上載文件' },
  'personalLoan.balcon.progress.documentUpload.description': {
    en: 'Send us proof of your income and address.',
    zh: '請提交入息及住址證明。',
  },
  'personalLoan.balcon.progress.review.title': { en: 'In review', zh: '審批中' },
  'personalLoan.balcon.progress.review.description': {
    en: 'We check your documents, usually within a working day.',
    zh: '我們會核實你的文件，一般需時一個工作天。',
  },
  'personalLoan.balcon.progress.approve.title': { en: 'Approved', zh: '已批核' },
  'personalLoan.balcon.progress.approve.description': {
    en: 'Read your offer. Once you accept, we pay the loan out.',
    zh: '請查看貸款方案，接受後我們即會發放貸款。',
  },
  'personalLoan.balcon.applicationDetails.moreMenu.cancelApplication': { en: 'Cancel application', zh: '取消申請' },
  'personalLoan.balcon.applicationDetails.moreMenu.FAQ': { en: 'FAQs', zh: '常見問題' },
  'personalLoan.balcon.applicationDetails.moreMenu.changeLanguage': { en: '繁體中文', zh: 'English' },
  'personalLoan.balcon.applicationDetails.actions.heading': { en: 'Your next step', zh: '你的下一步' },
  'personalLoan.balcon.applicationDetails.actions.documents.label': { en: 'Upload your documents', zh: '上載證明文件' },
  'personalLoan.balcon.applicationDetails.actions.documents.again': {
    en: 'Send some documents again',
    zh: '請重新提交部分文件',
  },
  'personalLoan.balcon.applicationDetails.actions.documents.cta': { en: 'Upload', zh: '上載' },
  'personalLoan.balcon.applicationDetails.actions.acceptLoanOffer.label': {
    en: 'Your offer is ready',
    zh: '貸款方案已備妥',
  },
  'personalLoan.balcon.applicationDetails.actions.acceptLoanOffer.cta': { en: 'Review', zh: '查看' },
  'personalLoan.balcon.applicationDetails.cs.cta': {
    en: 'Questions? Call our loan team',
    zh: '有疑問？致電我們的貸款團隊',
  },
  'personalLoan.balcon.applicationDetails.cancellation.title': { en: 'Cancel this application?', zh: '取消此申請？' },
  'personalLoan.balcon.applicationDetails.cancellation.description': {
    en: 'This can’t be undone. You can start a new one at any time.',
    zh: '取消後無法復原，你可隨時重新申請。',
  },
  'personalLoan.balcon.applicationDetails.cancellation.confirm': { en: 'Yes, cancel it', zh: '確定取消' },
  'personalLoan.balcon.applicationDetails.cancellation.keep': { en: 'Keep it', zh: '保留申請' },
  'personalLoan.applicationDetails.enquiry.phoneNumber': { en: '+85255500100', zh: '+85255500100' },
  'personalLoan.applicationDetails.appliedFor': { en: 'You applied for', zh: '申請貸款額' },
  'personalLoan.applicationDetails.ended.COMPLETED.title': { en: 'Your loan has been paid out', zh: '你的貸款已發放' },
  'personalLoan.applicationDetails.ended.COMPLETED.description': {
    en: 'This application is complete.',
    zh: '此申請已完成。',
  },
  'personalLoan.applicationDetails.ended.CANCELLED_BY_CUSTOMER.title': {
    en: 'Application cancelled',
    zh: '申請已取消',
  },
  'personalLoan.applicationDetails.ended.CANCELLED_BY_CUSTOMER.description': {
    en: 'There is nothing to pay. You can apply again at any time.',
    zh: '你毋須支付任何費用，並可隨時重新申請。',
  },
  'personalLoan.applicationDetails.ended.EXPIRED.title': { en: 'This application has expired', zh: '此申請已過期' },
  'personalLoan.applicationDetails.ended.EXPIRED.description': {
    en: 'If you still want the loan, please apply again.',
    zh: '如你仍需要貸款，請重新申請。',
  },
  'personalLoan.applicationDetails.ended.REJECTED_BY_CREDIT_RISK.title': {
    en: 'We couldn’t approve this loan',
    zh: '未能批核此貸款',
  },
  'personalLoan.applicationDetails.ended.REJECTED_BY_CREDIT_RISK.description': {
    en: 'Nothing changes for your accounts with us.',
    zh: '你的現有戶口不受影響。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
