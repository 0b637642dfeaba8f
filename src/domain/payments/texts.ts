/*
 * Holds the English and Chinese wording for searching merchants, keeping payees, requesting money,
 * entering a transfer and reporting its success. The table goes to `defineTexts` as the module
 * loads, so a module that looks up one of these keys needs this one imported first, if only for
 * its effect. The constant serves afterwards just as the source of a type, which adds the keys to
 * the shared `Texts` interface.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Words in braces are placeholders: `{name}` in the saved-payee title, `{limit}` in the message
 * about asking for too much, `{count}` in the number of people asked. Both languages must keep the
 * same name, or one of them loses its value. The 20 people and the 7 days in the disclaimer are
 * plain text instead, so a change to either rule means editing both sentences by hand. The request
 * errors carry their code inside the key and come in pairs of title and description, so a further
 * code needs both entries.
 */
const texts = defineTexts({
  'payment.billPayment.merchantList.search': { en: 'Merchant name or number', zh: '商戶名稱或編號' },
  'payment.billPayment.merchantList.empty.title': { en: 'No merchant found', zh: '找不到商戶' },
  'payment.billPayment.merchantList.empty.description': {
    en: 'Try the name or the merchant number printed on your bill.',
    zh: '請嘗試輸入賬單上的商戶名稱或編號。',
  },
  'payment.payee.detail.delete': { en: 'Delete', zh: '刪除' },
  'payment.payee.save': { en: 'Save payee', zh: '儲存收款人' },
  'payment.payee.nickname.optional': { en: 'Nickname (optional)', zh: '暱稱（選填）' },
  'payment.payee.addContact.confirm.title': { en: 'Save this payee?', zh: '儲存此收款人？' },
  'payment.payee.addContact.warning': {
    en: 'Only save people you know and trust. Kiv will never ask you to add a payee.',
    zh: '只應儲存你認識及信任的人。Kiv 絕不會要求你新增收款人。',
  },
  'payment.payee.addContact.success.title': { en: '{name} is saved', zh: '已儲存 {name}' },
  'payment.payee.editContact.title': { en: 'Edit payee', zh: '編輯收款人' },
  'payment.payee.editContact.save': { en: 'Save changes', zh: '儲存更改' },
  'payment.payee.editContact.delete': { en: 'Delete payee', zh: '刪除收款人' },
  'payment.payee.editContact.edit.success.title': { en: 'Your changes are saved', zh: '已儲存更改' },
  'payment.request.errors.ERR_PAY_208.title': { en: 'This request has been paid', zh: '此要求已付款' },
  'payment.request.errors.ERR_PAY_208.description': {
    en: 'Its payment is made or on its way. Nothing more was taken.',
    zh: '款項已經或正在轉出，我們並未再次扣款。',
  },
  'payment.request.errors.ERR_PAY_209.title': { en: 'Somebody is on the list twice', zh: '名單上有人重複' },
  'payment.request.errors.ERR_PAY_209.description': {
    en: 'A phone number and an account belong to the same person. Remove one of them.',
    zh: '有電話號碼及戶口屬於同一人，請移除其中一項。',
  },
  'payment.request.errors.ERR_PAY_210.title': { en: 'It’s too late to cancel', zh: '現已無法取消' },
  'payment.request.errors.ERR_PAY_210.description': {
    en: 'This request has been paid, or the payment is on its way to you.',
    zh: '對方已付款，或款項正在轉入你的戶口。',
  },
  'payment.request.title': { en: 'Request money', zh: '要求收款' },
  'payment.request.quit': { en: 'Quit request', zh: '退出收款要求' },
  'payment.request.disclaimer.title': { en: 'Ask friends on Kiv', zh: '向 Kiv 朋友收款' },
  'payment.request.disclaimer.description': {
    en: 'You can ask up to 20 Kiv customers at once. They’ll see your name and have 7 days to pay or decline. Please only ask people you know.',
    zh: '你可同時向最多 20 位 Kiv 客戶要求收款。對方會看到你的姓名，並可在 7 日內付款或拒絕。請只向你認識的人發出要求。',
  },
  'payment.request.amount': { en: 'Total amount', zh: '總金額' },
  'payment.request.description': { en: 'What’s it for? (optional)', zh: '用途（選填）' },
  'payment.request.review': { en: 'Review request', zh: '核對要求' },
  'payment.request.error.tooSmall': {
    en: 'That’s too little to share between everyone.',
    zh: '金額太少，不足以分攤。',
  },
  'payment.request.error.aboveLimit': {
    en: 'You can ask each person for up to {limit}.',
    zh: '你最多可向每人收取 {limit}。',
  },
  'payment.request.error.unbalanced': {
    en: 'The shares don’t add up to the total. Adjust them.',
    zh: '各人金額的總和與總金額不符，請調整。',
  },
  'payment.request.multiple.includeYourShare': { en: 'Include your share', zh: '包括你的一份' },
  'payment.request.multiple.yourShare': { en: 'Your share', zh: '你的一份' },
  'payment.request.multiple.totalRequestedAmount.label': { en: 'Total requested', zh: '要求總額' },
  'payment.request.multiple.customize': { en: 'Adjust amounts', zh: '調整金額' },
  'payment.request.multiple.leftOver': { en: 'Left to share', zh: '尚未分配' },
  'payment.request.multiple.count': { en: 'People asked: {count}', zh: '向 {count} 人收款' },
  'payment.request.multiple.splitEqually': { en: 'Split equally', zh: '平均分攤' },
  'payment.request.confirm.title': { en: 'Confirm request', zh: '確認收款要求' },
  'payment.request.confirm.send': { en: 'Send request', zh: '發出要求' },
  'payment.request.success.title': { en: 'Request sent', zh: '已發出要求' },
  'payment.request.success.description': {
    en: 'We’ll tell you when they pay. You can follow it in your activity.',
    zh: '對方付款後我們會通知你，你亦可在交易紀錄查看進度。',
  },
  'payment.rules.details.saveChanges.successModal.title': { en: 'Changes saved', zh: '已儲存更改' },
  'payment.inputDetails.amount': { en: 'Amount', zh: '金額' },
  'payment.inputDetails.description': { en: 'Message (optional)', zh: '訊息（選填）' },
  'payment.inputDetails.review': { en: 'Review', zh: '核對資料' },
  'payment.success.title': { en: 'Money sent', zh: '轉賬成功' },
  'payment.success.scheduled.title': { en: 'Transfer scheduled', zh: '已預設轉賬' },
});

/**
 * The path has to lead to the same module as the import above, because TypeScript merges the
 * interface into the one declared there. The import also makes this file a module, without which
 * the block would declare a new module instead of extending that one.
 */
declare module '#/core/texts/defineTexts' {
  // The body stays empty because `extends` brings in the keys. A new entry in the table is
  // therefore known to the type at once, and a removed one turns typed uses of its key into
  // compile errors.
  interface Texts extends TextsOf<typeof texts> {}
}
