import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'transactions.activityDetail.customField.zephyrMembershipNumber.label': { en: 'Membership number', zh: '會員號碼' },
  'transactions.activityDetail.customField.zephyrName.label': { en: 'Member’s name', zh: '會員姓名' },
  'transactions.activityDetail.customField.zephyrRewardType.label': { en: 'Reward type', zh: '獎賞類別' },
  'transactions.activityDetail.customField.zephyrRewardType.SPENDING': { en: 'Card spending', zh: '簽賬' },
  'transactions.activityDetail.customField.zephyrRewardType.TIME_DEPOSIT': { en: 'Time deposit', zh: '定期存款' },
  'transactions.activityDetail.customField.zephyrRewardType.CAMPAIGN': { en: 'Promotion', zh: '推廣活動' },
  'transactions.activityDetail.customField.zephyrRemark.label': { en: 'Remark', zh: '備註' },
  'transactions.activityDetail.customField.zephyrRemark.scratchCard': { en: 'Scratch card', zh: '刮刮卡' },
  'transactions.activityDetail.customField.unsuccessfulReason.label': { en: 'Why it failed', zh: '未能完成的原因' },
  'transactions.activityDetail.error.ERR_PAY_101.label': {
    en: 'There wasn’t enough money in the account.',
    zh: '戶口結餘不足。',
  },
  'transactions.activityDetail.error.ERR_PAY_102.label': {
    en: 'It was over your daily limit.',
    zh: '超出你的每日限額。',
  },
  'transactions.activityDetail.error.ERR_PAY_107.label': {
    en: 'The receiving bank sent it back.',
    zh: '收款銀行退回款項。',
  },
  'transactions.activityDetail.error.ERR_REMIT_001.label': {
    en: 'Overseas transfers were paused.',
    zh: '海外匯款服務當時暫停。',
  },
  'transactions.activityDetail.error.ERR_REMIT_003.label': {
    en: 'The amount was outside the range for this currency.',
    zh: '金額超出此貨幣的匯款範圍。',
  },
  'transactions.activityDetail.error.UNKNOWN.label': { en: 'Something went wrong on the way.', zh: '處理時出現問題。' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
