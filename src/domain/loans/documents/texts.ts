import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'loanOnCard.documentUploadInfo.papers': { en: 'Documents we accept', zh: '我們接受的文件' },
  'loanOnCard.documentUploadInfo.navTitle': { en: 'Your application', zh: '你的申請' },
  'loanOnCard.documentUploadInfo.needed.title': { en: 'We need a few documents', zh: '我們需要一些文件' },
  'loanOnCard.documentUploadInfo.needed.description': {
    en: 'Upload them by {date}, and we’ll finish checking your application.',
    zh: '請於 {date}或之前上載，我們便會完成審批。',
  },
  'loanOnCard.documentUploadInfo.review.title': { en: 'We’re checking your application', zh: '我們正在審批你的申請' },
  'loanOnCard.documentUploadInfo.review.description': {
    en: 'There’s nothing for you to do. We’ll let you know when we’re done.',
    zh: '你暫時毋須跟進，完成後我們會通知你。',
  },
  'loanOnCard.documentUploadInfo.accepted.title': { en: 'Your loan is approved', zh: '你的貸款已獲批' },
  'loanOnCard.documentUploadInfo.accepted.description': {
    en: 'Thank you for your documents. You’ll find the loan under Borrow.',
    zh: '多謝你提供文件。你可在借貸頁面查看此貸款。',
  },
  'loanOnCard.documentUploadInfo.ended.title': { en: 'This application has ended', zh: '此申請已結束' },
  'loanOnCard.documentUploadInfo.ended.description': {
    en: 'We don’t need any more documents for it, and nothing was borrowed.',
    zh: '毋須再提交文件，你亦沒有借入任何款項。',
  },
  'loanOnCard.documentUploadInfo.upload': { en: 'Upload documents', zh: '上載文件' },
  'loanOnCard.applicationHistory.submitted': { en: 'Application received', zh: '已收到申請' },
  'loanOnCard.applicationHistory.UPLOAD_PENDING': { en: 'Documents requested', zh: '要求提供文件' },
  'loanOnCard.applicationHistory.UPLOAD_DONE': { en: 'Documents received', zh: '已收到文件' },
  'loanOnCard.applicationHistory.REUPLOAD_PENDING': { en: 'Documents needed again', zh: '須重新上載文件' },
  'loanOnCard.applicationHistory.REUPLOAD_DONE': { en: 'New documents received', zh: '已收到新文件' },
  'loanOnCard.applicationHistory.AV_SCAN_FAILED': { en: 'We couldn’t open a file', zh: '未能開啟檔案' },
  'loanOnCard.applicationHistory.decision': { en: 'Our decision', zh: '審批結果' },
  'loanOnCard.applicationHistory.approved': { en: 'Approved', zh: '已批核' },
  'loanOnCard.applicationHistory.ended': { en: 'Ended', zh: '已結束' },
  'loanOnCard.applicationHistory.separator': { en: ', ', zh: '、' },
  'loanOnCard.applicationHistory.lastSeparator': { en: ' and ', zh: '及' },
  'loanOnCard.applicationHistory.reason': { en: '{document}: {reason}', zh: '{document}：{reason}' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
