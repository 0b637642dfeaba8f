import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'settings.appSettings.notification.title': { en: 'Notification settings', zh: '通知設定' },
  'settings.appSettings.notification.push': { en: 'Push notifications', zh: '推送通知' },
  'settings.appSettings.notification.push.description': {
    en: 'Payments, card activity and security alerts, as they happen',
    zh: '即時收到付款、卡交易及保安提示',
  },
  'settings.appSettings.notification.reminder': {
    en: 'Notifications are off. You could miss a payment that you didn’t make.',
    zh: '通知已關閉，你或會錯過未經授權的交易提示。',
  },
  'settings.appSettings.notification.reminder.cta': { en: 'Turn on', zh: '開啟通知' },
  'settings.appSettings.notification.cnp.title': { en: 'Online card payments', zh: '網上簽賬' },
  'settings.appSettings.notification.cnp.error': {
    en: 'We couldn’t load your settings for online card payments.',
    zh: '未能載入網上簽賬的通知設定。',
  },
  'settings.appSettings.notification.cnp.scope.ALL': { en: 'Every payment', zh: '每筆交易' },
  'settings.appSettings.notification.cnp.scope.ABOVE_THRESHOLD': {
    en: 'Only above {amount}',
    zh: '只限 {amount} 以上',
  },
  'settings.appSettings.notification.cnp.modal.tab.authenticated': { en: 'Approved in app', zh: '經應用程式確認' },
  'settings.appSettings.notification.cnp.modal.tab.notAuthenticated': { en: 'Other payments', zh: '其他簽賬' },
  'settings.appSettings.notification.cnp.modal.authenticated.info': {
    en: 'Payments that **you confirmed in this app** at the checkout.',
    zh: '你在結賬時**經此應用程式確認**的簽賬。',
  },
  'settings.appSettings.notification.cnp.modal.notAuthenticated.info': {
    en: 'Payments made with **your card details alone**, such as subscriptions. We suggest hearing of every one.',
    zh: '**只憑卡資料**完成的簽賬，例如訂閱服務。建議每筆都接收通知。',
  },
  'settings.appSettings.notification.cnp.modal.scope': { en: 'Notify me of', zh: '通知範圍' },
  'settings.appSettings.notification.cnp.modal.threshold': {
    en: 'Amount, for both kinds of payment',
    zh: '金額（兩類簽賬共用）',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
