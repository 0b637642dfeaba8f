import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'payment.success.laisee.title': { en: 'Laisee sent', zh: '利是已送出' },
  'payment.success.recurring.description': {
    en: 'We’ll send the next ones automatically. You can change or stop them under Rules.',
    zh: '其後的轉賬會自動進行，你可在「自動指示」更改或取消。',
  },
  'payment.success.scheduled.description': {
    en: 'We’ll send it at 7 am Hong Kong time on the day. Make sure enough is available by then.',
    zh: '我們會於當日香港時間上午 7 時轉出，請確保屆時有足夠可用結餘。',
  },
  'payment.failure.title': { en: 'Your transfer didn’t go through', zh: '未能完成轉賬' },
  'payment.failure.description': { en: 'The money is back where it came from.', zh: '款項已退回付款戶口。' },
  'payment.cta.shareTransaction': { en: 'Share receipt', zh: '分享收據' },
  'payment.cta.tellYourFriend': { en: 'Tell your friend', zh: '通知親友' },
  'payment.cta.goBackToMerchant': { en: 'Back to the merchant', zh: '返回商戶' },
  'payment.returnToMerchant.destination': {
    en: 'This opens {place}. Your payment is made, so don’t enter your passcode or pay again there.',
    zh: '即將開啟 {place}。付款已經完成，切勿在該處輸入你的密碼或再次付款。',
  },
  'payment.returnToMerchant.title': { en: 'Still here?', zh: '未有返回商戶？' },
  'payment.returnToMerchant.description': {
    en: 'Open the merchant’s app yourself to see your order.',
    zh: '請自行開啟商戶的應用程式查看訂單。',
  },
  'payment.savePayeePrompt.title': { en: 'Save this payee?', zh: '儲存此收款人？' },
  'payment.savePayeePrompt.description': {
    en: 'Next time you can pay {name} with one tap.',
    zh: '下次只需一按，即可轉賬給 {name}。',
  },
  'payment.savePayeePrompt.cta': { en: 'Save payee', zh: '儲存收款人' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
