import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.adhoc.drawer.title': { en: 'Add a payee by', zh: '新增收款人方式' },
  'payment.adhoc.drawer.phone': { en: 'Mobile number', zh: '手機號碼' },
  'payment.adhoc.drawer.email': { en: 'Email address', zh: '電郵地址' },
  'payment.adhoc.drawer.bankAccount': { en: 'Bank account', zh: '銀行戶口' },
  'payment.adhoc.drawer.fps': { en: 'FPS ID', zh: '轉數快識別碼' },
  'payment.payee.editContact.confirmDelete.title': { en: 'Delete this payee?', zh: '刪除此收款人？' },
  'payment.payee.editContact.confirmDelete.menuDescription': {
    en: 'Transfers that you’ve already scheduled will still be sent, unless you cancel them too.',
    zh: '已預設的轉賬仍會如期執行，除非你另行取消。',
  },
  'payment.payee.editContact.confirmUpdate.scheduled': {
    en: 'Transfers that you’ve already scheduled still go to the old details, unless you cancel them.',
    zh: '已預設的轉賬仍會按舊有資料轉出，除非你另行取消。',
  },
  'payment.payee.editContact.delete.success.title': { en: 'The payee is deleted', zh: '已刪除收款人' },
  'payment.deletePayee.successNotification': { en: 'Removed from your payees', zh: '已從收款人名單移除' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
