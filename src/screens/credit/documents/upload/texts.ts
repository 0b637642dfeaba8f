import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'lending.documentUpload.navTitle': { en: 'Documents', zh: '文件' },
  'lending.documentUpload.selection.title': { en: 'Upload your documents', zh: '上載文件' },
  'lending.documentUpload.selection.description': {
    en: 'PDFs or photos, up to 20 MB each. We only use them for this application.',
    zh: '可上載 PDF 或相片，每個檔案最大 20 MB。文件只會用於是次申請。',
  },
  'lending.documentUpload.selection.choose': { en: 'Choose a document', zh: '選擇文件' },
  'lending.documentUpload.selection.addFile': { en: 'Add another file', zh: '加入更多檔案' },
  'lending.documentUpload.selection.sameFiles': { en: 'Use the same bank statement', zh: '使用同一份銀行月結單' },
  'lending.documentUpload.selection.sameAsAbove': { en: 'Same file as above', zh: '與上方檔案相同' },
  'lending.documentUpload.selection.remove': { en: 'Remove {name}', zh: '移除 {name}' },
  'lending.documentUpload.selection.ready': { en: 'Added', zh: '已加入' },
  'lending.documentUpload.selection.uploaded': { en: 'Uploaded', zh: '已上載' },
  'lending.documentUpload.selection.again': { en: 'Needed again', zh: '須重新上載' },
  'lending.documentUpload.selection.submit': { en: 'Submit documents', zh: '提交文件' },
  'lending.documentUpload.selection.nothing.title': { en: 'We have all we need', zh: '文件已齊備' },
  'lending.documentUpload.selection.nothing.description': {
    en: 'There is nothing to upload right now. We’ll let you know if that changes.',
    zh: '暫時毋須上載任何文件。如有需要，我們會通知你。',
  },
  'lending.documentUpload.selection.ended.title': { en: 'This application has ended', zh: '此申請已結束' },
  'lending.documentUpload.selection.ended.description': {
    en: 'We didn’t get all the documents for it, so there is nothing to upload any more.',
    zh: '由於未收齊所需文件，現已毋須再上載。',
  },
  'lending.documentUpload.source.camera': { en: 'Take a photo', zh: '拍照' },
  'lending.documentUpload.source.photos': { en: 'Choose a photo', zh: '選擇相片' },
  'lending.documentUpload.source.documents': { en: 'Choose a file', zh: '選擇檔案' },
  'lending.documentUpload.submitConfirmationModal.title': { en: 'Submit these documents?', zh: '提交這些文件？' },
  'lending.documentUpload.submitConfirmationModal.description': {
    en: 'Check that every page is there and easy to read. You can’t change them while we review them.',
    zh: '請確認每頁齊全及清晰。審閱期間不能更改文件。',
  },
  'lending.documentUpload.submitConfirmationModal.confirm.cta': { en: 'Submit', zh: '提交' },
  'lending.documentUpload.success.title': { en: 'Documents received', zh: '已收到文件' },
  'lending.documentUpload.success.description': {
    en: 'We’re reviewing them now, and will let you know as soon as we’re done.',
    zh: '我們正在審閱，完成後會立即通知你。',
  },
  'lending.documentUpload.failure.title': { en: 'Your documents weren’t sent', zh: '文件未能送出' },
  'lending.documentUpload.failure.description': {
    en: 'Your files are still here. Check your connection, or submit them again in a moment.',
    zh: '你選擇的檔案仍然保留，請檢查網絡連線，或稍後再提交。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
