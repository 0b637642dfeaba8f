import '#/screens/payments/rules/texts';
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.adhoc.drawer.title': { en: 'Add a payee by', zh: '新增收款人方式' },
  'payment.adhoc.drawer.phone': { en: 'Mobile number', zh: '手機號碼' },
  'payment.adhoc.drawer.email': { en: 'Email address', zh: '電郵地址' },
  'payment.adhoc.drawer.bankAccount': { en: 'Bank account', zh: '銀行戶口' },
  'payment.adhoc.drawer.fps': { en: 'FPS ID', zh: '轉數快識別碼' },
  'payment.payee.save': { en: 'Save payee', zh: '儲存收款人' },
  'payment.payee.nickname': { en: 'Nickname', zh: '暱稱' },
  'payment.payee.nickname.optional': { en: 'Nickname (optional)', zh: '暱稱（選填）' },
  'payment.payee.register.title': { en: 'Register this payee', zh: '登記此收款人' },
  'payment.payee.register.description': {
    en: 'Pay them up to your full daily limit. Needs a security check.',
    zh: '可使用全部每日限額轉賬，須通過安全驗證。',
  },
  'payment.payee.register.changed': {
    en: 'With new details, this payee has to be registered again. Needs a security check.',
    zh: '更改資料後須重新登記此收款人，並通過安全驗證。',
  },
  'payment.payee.addContact.confirm.title': { en: 'Save this payee?', zh: '儲存此收款人？' },
  'payment.payee.addContact.confirm.description': {
    en: 'Only save people you know and trust. Kiv will never ask you to add a payee.',
    zh: '只應儲存你認識及信任的人。Kiv 絕不會要求你新增收款人。',
  },
  'payment.payee.addContact.success.title': { en: '{name} is saved', zh: '已儲存{name}' },
  'payment.payee.editContact.title': { en: 'Edit payee', zh: '編輯收款人' },
  'payment.payee.editContact.save': { en: 'Save changes', zh: '儲存更改' },
  'payment.payee.editContact.delete': { en: 'Delete payee', zh: '刪除收款人' },
  'payment.payee.editContact.edit.success.title': { en: 'Your changes are saved', zh: '已儲存更改' },
  'payment.payee.editContact.confirmDelete.title': { en: 'Delete this payee?', zh: '刪除此收款人？' },
  'payment.payee.editContact.confirmDelete.menuDescription': {
    en: 'Transfers that you’ve already scheduled will still be sent, unless you cancel them too.',
    zh: '已預設的轉賬仍會如期執行，除非你另行取消。',
  },
  'payment.payee.editContact.delete.success.title': { en: 'The payee is deleted', zh: '已刪除收款人' },
  'payment.deletePayee.successNotification': { en: 'Removed from your payees', zh: '已從收款人名單移除' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
