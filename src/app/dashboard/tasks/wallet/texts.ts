import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'cards.walletVerification.title': { en: 'Are you adding your card to a wallet?', zh: '你正在把卡加入手機錢包嗎？' },
  'cards.walletVerification.description': {
    en: '“{device}” asked on {time} to use your card ending {last4}. Approve only if it’s yours.',
    zh: '「{device}」於 {time} 要求使用你尾號 {last4} 的卡付款。請只批准你自己的裝置。',
  },
  'cards.walletVerification.cta.approve': { en: 'Yes, approve', zh: '是，批准' },
  'cards.walletVerification.cta.reject': { en: 'No, it wasn’t me', zh: '不是我本人' },
  'cards.walletVerification.failed.title': { en: 'We couldn’t confirm your answer', zh: '未能確認你的回覆' },
  'cards.walletVerification.failed.description': {
    en: 'Check your connection, or answer again in a moment.',
    zh: '請檢查網絡連線，或稍後再回覆。',
  },
  'cards.walletVerification.none.title': { en: 'Nothing to approve', zh: '沒有待批准的裝置' },
  'cards.walletVerification.none.description': {
    en: 'No device is waiting to use your card.',
    zh: '現時沒有裝置要求使用你的卡。',
  },
  'cards.walletVerification.approved.title': { en: 'Your card is in the wallet', zh: '卡已加入手機錢包' },
  'cards.walletVerification.approved.description': {
    en: 'You can now pay with “{device}”.',
    zh: '你現在可以用「{device}」付款。',
  },
  'cards.walletVerification.rejected.title': { en: 'We’ve stopped that device', zh: '已拒絕該裝置' },
  'cards.walletVerification.rejected.description': {
    en: '“{device}” can’t use your card. Someone may know your card details, so lock the card on its page and order a new one.',
    zh: '「{device}」無法使用你的卡。你的卡資料可能已外洩，請在卡頁面鎖卡並申請補發。',
  },
  'cards.walletVerification.cta.nextDevice': { en: 'Check the next device', zh: '查看下一部裝置' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
