import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.borrowing.free': {
    en: 'You’re borrowing {total} on Kiv Credit, with no transfer fee.',
    zh: '你將以 Kiv 信貸借款 {total}，免轉賬手續費。',
  },
  'payment.borrowing.withFee': {
    en: 'You’re borrowing {total} on Kiv Credit, including a fee of {fee}.',
    zh: '你將以 Kiv 信貸借款 {total}，當中包括手續費 {fee}。',
  },
  'payment.borrowing.later': {
    en: 'You’ll borrow this on Kiv Credit, for a fee of up to {fee} per transfer.',
    zh: '你將以 Kiv 信貸借款轉賬，每次手續費最多 {fee}。',
  },
  'payment.borrowing.recurring': {
    en: '{today} Each later transfer costs up to {fee}.',
    zh: '{today}其後每次手續費最多 {fee}。',
  },
  'payment.creditThreshold.pill': { en: 'Unlocked', zh: '已解鎖' },
  'lending.fpsTransfer.unlockTransferThreshold.amount.number': { en: '3,000', zh: '3,000' },
  'lending.fpsTransfer.inputDetails.lockThreshold.insight.title': {
    en: 'Transfers from Kiv Credit cost {fee}, at least {minimum}',
    zh: '以 Kiv 信貸轉賬的手續費為 {fee}，最低 {minimum}',
  },
  'lending.fpsTransfer.inputDetails.lockThreshold.insight.description.v2': {
    en: 'Spend {amount} HKD by card from Kiv Credit in {month} to unlock a fee-free allowance.',
    zh: '於 {month}以 Kiv 信貸簽賬滿 {amount} HKD，即可解鎖免手續費額度。',
  },
  'lending.fpsTransfer.inputDetails.lockThreshold.insight.learnMore.cta': { en: 'Learn more', zh: '了解更多' },
  'lending.fpsTransfer.inputDetails.unlockThreshold.insight.title': {
    en: '{amount} left fee-free in {month}',
    zh: '{month}尚餘 {amount} 免手續費額度',
  },
  'lending.fpsTransfer.inputDetails.unlockThreshold.insight.description': {
    en: 'Above that, transfers from Kiv Credit cost {fee}, at least {minimum}.',
    zh: '以 Kiv 信貸轉賬，超出部分收取 {fee} 手續費，最低 {minimum}。',
  },
  'payment.inputDetails.creditTransfer.insight.title': {
    en: '{amount} {currency} left fee-free in {month}',
    zh: '{month}尚餘 {amount} {currency} 免手續費額度',
  },
  'payment.inputDetails.creditTransfer.insight.description': {
    en: 'Above that there is a fee. You’ll see it before you confirm.',
    zh: '超出部分須付手續費，確認前會向你顯示。',
  },
  'payment.inputDetails.creditTransfer.insight.title.campaign': {
    en: 'Transfers from Kiv Credit may cost a fee in {month}',
    zh: '{month}以 Kiv 信貸轉賬或須付手續費',
  },
  'payment.inputDetails.creditTransfer.insight.description.campaign': {
    en: 'You’ll see the fee before you confirm.',
    zh: '確認前會向你顯示手續費。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
