import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'transactions.actvityStatus.splitCardPayment': { en: 'Paid by balance transfer', zh: '已透過結餘轉戶繳付' },
  'accounts.manualTransfer.errorCode.description': { en: 'Error code: {errorCode}', zh: '錯誤代碼：{errorCode}' },
  'accounts.fx.recurringOrder.activity.viewOrder': { en: 'View order', zh: '查看指示' },
  'payment.loanRepayment.accountName': { en: 'Loan repayment account', zh: '貸款還款戶口' },
  'payment.fx.info.rate': { en: 'Exchange rate', zh: '匯率' },
  'payment.fx.info.kivAccount': { en: 'Kiv {currency} account', zh: 'Kiv {currency} 戶口' },
  'insurance.common.planName': { en: 'Plan', zh: '計劃' },
  'insurance.common.policyId': { en: 'Policy number', zh: '保單編號' },
  'insurance.common.paymentMethod.label': { en: 'Payment method', zh: '付款方式' },

  'transactions.activityDetail.viewLaisee': { en: 'View laisee', zh: '查看利是' },
  'transactions.activityDetail.relatedActivity.title': { en: 'Related activity', zh: '相關交易' },
  'transactions.activityDetail.cta.editRule': { en: 'Edit rule', zh: '更改指示' },
  'transactions.activityDetail.cta.payAgain': { en: 'Pay again', zh: '再次付款' },
  'transactions.activityDetail.cta.payBack': { en: 'Send money', zh: '轉賬給對方' },
  'transactions.activityDetail.cta.savePayee': { en: 'Save payee', zh: '儲存收款人' },
  'transactions.activityDetail.cta.payRequest': { en: 'Pay', zh: '付款' },
  'transactions.activityDetail.cta.flipRate': { en: 'Turn the rate around', zh: '對調匯率' },
  'transactions.activityDetail.customerInterestAggregation.headerTitle.fx': {
    en: '{currency} interest',
    zh: '{currency} 利息',
  },
  'transactions.activityDetail.customField.premiumPayment': { en: 'Premium payment', zh: '繳付保費' },
  'transactions.activityDetail.customField.insurance.premiumRebate': { en: 'Premium rebate', zh: '保費回贈' },
  'transactions.activityDetail.customField.referenceNumber.label': { en: 'Reference number', zh: '參考編號' },
  'transactions.activityDetail.timeDeposit.headerTitle.initialTopUp': { en: '{from} to {to}', zh: '{from}轉至 {to}' },
  'transactions.activityDetail.timeDeposit.headerTitle.maturityWithdrawal': {
    en: '{product} time deposit matured',
    zh: '{product}定期存款到期',
  },
  'transactions.activityDetail.timeDeposit.headerTitle.earlyWithdrawal': {
    en: '{product} time deposit withdrawn early',
    zh: '提早提取{product}定期存款',
  },
  'transactions.activityDetail.timeDeposit.headerTitle.interest': { en: 'Time deposit interest', zh: '定期存款利息' },
  'transactions.activityDetail.timeDeposit.headerTitle.upfrontAccountInterest': {
    en: 'Upfront interest',
    zh: '預付利息',
  },

  'transactions.activityDetail.fields.to': { en: 'To', zh: '至' },
  'transactions.activityDetail.fields.ownAccountNumber': { en: 'Your account number', zh: '你的戶口號碼' },
  'transactions.activityDetail.fields.merchantReferenceNumber': { en: 'Merchant reference', zh: '商戶參考編號' },
  'transactions.activityDetail.fields.message': { en: 'Message', zh: '訊息' },
  'transactions.activityDetail.fields.referenceNumber': { en: 'Reference number', zh: '參考編號' },
  'transactions.activityDetail.fields.exchangeRate': { en: 'Exchange rate', zh: '匯率' },
  'transactions.activityDetail.fields.fxMarkupRate': {
    en: 'Includes a {fxMarkupRate} markup',
    zh: '已包括 {fxMarkupRate} 差價',
  },
  'transactions.activityDetail.fields.crossBorderFeeRate': {
    en: '{crossBorderFeeRate} overseas fee included',
    zh: '已包括 {crossBorderFeeRate} 海外交易費',
  },
  'transactions.activityDetail.fields.crossBorderFeeRateDeduction': {
    en: '{crossBorderFeeRate} overseas fee deducted',
    zh: '已扣除 {crossBorderFeeRate} 海外交易費',
  },
  'transactions.activityDetail.fields.fees': { en: 'Fees', zh: '費用' },
  'transactions.activityDetail.fields.statementName': { en: 'Shown on statement as', zh: '月結單顯示名稱' },
  'transactions.activityDetail.fields.location': { en: 'Place', zh: '地點' },
  'transactions.activityDetail.fields.billAccount': { en: 'Bill number', zh: '賬單號碼' },
  'transactions.activityDetail.fields.method': { en: 'Method', zh: '方式' },
  'transactions.activityDetail.fields.expires': { en: 'Expires', zh: '到期時間' },
  'transactions.activityDetail.fields.sold': { en: 'You sold', zh: '賣出' },
  'transactions.activityDetail.fields.bought': { en: 'You bought', zh: '買入' },
  'transactions.activityDetail.fields.savingRule': { en: 'Saving rule', zh: '儲蓄指示' },
  'transactions.activityDetail.fields.requestees': { en: 'Requested from', zh: '收款對象' },
  'transactions.activityDetail.fields.breakdown': { en: 'Made up of', zh: '明細' },
  'transactions.activityDetail.values.method.kiv': { en: 'Within Kiv', zh: 'Kiv 行內轉賬' },
  'transactions.activityDetail.values.method.fps': { en: 'FPS', zh: '轉數快' },
  'transactions.activityDetail.values.method.rtgs': { en: 'RTGS', zh: '即時支付結算 (RTGS)' },
  'transactions.activityDetail.values.kivPlusFeeWaiver': { en: 'Waived for KivPlus members', zh: 'KivPlus 會員獲豁免' },
  'transactions.activityDetail.fees.overseasFee.description': {
    en: 'When you pay in another currency, or a merchant charges you from outside Hong Kong, the card network’s fee is part of the amount that you see. There’s nothing more to pay later.',
    zh: '當你以外幣簽賬，或商戶在香港以外地方處理交易，卡組織的費用會計入所顯示的金額，之後不會另行收費。',
  },
  'transactions.activityDetail.fees.termsAndConditions.button.label': {
    en: 'See fees and charges',
    zh: '查看收費詳情',
  },
  'transactions.activityDetail.fees.termsAndConditions.button.link': {
    en: 'https://www.kiv.example/en/fees',
    zh: 'https://www.kiv.example/zh/fees',
  },

  'transactions.activityDetail.billPaymentTransactionStatusDescription.splitCardPayment': {
    en: 'We paid this card bill for you. You repay it in monthly instalments.',
    zh: '我們已為你繳付此信用卡賬單，你會以每月分期償還。',
  },
  'transactions.activityDetail.statusDescription.ownAccountTransaction.failed.ERR_DEP_TRANS_001': {
    en: 'There wasn’t enough money in the account, so nothing was moved.',
    zh: '戶口結餘不足，因此沒有轉移任何款項。',
  },
  'transactions.activityDetail.fee.statusDescription.COMPLETED': {
    en: 'This fee has been taken from your account.',
    zh: '此費用已從你的戶口扣除。',
  },
  'transactions.activityDetail.fee.statusDescription.PENDING': {
    en: 'This fee is taken once the transaction is complete.',
    zh: '此費用會在交易完成後扣除。',
  },
  'transactions.activityDetail.fee.statusDescription.FAILED': {
    en: 'You weren’t charged this fee.',
    zh: '我們沒有收取此費用。',
  },
  'transactions.activityDetail.fee.statusDescription.REFUNDED': {
    en: 'We’ve returned this fee to your account.',
    zh: '此費用已退回你的戶口。',
  },
  'transactions.activityDetail.fx.statusDescription.COMPLETED': {
    en: 'The money has been exchanged at the rate shown.',
    zh: '款項已按所示匯率兌換。',
  },
  'transactions.activityDetail.fx.statusDescription.PENDING': {
    en: 'We’re exchanging your money.',
    zh: '我們正在為你兌換。',
  },
  'transactions.activityDetail.fx.statusDescription.FAILED': {
    en: 'We couldn’t make this exchange. Your balances haven’t changed.',
    zh: '未能完成兌換，你的結餘沒有改變。',
  },
  'transactions.activityDetail.loCInstalmentChargingTransaction.statusDescription.COMPLETED': {
    en: 'This instalment has been added to your statement.',
    zh: '此期供款已記入你的月結單。',
  },
  'transactions.activityDetail.loCInstalmentChargingTransaction.statusDescription.PENDING': {
    en: 'We’re adding this instalment to your statement.',
    zh: '我們正將此期供款記入你的月結單。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
