/*
 * Holds the English and Chinese wording of the profile settings and adds its keys to the type of
 * all the app's texts. The wording is handed to `defineTexts` when this module is first loaded, so
 * a module that looks up one of these keys imports this one for its effect alone, as the hook that
 * describes a tax record does. The declaration at the end works for the compiler only and leaves
 * nothing behind at run time. Its type is derived from the constant, so a new entry in the object
 * brings its own key and needs no second edit.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * A name in braces is filled in by the caller, so it has to be spelled alike in `en`, in `zh` and
 * in the call. `settings.tax.record` with the country Japan and the number 123 reads "Japan: 123";
 * without a number, `settings.tax.noNumber` is put in its place, which is why that text has no
 * capital or full stop of its own. Of the address keys, `RESIDENTIAL` and `MAILING` have a title,
 * question, description and notice, but `RESIDENTIAL_AND_MAILING` has a notice alone, so a key put
 * together from that segment finds nothing else here.
 */
const texts = defineTexts({
  'settings.edit.confirm.title': { en: 'Is this right?', zh: '資料正確嗎？' },
  'settings.edit.confirm.taxAdded': { en: 'With tax residency {record}', zh: '並加入稅務居民身份 {record}' },
  'settings.edit.success.title': { en: 'Your details are updated', zh: '已更新個人資料' },
  'settings.edit.success.description': { en: 'Thank you for keeping them up to date.', zh: '多謝你保持資料準確。' },
  'settings.edit.notice.tax': {
    en: 'If this links you to another country or region, we may ask for your tax details there.',
    zh: '如此更改涉及其他國家或地區，我們或會要求你提供當地的稅務資料。',
  },
  'settings.personalDetails.title': { en: 'Personal details', zh: '個人資料' },
  'settings.personalDetails.name': { en: 'Name', zh: '姓名' },
  'settings.personalDetails.dateOfBirth': { en: 'Date of birth', zh: '出生日期' },
  'settings.personalDetails.phoneNumber': { en: 'Mobile number', zh: '手機號碼' },
  'settings.personalDetails.email': { en: 'Email', zh: '電郵地址' },
  'settings.personalDetails.missing': { en: 'Not given yet', zh: '未提供' },
  'settings.personalDetails.section.contact': { en: 'Contact', zh: '聯絡資料' },
  'settings.personalDetails.section.workAndTax': { en: 'Work and tax', zh: '職業及稅務' },
  'settings.personalDetails.phoneNotice.mine': { en: 'It was me', zh: '是我本人' },
  'settings.personalDetails.phoneNotice.notMine': { en: 'Contact us', zh: '聯絡我們' },
  'settings.confirmPersonalDetailsConfirmation.phoneUpdatedToolbox.title': {
    en: 'Mobile number changed on {updatedTime}',
    zh: '手機號碼已於 {updatedTime} 更改',
  },
  'settings.confirmPersonalDetailsConfirmation.phoneUpdatedToolbox.description': {
    en: 'Codes now go to the new number. If it wasn’t you, tell us at once.',
    zh: '驗證碼將發送至新號碼。如非你本人更改，請立即通知我們。',
  },
  'settings.nickname.title': { en: 'Nickname', zh: '暱稱' },
  'settings.nickname.question': { en: 'What shall we call you?', zh: '你想我們怎樣稱呼你？' },
  'settings.nickname.description': { en: 'We use it to greet you in the app.', zh: '我們會在應用程式以此稱呼你。' },
  'settings.nickname.notice': {
    en: 'The name on your card and statements stays the same.',
    zh: '你的卡及月結單上的姓名不會改變。',
  },
  'settings.occupation.title': { en: 'Occupation', zh: '職業' },
  'settings.occupation.question': { en: 'What do you do?', zh: '你的職業是甚麼？' },
  'settings.occupation.description': {
    en: 'It helps us to spot payments that aren’t like you.',
    zh: '這有助我們識別不尋常的交易。',
  },
  'settings.occupation.notice': {
    en: 'This may change the credit and loans that we can offer you.',
    zh: '此更改或會影響你可申請的信貸及貸款。',
  },
  'settings.occupation.accidentInsurance': {
    en: 'Accident Cushion doesn’t cover work in construction, farming or fishing.',
    zh: '意外保並不涵蓋建造或漁農工作。',
  },
  'settings.nationality.title': { en: 'Nationality', zh: '國籍' },
  'settings.nationality.question': { en: 'Which nationalities do you hold?', zh: '你持有哪些國籍？' },
  'settings.nationality.description': { en: 'Please list all of them.', zh: '請列出所有國籍。' },
  'settings.greenCard.title': { en: 'US citizen or green card', zh: '美國公民或綠卡' },
  'settings.greenCard.description': {
    en: 'Banks have to ask this under US tax rules.',
    zh: '根據美國稅務規例，銀行必須向客戶查詢。',
  },
  'settings.greenCard.yes': { en: 'Yes, I am', zh: '是，我是美國公民或持有綠卡' },
  'settings.greenCard.no': { en: 'No, I’m neither', zh: '不是，兩者皆否' },
  'settings.greenCard.notice': {
    en: 'Your answer decides what we report for tax, and which investments are open to you.',
    zh: '你的答案會影響我們的稅務申報及你可使用的投資服務。',
  },
  'settings.address.RESIDENTIAL.title': { en: 'Home address', zh: '住址' },
  'settings.address.RESIDENTIAL.question': { en: 'Where do you live?', zh: '你住在哪裏？' },
  'settings.address.RESIDENTIAL.description': {
    en: 'We can’t accept a PO box or an office.',
    zh: '恕不接受郵政信箱或辦公室地址。',
  },
  'settings.address.RESIDENTIAL.notice': {
    en: 'Your mailing address stays the same.',
    zh: '你的通訊地址維持不變。',
  },
  'settings.address.RESIDENTIAL_AND_MAILING.notice': {
    en: 'Cards and letters will go here too.',
    zh: '卡及信件亦會寄往此地址。',
  },
  'settings.address.homeInsurance': {
    en: 'Home insurance stays with the home on its policy.',
    zh: '家居保險只保障保單所列住所。',
  },
  'settings.address.MAILING.title': { en: 'Mailing address', zh: '通訊地址' },
  'settings.address.MAILING.question': { en: 'Where shall we send your post?', zh: '信件應寄往哪裏？' },
  'settings.address.MAILING.description': {
    en: 'New cards and letters go to this address.',
    zh: '新卡及信件會寄往此地址。',
  },
  'settings.address.MAILING.notice': {
    en: 'Post that is already on its way isn’t redirected.',
    zh: '已寄出的郵件不會轉寄。',
  },
  'settings.address.mailingToo': { en: 'Send my post here too', zh: '同時用作通訊地址' },
  'settings.addressMigration.title': { en: 'Is this your address?', zh: '這是你的地址嗎？' },
  'settings.addressMigration.suggested': {
    en: 'We’ve tidied up how your addresses are written, so that post finds you. Please check them.',
    zh: '我們已整理你的地址格式，確保郵件準確送達。請核對以下資料。',
  },
  'settings.addressMigration.lowScore': {
    en: 'These are the addresses that we have. Check them, and pick your building from our list where you can.',
    zh: '以下是我們現有的地址紀錄。請核對，並盡量從清單中選擇你的大廈。',
  },
  'settings.addressMigration.checkbox': { en: 'Both addresses are correct.', zh: '兩個地址均正確無誤。' },
  'settings.addressMigration.done': { en: 'Thank you. Your addresses are confirmed.', zh: '多謝，你的地址已確認。' },
  'settings.tax.title': { en: 'Tax residency', zh: '稅務居民身份' },
  'settings.tax.question': { en: 'Where do you pay tax?', zh: '你是哪裏的稅務居民？' },
  'settings.tax.description': {
    en: 'List every country or region where you’re resident for tax.',
    zh: '請列出你屬稅務居民的所有國家或地區。',
  },
  'settings.tax.home': { en: 'From your identity card.', zh: '根據你的身份證明文件。' },
  'settings.tax.residency': { en: 'Tax residency {number}', zh: '稅務居民身份 {number}' },
  'settings.tax.add': { en: 'Add a tax residency', zh: '新增稅務居民身份' },
  'settings.tax.record': { en: '{country}: {taxId}', zh: '{country}：{taxId}' },
  'settings.tax.noNumber': { en: 'no tax number', zh: '沒有稅務編號' },
  'settings.tax.notice': {
    en: 'We may have to share these details with the tax authorities.',
    zh: '我們或須向稅務機關提供這些資料。',
  },
  'settings.tax.reason.give': { en: 'I have no tax number', zh: '我沒有稅務編號' },
  'settings.tax.reason.change': { en: 'Change reason', zh: '更改原因' },
  'settings.tax.reason.question': {
    en: 'Why do you have no tax number for {country}?',
    zh: '為甚麼沒有{country}的稅務編號？',
  },
  'settings.tax.reason.description': { en: 'A short sentence in English is enough.', zh: '請以英文簡單說明。' },
  'settings.tax.reason.label': { en: 'Reason', zh: '原因' },
  'settings.tax.force.description': {
    en: 'Your details point to {country}. Add your tax number there, or tell us why you have none.',
    zh: '你的資料顯示與{country}有關連。請提供當地的稅務編號，或說明沒有編號的原因。',
  },
  'settings.tax.force.giveNumber': { en: 'Add tax number', zh: '提供稅務編號' },
  'settings.tax.force.question': { en: 'Your tax number for {country}', zh: '你在{country}的稅務編號' },
});

/**
 * Merges into the `Texts` interface of the module that the import above names, which lets other
 * modules add keys of their own in the same way. The imports are needed for this: they make the
 * file a module, and only inside a module does such a block extend the existing declarations
 * instead of declaring the whole module anew. Renaming or moving `defineTexts` means changing this
 * path as well as the import.
 */
declare module '#/core/texts/defineTexts' {
  // The body is empty because the members are inherited from the type of the constant. It has to
  // be an interface, since type aliases don't merge. The keys above must stay written out as
  // literals: one computed from a plain string would have no name that the compiler could know
  // here. A key that two modules declare with the same type merges without a complaint, so the
  // prefix `settings.` is what keeps these apart from others.
  interface Texts extends TextsOf<typeof texts> {}
}
