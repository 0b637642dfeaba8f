/*
 * Defines the English and Chinese texts for the document requirements and adds their keys to the
 * app's known texts. Components here import the module only for its effect, without a name, and
 * then read the texts through the translation function. The keys fall into two families:
 * requirementDetail for the page about one document, which the edit boxes draw on too, and
 * requirementSlides for the slides. Since the definition runs when the module is loaded, a
 * component that uses these keys has to import it, directly or through another module.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Some keys are never written out where they are used. The slides build theirs from a topic, so
 * 'tax' becomes 'lending.documentUpload.requirementSlides.tax.title' and the same with
 * '.description'; renaming or removing one of a pair here breaks the slide of that topic. Words in
 * braces are filled in by the caller and must keep their names in both languages: with current 1
 * and total 3, the position reads "1 of 3". The two languages may place them differently, but each
 * entry needs both en and zh. The salaryBox entries are sample content for a picture, so their
 * amount is text and goes through no number formatting.
 */
const texts = defineTexts({
  'lending.documentUpload.requirementDetail.description': {
    en: 'Check these points, so that we can accept it the first time.',
    zh: '請先核對以下各項，讓文件一次過獲接納。',
  },
  'lending.documentUpload.requirementDetail.example': { en: 'See what we look for', zh: '查看文件要求示例' },
  'lending.documentUpload.requirementDetail.general.title': { en: 'It must show', zh: '文件須顯示' },
  'lending.documentUpload.requirementDetail.general.name': {
    en: 'Your full name, as on your identity card',
    zh: '你的全名，須與身份證相同',
  },
  'lending.documentUpload.requirementDetail.general.date': {
    en: 'A date within the last 3 months',
    zh: '最近 3 個月內的日期',
  },
  'lending.documentUpload.requirementDetail.general.taxYear': {
    en: 'The latest year of assessment',
    zh: '最近一個課稅年度',
  },
  'lending.documentUpload.requirementDetail.general.valid': {
    en: 'An expiry date that hasn’t passed',
    zh: '尚未屆滿的有效期',
  },
  'lending.documentUpload.requirementDetail.general.income': {
    en: 'Your income, and who pays it',
    zh: '你的入息及僱主名稱',
  },
  'lending.documentUpload.requirementDetail.general.address': {
    en: 'Your home address, as we have it',
    zh: '你的住址，須與我們的紀錄相同',
  },
  'lending.documentUpload.requirementDetail.employer.title': { en: 'Your employer', zh: '你的僱主' },
  'lending.documentUpload.requirementDetail.employer.emptyPlaceHolder': {
    en: 'No employer on record',
    zh: '未有僱主紀錄',
  },
  'lending.documentUpload.requirementDetail.address.title': { en: 'Your home address', zh: '你的住址' },
  'lending.documentUpload.requirementDetail.others.title': { en: 'Before you upload', zh: '上載前須知' },
  'lending.documentUpload.requirementDetail.others.pages.title': { en: 'Every page, whole', zh: '每頁完整' },
  'lending.documentUpload.requirementDetail.others.pages.description': {
    en: 'Include all pages, with all four corners in view.',
    zh: '請包括所有頁面，並顯示四角。',
  },
  'lending.documentUpload.requirementDetail.others.clear.title': { en: 'Easy to read', zh: '清晰易讀' },
  'lending.documentUpload.requirementDetail.others.clear.description': {
    en: 'No blur, glare or shadows, and nothing covered.',
    zh: '不可模糊、反光、有陰影或遮蓋內容。',
  },
  'lending.documentUpload.requirementDetail.others.unlocked.title': { en: 'No password', zh: '不設密碼' },
  'lending.documentUpload.requirementDetail.others.unlocked.description': {
    en: 'We can’t open a PDF that is locked.',
    zh: '我們無法開啟已加密的 PDF。',
  },
  'lending.documentUpload.requirementDetail.add': { en: 'Add this document', zh: '加入此文件' },
  'lending.documentUpload.requirementSlides.position': {
    en: '{current} of {total}',
    zh: '第 {current} 頁，共 {total} 頁',
  },
  'lending.documentUpload.requirementSlides.name.title': { en: 'Your name and the date', zh: '你的姓名及日期' },
  'lending.documentUpload.requirementSlides.name.description': {
    en: 'The first page shows who issued it, your full name and the date.',
    zh: '首頁須顯示發出機構、你的全名及日期。',
  },
  'lending.documentUpload.requirementSlides.pages.title': { en: 'All pages', zh: '所有頁面' },
  'lending.documentUpload.requirementSlides.pages.description': {
    en: 'Send every page, even those that look empty.',
    zh: '請提交每一頁，空白頁亦不例外。',
  },
  'lending.documentUpload.requirementSlides.address.title': { en: 'Your home address', zh: '你的住址' },
  'lending.documentUpload.requirementSlides.address.description': {
    en: 'It must match the address that we have. If you’ve moved, update it first.',
    zh: '地址須與我們的紀錄相同。如已搬遷，請先更新。',
  },
  'lending.documentUpload.requirementSlides.payslip.title': { en: 'Your pay and your employer', zh: '你的薪金及僱主' },
  'lending.documentUpload.requirementSlides.payslip.description': {
    en: 'The payslip shows your name, the company, the month and your pay.',
    zh: '糧單須顯示你的姓名、公司名稱、月份及薪金。',
  },
  'lending.documentUpload.requirementSlides.tax.title': { en: 'Your latest assessment', zh: '最近的評稅' },
  'lending.documentUpload.requirementSlides.tax.description': {
    en: 'Include the page that shows how your income was assessed.',
    zh: '請包括列明入息評定的一頁。',
  },
  'lending.documentUpload.requirementSlides.taxAndStatement.title': { en: 'Both documents', zh: '兩份文件' },
  'lending.documentUpload.requirementSlides.taxAndStatement.description': {
    en: 'Add the tax demand note and your latest bank statement as separate files.',
    zh: '請分別加入稅單及最近一期銀行月結單。',
  },
  'lending.documentUpload.requirementSlides.studentId.title': { en: 'Both sides of the card', zh: '學生證正反兩面' },
  'lending.documentUpload.requirementSlides.studentId.description': {
    en: 'We need to see your name, your school and the expiry date.',
    zh: '須顯示你的姓名、院校及有效期。',
  },
  'lending.documentUpload.requirementSlides.unknown.title': {
    en: 'The document that we asked for',
    zh: '我們要求的文件',
  },
  'lending.documentUpload.requirementSlides.unknown.description': {
    en: 'Send it whole, with your name and its date in view.',
    zh: '請提交完整文件，並顯示你的姓名及日期。',
  },
  'lending.documentUpload.requirementSlides.bankStatement.salary.title': {
    en: 'Your salary coming in',
    zh: '薪金入賬紀錄',
  },
  'lending.documentUpload.requirementSlides.bankStatement.salary.description': {
    en: 'Use the account that your salary is paid into.',
    zh: '請使用你的出糧戶口。',
  },
  'lending.documentUpload.requirementSlides.bankStatement.salaryBox.title': { en: 'Salary', zh: '薪金' },
  'lending.documentUpload.requirementSlides.bankStatement.salaryBox.description': {
    en: 'Your employer',
    zh: '你的僱主',
  },
  'lending.documentUpload.requirementSlides.bankStatement.salaryBox.amount': {
    en: '+28,000.00 HKD',
    zh: '+28,000.00 HKD',
  },
});

/**
 * Merges into the Texts interface of defineTexts instead of replacing it, so other modules can add
 * their own keys in the same way. This is a matter of types only and leaves no code behind at run
 * time.
 */
declare module '#/core/texts/defineTexts' {
  // The keys are derived from the object above, so a new entry there is known to the type checker
  // without a second list to maintain. The body is empty because everything comes from the
  // extended type.
  interface Texts extends TextsOf<typeof texts> {}
}
