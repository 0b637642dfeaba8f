import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'remit.portal.title': { en: 'Where is your payee?', zh: '收款人在哪裏？' },
  'remit.portal.overseas': {
    en: 'A bank account or wallet, in 11 currencies',
    zh: '銀行戶口或電子錢包，支援 11 種貨幣',
  },
  'remit.portal.mainland': { en: 'A mobile number or bank account, by FPS', zh: '經轉數快轉至手機號碼或銀行戶口' },
  'remit.portal.warning': {
    en: 'Only add people you know. Kiv Bank and the police will never ask you to send money abroad.',
    zh: '只應新增你認識的收款人。Kiv Bank 及警方絕不會要求你匯款至海外。',
  },
  'remit.addRemitRecipient.section.account': { en: 'Their account', zh: '收款戶口' },
  'remit.addRemitRecipient.section.address': { en: 'Their address', zh: '收款人地址' },
  'remit.addRemitRecipient.section.nickname': { en: 'What you call them', zh: '你對收款人的稱呼' },
  'remit.addRemitRecipient.confirm': { en: 'Save this payee?', zh: '儲存此收款人？' },
  'remit.addRemitRecipient.confirm.description': {
    en: 'Money sent to a wrong account may not come back.',
    zh: '款項如匯至錯誤戶口，未必能夠追回。',
  },
  'remit.addRemitRecipient.confirm.change': {
    en: 'Money sent to a wrong account may not come back. Any transfers scheduled for them will use the new details too.',
    zh: '款項如匯至錯誤戶口，未必能夠追回。給此收款人的預設匯款亦會改用新資料。',
  },
  'remit.recipient.edit': { en: 'Edit payee', zh: '編輯收款人' },
  'remit.recipient.byFps': { en: '{currency} · FPS', zh: '{currency} · 轉數快' },
  'remit.recipient.scheduled': { en: 'Scheduled', zh: '預設匯款' },
  'remit.recipient.tip': {
    en: 'Sending the same amount regularly? Schedule it once, and we’ll do the rest.',
    zh: '定期匯出相同金額？設定一次，其餘交給我們。',
  },
  'remit.recipient.delete.title': { en: 'Delete {name}?', zh: '刪除 {name}？' },
  'remit.recipient.delete.description': {
    en: 'Any transfers scheduled for them are cancelled too.',
    zh: '給此收款人的預設匯款亦會一併取消。',
  },
  'remit.recipient.delete.success': { en: 'The payee is deleted', zh: '已刪除收款人' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
