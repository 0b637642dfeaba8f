import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'contactService.chat.minimised': { en: 'Back to your chat', zh: '返回對話' },
  'contactService.chat.system.topic': { en: 'About: {topic}', zh: '查詢事項：{topic}' },
  'contactService.chat.system.CHAT_HAS_ENDED': { en: 'This chat has ended', zh: '對話已結束' },
  'contactService.chat.bot.greeting': {
    en: 'Hi! Tell us what you need and we’ll take it from there. We’ll never ask for your passcode.',
    zh: '你好！請告訴我們你需要甚麼協助。我們絕不會向你索取密碼。',
  },
  'contactService.chat.bot.reportLoss': {
    en: 'Sorry to hear that. If your card is missing, lock it in the app now, then tell us what happened.',
    zh: '很抱歉發生這情況。如你遺失了卡，請立即在應用程式內鎖卡，再告訴我們詳情。',
  },
  'contactService.chat.fileRefused': {
    en: 'That file didn’t pass our security check.',
    zh: '此檔案未能通過安全檢查。',
  },

  'contactService.chat.errors.connection.title': { en: 'We couldn’t connect the chat', zh: '未能連接對話' },
  'contactService.chat.errors.connection.description': {
    en: 'Check your connection, or try again in a moment.',
    zh: '請檢查網絡連線，或稍後再試。',
  },
  'contactService.chat.errors.history.title': { en: 'We couldn’t load your messages', zh: '未能載入訊息' },
  'contactService.chat.errors.history.description': {
    en: 'Check your connection, or try again in a moment.',
    zh: '請檢查網絡連線，或稍後再試。',
  },
  'contactService.chat.errors.closed.title': { en: 'This chat has ended', zh: '對話已結束' },
  'contactService.chat.errors.closed.description': {
    en: 'You can read it and resume it in the help centre.',
    zh: '你可在支援中心查看或繼續此對話。',
  },
  'contactService.chat.errors.ongoing.title': { en: 'You have another chat open', zh: '你有另一個對話正在進行' },
  'contactService.chat.errors.ongoing.description': {
    en: 'Ask your question there, or resume this one when it has ended.',
    zh: '請在該對話中查詢，或待其結束後再繼續此對話。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
