import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'accounts.copy.bankName': { en: 'Bank', zh: '銀行' },

  'accounts.information.title': { en: 'Account details', zh: '戶口資料' },
  'accounts.information.description': {
    en: 'Give these details to anyone who pays you from another bank.',
    zh: '如需從其他銀行收款，請提供以下資料。',
  },
  'accounts.information.accountHolder': { en: 'Account holder', zh: '戶口持有人' },
  'accounts.information.bankCode': { en: 'Bank code', zh: '銀行編號' },
  'accounts.information.branchCode': { en: 'Branch code', zh: '分行編號' },
  'accounts.information.accountNumber': { en: 'Account number', zh: '戶口號碼' },
  'accounts.information.copy': { en: '{label} {value}. Copy', zh: '{label} {value}，複製' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
