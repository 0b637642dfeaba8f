import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'onboarding.travelRecord.title': { en: 'Upload your travel record', zh: '上載出入境紀錄' },
  'onboarding.travelRecord.reminder': {
    en: 'It shows that you’re applying from Hong Kong. Please use the original PDF, not a screenshot.',
    zh: '紀錄用作證明你身在香港。請使用原本的 PDF 檔案，不要使用截圖。',
  },
  'onboarding.travelRecord.steps.title': { en: 'How to get it', zh: '如何取得紀錄' },
  'onboarding.travelRecord.steps.step.openWechat': {
    en: 'Open WeChat and search for the immigration service’s mini app',
    zh: '開啟微信，搜尋出入境管理部門的小程式',
  },
  'onboarding.travelRecord.steps.step.registerOrLoginMiniApp': { en: 'Register or log in', zh: '註冊或登入' },
  'onboarding.travelRecord.steps.step.clickTravelDocument': {
    en: 'Choose your entry and exit record',
    zh: '選擇「出入境記錄查詢」',
  },
  'onboarding.travelRecord.steps.step.downloadPdf': { en: 'Download it as a PDF', zh: '下載 PDF 檔案' },
  'onboarding.travelRecord.cta.upload': { en: 'Upload PDF', zh: '上載 PDF' },
  'onboarding.travelRecord.cta.showPreview': { en: 'See an example', zh: '查看示例' },
  'onboarding.travelRecord.cta.closePreview': { en: 'Close example', zh: '關閉示例' },
  'onboarding.travelRecord.sample.title': { en: 'Entry and exit record', zh: '出入境記錄查詢結果' },
  'onboarding.travelRecord.sample.hint': {
    en: 'The newest line must show you leaving the mainland for Hong Kong.',
    zh: '最新一項紀錄須顯示你已離開內地前往香港。',
  },
  'onboarding.travelRecord.sample.exit': { en: 'Exit', zh: '出境' },
  'onboarding.travelRecord.sample.entry': { en: 'Entry', zh: '入境' },
  'onboarding.travelRecordStatus.pending.title': { en: 'Checking your travel record', zh: '正在核對出入境紀錄' },
  'onboarding.travelRecordStatus.pending.description': {
    en: 'This usually takes less than a minute.',
    zh: '一般需時少於一分鐘。',
  },
  'onboarding.travelRecordStatus.pending.contactCS': {
    en: 'Taking longer? You can come back later, or contact us from the menu above.',
    zh: '等候太久？你可稍後回來，或從上方選單聯絡我們。',
  },
  'onboarding.travelRecordStatus.success.title': { en: 'Travel record accepted', zh: '出入境紀錄已通過核對' },
  'onboarding.travelRecordStatus.success.description': {
    en: 'Thank you. Let’s go on with your application.',
    zh: '多謝你，請繼續申請。',
  },
  'onboarding.travelRecordStatus.failed.title': { en: 'We couldn’t accept this record', zh: '未能接納此紀錄' },
  'onboarding.travelRecordStatus.failed.description': {
    en: 'Please download a new one, and upload the PDF exactly as you receive it.',
    zh: '請重新下載紀錄，並上載未經修改的 PDF 檔案。',
  },
  'onboarding.travelRecordStatus.cta.uploadAgain': { en: 'Upload again', zh: '重新上載' },
  'errors.travelRecord.tooLarge.title': { en: 'This file is too large', zh: '檔案太大' },
  'errors.travelRecord.tooLarge.description': {
    en: 'A travel record is a PDF of less than 10 MB. Please check that you chose the right file.',
    zh: '出入境紀錄應為小於 10 MB 的 PDF 檔案，請檢查是否選錯檔案。',
  },
  'errors.travelRecord.invalidFile.title': { en: 'This isn’t a travel record', zh: '這不是出入境紀錄' },
  'errors.travelRecord.invalidFile.description': {
    en: 'Please choose the PDF that you downloaded.',
    zh: '請選擇你下載的 PDF 檔案。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
