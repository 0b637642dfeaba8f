import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'settings.appSettings.notification.forcePushNotification.tooltip.title': {
    en: 'Know when money moves',
    zh: '資金一動，即時知道',
  },
  'settings.appSettings.notification.forcePushNotification.tooltip.description': {
    en: 'Turn on notifications, and we’ll tell you about payments and anything that needs you.',
    zh: '開啟通知，收付款項或有事需要你處理時，我們會立即通知你。',
  },
  'settings.appSettings.notification.forcePushNotification.tooltip.cta': { en: 'See settings', zh: '前往設定' },
  'settings.appSettings.notification.forcePushNotification.popup.title': {
    en: 'Don’t miss what matters',
    zh: '重要消息，不再錯過',
  },
  'settings.appSettings.notification.forcePushNotification.popup.description': {
    en: 'Get a notification when you’re paid, when your card is used and when something looks wrong.',
    zh: '收到款項、以卡簽賬或發現可疑交易時，即時收到通知。',
  },
  'settings.appSettings.notification.forcePushNotification.popup.blocked': {
    en: 'Your notifications are on, but this phone doesn’t let them through. Allow them to hear about payments and anything that looks wrong.',
    zh: '你已開啟通知，但此手機未有允許。請允許通知，以便即時得知收付款項及可疑交易。',
  },
  'settings.appSettings.notification.forcePushNotification.popup.cta': { en: 'Turn on notifications', zh: '開啟通知' },
  'settings.appSettings.notification.forcePushNotification.popup.failed': {
    en: 'We couldn’t turn them on. Please try again.',
    zh: '未能開啟通知，請再試一次。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
