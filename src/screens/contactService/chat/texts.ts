import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'contactService.contactus.topic.select.goButton.title': { en: 'Continue', zh: '繼續' },
  'contactService.helpCentre.chat.cta.resumeConversation': { en: 'Resume chat', zh: '繼續對話' },
  'contactService.appSurvey.cta.rateOurService': { en: 'Rate our service', zh: '評價我們的服務' },
  'contactService.appSurvey.tooltip': {
    en: 'How did we do? It takes half a minute to tell us.',
    zh: '我們做得好嗎？只需半分鐘即可評價。',
  },

  'contactService.chat.title': { en: 'Kiv support', zh: 'Kiv 客戶服務' },
  'contactService.chat.conversation': { en: 'Conversation', zh: '對話' },
  'contactService.chat.input': { en: 'Write a message', zh: '輸入訊息' },
  'contactService.chat.send': { en: 'Send', zh: '傳送' },
  'contactService.chat.attach': { en: 'Attach a file', zh: '加入附件' },
  'contactService.chat.typing': { en: '{name} is typing…', zh: '{name} 正在輸入…' },
  'contactService.chat.resendChat': { en: 'Not sent. Tap to send again', zh: '未能傳送，輕按重試' },
  'contactService.chat.status.PENDING': { en: 'Sending', zh: '傳送中' },
  'contactService.chat.status.SENT': { en: 'Delivered', zh: '已送達' },
  'contactService.chat.status.FAILED': { en: 'Not sent', zh: '未能傳送' },
  'contactService.chat.reconnecting': { en: 'Connection lost. Reconnecting…', zh: '連線中斷，正在重新連接…' },
  'contactService.chat.notConnected': { en: 'We couldn’t connect the chat.', zh: '未能連接對話。' },
  'contactService.chat.unavailable': {
    en: 'Chat is closed right now. Please try again later.',
    zh: '網上對話暫停服務，請稍後再試。',
  },

  'contactService.chat.file.rules': { en: 'JPEG, PNG, GIF or PDF, up to 5 MB', zh: 'JPEG、PNG、GIF 或 PDF，上限 5 MB' },
  'contactService.chat.file.TakePicture': { en: 'Take a picture', zh: '拍攝相片' },
  'contactService.chat.file.ChoosePicture': { en: 'Choose a picture', zh: '選擇相片' },
  'contactService.chat.file.ChooseDocument': { en: 'Choose a document', zh: '選擇文件' },
  'contactService.chat.file.picture': { en: 'Picture', zh: '相片' },
  'contactService.chat.file.openPicture': { en: 'Open the picture', zh: '開啟相片' },
  'contactService.chat.file.reload': { en: 'The picture didn’t load. Tap to try again', zh: '未能載入相片，輕按重試' },

  'contactService.chat.v3.welcome.title': { en: 'How can we help?', zh: '有甚麼可以幫到你？' },
  'contactService.chat.v3.welcome.description': {
    en: 'Ask us anything. You can leave at any time, and our reply will wait for you here.',
    zh: '歡迎隨時查詢。你可以先離開，我們的回覆會保留在這裏。',
  },
  'contactService.chat.v3.chooseTopic': { en: 'What is it about?', zh: '你想查詢甚麼？' },
  'contactService.chat.v3.continue': { en: 'Continue chat', zh: '繼續對話' },
  'contactService.chat.v3.newEnquiry': { en: 'New enquiry', zh: '新查詢' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
