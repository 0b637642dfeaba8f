import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'accounts.detail.availableBalance': { en: 'Available balance', zh: '可用結餘' },
  'accounts.balance.hkdInfo.header': { en: 'About {balance}', zh: '約 {balance}' },

  'accounts.detail.action.move': { en: 'Move money', zh: '戶口互轉' },
  'accounts.detail.action.timeDeposit': { en: 'Time deposit', zh: '定期存款' },
  'accounts.detail.action.information': { en: 'Details', zh: '戶口資料' },

  'accounts.detail.interest.earned': { en: 'Interest earned this month', zh: '本月已賺取利息' },
  'accounts.detail.interest.rate': { en: 'Up to {rate} p.a.', zh: '年利率高達 {rate}' },
  'accounts.detail.interest.seeRates': { en: 'See rates', zh: '查看利率' },

  'accounts.information.title': { en: 'Account details', zh: '戶口資料' },
  'accounts.information.description': {
    en: 'Give these details to anyone who pays you from another bank.',
    zh: '如需從其他銀行收款，請提供以下資料。',
  },
  'accounts.information.bankCode': { en: 'Bank code', zh: '銀行編號' },
  'accounts.information.branchCode': { en: 'Branch code', zh: '分行編號' },
  'accounts.information.accountNumber': { en: 'Account number', zh: '戶口號碼' },
  'accounts.information.copy': { en: '{label} {value}. Copy', zh: '{label} {value}，複製' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
