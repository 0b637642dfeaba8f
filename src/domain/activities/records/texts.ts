import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.field.from': { en: 'From', zh: '由' },
  'payment.field.to': { en: 'To', zh: '至' },
  'accounts.timeDeposit.name': { en: '{product} time deposit', zh: '{product}定期存款' },
  'investments.accountCard.item.title': { en: '{currency} investment account', zh: '{currency} 投資戶口' },
  'transactions.accountName.credit': { en: 'Kiv Credit', zh: 'Kiv 信貸' },
  'transactions.accountName.locked': { en: 'Zuzuv Ovuv', zh: 'Zuzuv Ovuv' },
  'transactions.accountName.bonusInterest': { en: 'Ramplet', zh: 'Ramplet' },
  'accounts.newFunds.activityListItem.reward.label': {
    en: 'Ramplet bonus ({currency})',
    zh: 'Ramplet 獎賞（{currency}）',
  },
  'accounts.newFunds.activityListItem.ownTransfer.label': { en: '{a} to {b}', zh: '{a} 轉至 {b}' },

  'transactions.activityDetail.general.defaultTitle': { en: 'Transaction', zh: '交易詳情' },
  'transactions.activityDetail.ATM.title': { en: 'Cash withdrawal', zh: '現金提款' },
  'transactions.activityDetail.CashAdvance.title': { en: 'Cash advance', zh: '現金透支' },
  'transactions.activityDetail.MilesRewardReversal.title': { en: 'Miles taken back', zh: '里數撤回' },
  'transactions.activityDetail.splitPurchase': { en: 'Split purchase', zh: '簽賬分期' },
  'transactions.activityDetail.merchantInstalment': { en: 'Merchant instalments', zh: '商戶分期' },

  'transactions.activityList.accountClosed': { en: 'closed', zh: '已結束' },
  'transactions.activityList.transfer.to': { en: 'To {name}', zh: '轉至「{name}」' },
  'transactions.activityList.transfer.from': { en: 'From {name}', zh: '由「{name}」轉入' },
  'transactions.activityList.timeDeposit.placed': { en: 'To time deposit', zh: '轉至定期存款' },
  'transactions.activityList.timeDeposit.returned': { en: 'From time deposit', zh: '由定期存款轉入' },
  'transactions.activityList.timeDeposit.reward': { en: 'Time deposit earnings', zh: '定期存款收益' },
  'transactions.activityList.interest.fx.title': { en: '{currency} interest', zh: '{currency} 利息' },
  'transactions.activityList.exchange.title': { en: '{from} to {to}', zh: '{from} 兌 {to}' },
  'transactions.activityList.exchange.recurring': { en: 'Recurring', zh: '定期兌換' },
  'transactions.activityList.jetcoInterbankTransfer.title': { en: 'JETCO transfer', zh: '銀通跨行轉賬' },
  'transactions.activityList.laisee.emoji': { en: 'Laisee', zh: '利是' },
  'transactions.activityList.request.from': { en: 'Request from {name}', zh: '{name} 的收款要求' },
  'transactions.activityList.request.to': { en: 'Request to {name}', zh: '向 {name} 收款' },
  'transactions.activityList.request.andOthers': { en: '{name} +{count}', zh: '{name} 及另外 {count} 人' },
  'transactions.activityList.insurance.title': { en: 'Insurance premium', zh: '保費' },
  'transactions.activityList.insurance.rebate.title': { en: 'Premium paid back', zh: '退還保費' },
  'transactions.activityList.remit.title': { en: 'To {name}', zh: '匯款至 {name}' },
  'transactions.activityList.travelRewards.title': { en: 'Travel reward', zh: '旅遊獎賞' },
  'transactions.activityList.citywideCampaignReward.title': { en: '{month} campaign reward', zh: '{month}推廣獎賞' },
  'transactions.activityList.cardTransactions.title': { en: 'Card purchase', zh: '簽賬' },
  'transactions.activityList.cashback.title': { en: 'Cashback', zh: '現金回贈' },
  'transactions.activityList.interest.bonus.MISSIONS': { en: 'Missions bonus', zh: '任務獎賞利息' },
  'transactions.activityList.interest.bonus.WELCOME': { en: 'Welcome bonus', zh: '迎新利息' },
  'transactions.activityList.cashback.scratchCard': { en: 'Scratch card prize', zh: '刮刮卡獎賞' },
  'transactions.activityList.cashback.clawback': { en: 'Reward taken back', zh: '獎賞撤回' },
  'transactions.activityList.investmentTradeOrder.youHave.openOrdersV2': {
    en: 'You have {count} open orders',
    zh: '你有 {count} 個未完成指示',
  },
  'transactions.activityList.highlightSection.pendingInvestmentOrders.time': {
    en: 'Pending investment orders',
    zh: '處理中的投資指示',
  },

  'transactions.activityList.fee.EARLY_REPAYMENT.title': { en: 'Early repayment fee', zh: '提早還款手續費' },
  'transactions.activityList.fee.CARD_REPLACEMENT.title': { en: 'Card replacement fee', zh: '補發新卡費用' },
  'transactions.activityList.fee.CASH_ADVANCE.title': { en: 'Cash advance fee', zh: '現金透支手續費' },
  'transactions.activityList.fee.CASH_ADVANCE.LOCAL.title': { en: 'Cash advance fee', zh: '現金透支手續費' },
  'transactions.activityList.fee.CASH_ADVANCE.OVERSEAS.title': {
    en: 'Overseas cash advance fee',
    zh: '海外現金透支手續費',
  },
  'transactions.activityList.fee.CASH_WITHDRAWAL.title': { en: 'Withdrawal fee', zh: '提款手續費' },
  'transactions.activityList.fee.CASH_WITHDRAWAL.LOCAL.title': { en: 'Withdrawal fee', zh: '提款手續費' },
  'transactions.activityList.fee.CASH_WITHDRAWAL.OVERSEAS.title': {
    en: 'Overseas withdrawal fee',
    zh: '海外提款手續費',
  },
  'transactions.activityList.fee.CREDIT_TRANSFER.title': { en: 'Credit transfer fee', zh: '信貸轉賬手續費' },
  'transactions.activityList.fee.EARLY_WITHDRAWAL.title': { en: 'Early withdrawal fee', zh: '提早提取手續費' },
  'transactions.activityList.fee.LATE_PAYMENT.title': { en: 'Late fee', zh: '逾期費用' },
  'transactions.activityList.fee.PROGRAMME_SWITCH.title': { en: 'Reward programme change fee', zh: '更改獎賞計劃費用' },
  'transactions.activityList.fee.RTGS.title': { en: 'RTGS fee', zh: 'RTGS 手續費' },
  'transactions.activityList.fee.UNKNOWN.title': { en: 'Fee', zh: '手續費' },
  'transactions.activityList.manualtransfer.ADJUSTMENT.title': { en: 'Adjustment', zh: '賬項調整' },
  'transactions.activityList.manualtransfer.ATM_TRANSACTION.title': { en: 'Cash machine refund', zh: '自動櫃員機退款' },
  'transactions.activityList.manualtransfer.GOODWILL.title': { en: 'Goodwill payment', zh: '心意補償' },
  'transactions.activityList.manualtransfer.MANUAL_TRANSFER.title': { en: 'Transfer by Kiv', zh: '由 Kiv 轉賬' },

  'transactions.activityList.splitPurchase.pending': { en: 'Splitting', zh: '分期處理中' },
  'transactions.activityList.splitPurchase.done': { en: 'Split', zh: '已分期' },
  'transactions.activityList.merchantInstalmentPill.pending': { en: 'Instalments pending', zh: '商戶分期處理中' },
  'transactions.activityList.merchantInstalment.done': { en: 'In instalments', zh: '商戶分期' },
  'transactions.activityList.balanceTransfer.title': { en: 'Balance transfer', zh: '結餘轉戶' },
  'transactions.activityList.paymentHolidaysForbalanceTransfer.active.title': {
    en: 'On payment holiday',
    zh: '還款假期中',
  },
  'transactions.activityList.paymentHolidaysForbalanceTransfer.pending.title': {
    en: 'Payment holiday pending',
    zh: '還款假期處理中',
  },
  'transactions.activityList.cardTransactions.promotion.freeInstalment.general': {
    en: '0% instalments',
    zh: '免息分期',
  },
  'transactions.activityList.cardTransactions.promotion.freeInstalment.lumen.t1': {
    en: '0% at Lumen',
    zh: 'Lumen 免息分期',
  },
  'transactions.activityList.cardTransactions.promotion.freeInstalment.zephyr.t1': {
    en: '0% on Zephyr flights',
    zh: 'Zephyr 機票免息分期',
  },
  'transactions.activityList.cardTransactions.promotion.freeInstalment.circuit.t1': {
    en: '0% at Circuit Lane',
    zh: 'Circuit Lane 免息分期',
  },
  'transactions.activityList.LoCDisburstment.drp.title': { en: 'Debt relief plan', zh: '債務紓緩計劃' },
  'transactions.activityList.LoCDisbursement.title': { en: 'Loan', zh: '貸款' },
  'transactions.activityList.LoCDisbursement.splitStatement.title': {
    en: '{loanName} - Split statement',
    zh: '{loanName} - 月結單分期',
  },
  'transactions.activityList.instalment.splitStatement.title': {
    en: '{loanName} - Split statement',
    zh: '{loanName} - 月結單分期',
  },
  'transactions.activityList.splitPurchaseClosed': {
    en: '{loanName} - Split purchase closed',
    zh: '{loanName} - 簽賬分期已結束',
  },
  'transactions.activityList.cashLoanClosed': {
    en: '{loanName} - Cash loan closed',
    zh: '{loanName} - 現金貸款已結束',
  },
  'transactions.activityList.balanceTransferClosed': {
    en: '{loanName} - Balance transfer closed',
    zh: '{loanName} - 結餘轉戶已結束',
  },
  'transactions.activityList.merchantInstalmentClosed': {
    en: '{loanName} - Instalments closed',
    zh: '{loanName} - 商戶分期已結束',
  },
  'transactions.activityList.splitStatementClosed': {
    en: '{loanName} - Split statement closed',
    zh: '{loanName} - 月結單分期已結束',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
