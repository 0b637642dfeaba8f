import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.voluntaryCorporateActions.details.choiceDividend.header': { en: 'Dividend', zh: '股息選擇' },
  'investments.voluntaryCorporateActions.details.choiceDividend.title': {
    en: 'Cash or new shares?',
    zh: '現金或新股？',
  },
  'investments.voluntaryCorporateActions.details.choiceDividend.subtitle': {
    en: 'Enter how many of your shares should be paid in each way.',
    zh: '請輸入以每種方式收取股息的股數。',
  },
  'investments.voluntaryCorporateActions.details.rightsIssue.header': { en: 'Rights issue', zh: '供股' },
  'investments.voluntaryCorporateActions.details.rightsIssue.title': {
    en: 'Take up your rights?',
    zh: '行使供股權？',
  },
  'investments.voluntaryCorporateActions.details.rightsIssue.subtitle': {
    en: 'Enter how many rights you’d like to use. The others lapse.',
    zh: '請輸入欲行使的供股權數目，其餘將會失效。',
  },
  'investments.voluntaryCorporateActions.details.tender.header': { en: 'Tender offer', zh: '收購要約' },
  'investments.voluntaryCorporateActions.details.tender.title': { en: 'Accept the offer?', zh: '接納要約？' },
  'investments.voluntaryCorporateActions.details.tender.subtitle': {
    en: 'Enter how many shares you’d like to sell. You keep the rest.',
    zh: '請輸入接納要約的股數，其餘股份你可繼續持有。',
  },
  'investments.voluntaryCorporateActions.details.holdingsOnRecordV2': {
    en: 'Shares on record: {amount}',
    zh: '登記持股 {amount} 股',
  },
  'investments.voluntaryCorporateActions.details.availableRightsV2': {
    en: 'Rights available: {amount}',
    zh: '可用供股權 {amount} 份',
  },
  'investments.voluntaryCorporateActions.details.aboutOffer': { en: 'About this offer', zh: '關於此方案' },
  'investments.voluntaryCorporateActions.details.rejected': {
    en: 'Your last choice wasn’t accepted. You can send it again, or choose something else.',
    zh: '你上次的選擇未獲接納。你可再次提交，或作出其他選擇。',
  },
  'investments.voluntaryCorporateActions.details.input.description.numberOfShares': {
    en: '{description} (shares)',
    zh: '{description}（股數）',
  },
  'investments.voluntaryCorporateActions.details.input.description.rights': {
    en: '{description} (rights)',
    zh: '{description}（供股權）',
  },
  'investments.voluntaryCorporateActions.details.input.helperText.rightsIssue': {
    en: 'New shares: {shares}',
    zh: '可獲新股：{shares}',
  },
  'investments.voluntaryCorporateActions.details.input.error.exceedsEntitlement': {
    en: 'You can enter up to {amount} in all.',
    zh: '合共最多可輸入 {amount}。',
  },
  'investments.voluntaryCorporateActions.details.input.error.cash': {
    en: 'That costs more than the cash in your investment account.',
    zh: '所需金額超出你投資戶口的現金。',
  },
  'investments.voluntaryCorporateActions.details.transferMoney': {
    en: 'Move {amount} into your investment account to use this many rights.',
    zh: '轉入 {amount} 至投資戶口，即可行使此數量的供股權。',
  },
  'investments.voluntaryCorporateActions.details.footer.key.companyName': { en: 'Company', zh: '公司' },
  'investments.voluntaryCorporateActions.details.footer.key.dividendPerShare': {
    en: 'Dividend per share',
    zh: '每股股息',
  },
  'investments.voluntaryCorporateActions.details.footer.key.subscriptionPrice': {
    en: 'Price per new share',
    zh: '每股認購價',
  },
  'investments.voluntaryCorporateActions.details.footer.key.buyingPower': { en: 'Available cash', zh: '可用現金' },
  'investments.voluntaryCorporateActions.details.footer.key.totalEstimatedAmount': {
    en: 'Estimated total',
    zh: '預計總額',
  },
  'investments.voluntaryCorporateActions.details.estimate.error': {
    en: 'We couldn’t work out the cost.',
    zh: '暫時未能計算費用。',
  },
  'investments.voluntaryCorporateActions.details.cta.pendingSettlement': { en: 'Settling', zh: '交收中' },
  'investments.voluntaryCorporateActions.details.cta.expired': { en: 'Expired', zh: '已過期' },
  'investments.voluntaryCorporateActions.details.cta.processing': { en: 'Processing', zh: '處理中' },
  'investments.voluntaryCorporateActions.details.cta.completed': { en: 'Completed', zh: '已完成' },
  'investments.voluntaryCorporateActions.details.cta.editMode': { en: 'Change my choice', zh: '更改選擇' },
  'investments.voluntaryCorporateActions.details.confirmationModal.title': { en: 'Check your choice', zh: '核對選擇' },
  'investments.voluntaryCorporateActions.details.confirmationModal.key.companyName': { en: 'Company', zh: '公司' },
  'investments.voluntaryCorporateActions.details.confirmationModal.key.subscribedShares': {
    en: 'New shares',
    zh: '認購新股',
  },
  'investments.voluntaryCorporateActions.details.confirmationModal.key.subscribedPrice': {
    en: 'Price per new share',
    zh: '每股認購價',
  },
  'investments.voluntaryCorporateActions.details.confirmationModal.key.totalEstimatedAmount': {
    en: 'Estimated total',
    zh: '預計總額',
  },
  'investments.voluntaryCorporateActions.details.confirmationModal.key.subscriptionAmount': {
    en: 'For the shares',
    zh: '認購金額',
  },
  'investments.voluntaryCorporateActions.details.confirmationModal.key.fee': { en: 'Handling fee', zh: '手續費' },
  'investments.voluntaryCorporateActions.details.confirmationModal.value.inputShares': {
    en: '{amount} {shareUnit}',
    zh: '{amount} {shareUnit}',
  },
  'investments.voluntaryCorporateActions.details.submitted.title': {
    en: 'We’ve got your choice',
    zh: '已收到你的選擇',
  },
  'investments.voluntaryCorporateActions.details.submitted.description': {
    en: 'We’ll tell you once the custodian has confirmed it.',
    zh: '託管人確認後，我們會通知你。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
