import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'remit.confirmation.title': { en: 'Confirm transfer', zh: '確認匯款' },
  'remit.confirmation.send': { en: 'Send now', zh: '立即匯款' },
  'remit.confirmation.schedule': { en: 'Schedule', zh: '設定預設匯款' },
  'remit.field.arrives': { en: 'Arrives by', zh: '預計到賬' },
  'remit.field.payFrom': { en: 'Pay from', zh: '付款貨幣' },
  'remit.field.sendIn': { en: 'Send in', zh: '收款貨幣' },
  'remit.field.send': { en: 'Send', zh: '匯款' },
  'remit.recipient.add': { en: 'Add a payee', zh: '新增收款人' },
  'remit.payeeLock.title': { en: 'Adding payees is locked', zh: '已鎖定新增收款人功能' },
  'remit.payeeLock.description': {
    en: 'You’ve locked new payees to keep your money safe. Unlock it in your payment controls to add one.',
    zh: '為保障資金安全，你已鎖定新增收款人功能。如要新增，請先到付款保障解鎖。',
  },
  'remit.payeeLock.cta': { en: 'Go to payment controls', zh: '前往付款保障' },
  'remit.setTransferLimit.title': { en: 'Set your overseas limit', zh: '設定海外轉賬限額' },
  'remit.setTransferLimit.subtitle': {
    en: 'Before your first transfer abroad, choose how much can leave your account each day. You can change it at any time.',
    zh: '首次匯款至海外前，請先設定每日匯款上限。你可隨時更改。',
  },
  'remit.setTransferLimit.cta': { en: 'Set limit', zh: '設定限額' },
  'remit.actionScreen.instructionList.setup.button': { en: 'Set up', zh: '設定' },
  'remit.viewDetails': { en: 'View details', zh: '查看詳情' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
