import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'notifications.centre.title': { en: 'Notifications', zh: '通知' },
  'notifications.centre.settings': { en: 'Notification settings', zh: '通知設定' },
  'notifications.centre.unread': { en: 'Unread', zh: '未讀' },
  'notifications.centre.actions': { en: 'Options for {title}', zh: '「{title}」的選項' },
  'notifications.centre.markAsRead': { en: 'Mark as read', zh: '標示為已讀' },
  'notifications.centre.delete': { en: 'Delete', zh: '刪除' },
  'notifications.centre.empty.title': { en: 'You’re all caught up', zh: '暫時沒有通知' },
  'notifications.centre.empty.description': {
    en: 'Payments, card activity and news about your account will show here.',
    zh: '付款、卡交易及戶口消息都會在這裏顯示。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
