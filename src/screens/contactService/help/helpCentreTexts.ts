/*
 * Defines the English and Chinese wording of the help centre, its enquiries, sales topics and
 * contact pages, and adds the keys to the shared Texts type. The module exports nothing: screens
 * import it for its side effect, so that defineTexts has run before they render, and then reach a
 * text by its key through useTranslation. A screen that uses one of these keys should therefore
 * keep its import, even though no name is taken from it.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Some keys are put together at run time, so a search for the full key does not find their use.
 * HelpCentreContactScreen joins the category into the title key: loanSales gives
 * contactService.helpCentre.loanSales.title. The loan and offer lists do the same with the topic,
 * so rewardsProgress gives contactService.contactCentreTopicDescription.rewardsProgress. Renaming
 * or adding a category or topic in contactCategories means doing the same here, with the same
 * spelling and in both languages.
 */
const texts = defineTexts({
  'contactService.helpCentre.title': { en: 'Help centre', zh: '支援中心' },
  'contactService.helpCentre.header': { en: 'How can we help?', zh: '有甚麼可以幫到你？' },
  'contactService.helpCentre.contact.note': { en: 'Chat or call, at any hour', zh: '全天候網上對話或通話' },
  'contactService.helpCentre.chat.endedChat': { en: 'Ended chats', zh: '已結束的對話' },
  'contactService.helpCentre.chat.showMore': { en: 'Show earlier chats', zh: '顯示較早的對話' },
  'contactService.helpCentre.conversations.failed': { en: 'We couldn’t load your chats.', zh: '未能載入你的對話。' },
  'contactService.helpCentre.media.photo': { en: 'Photo', zh: '相片' },
  'contactService.helpCentre.media.pdf': { en: 'PDF document', zh: 'PDF 文件' },
  'contactService.helpCentre.features.title': { en: 'Guides', zh: '使用指南' },
  'contactService.helpCentre.features.seeAll': { en: 'See all guides', zh: '查看所有指南' },
  'contactService.helpCentre.enquiry.callUs': { en: 'Call us in the app', zh: '經應用程式致電' },
  'contactService.helpCentre.enquiry.backToCall': { en: 'Back to your call', zh: '返回通話' },
  'contactService.helpCentre.enquiry.needMore': { en: 'Still need a hand?', zh: '仍需要協助？' },
  'contactService.helpCentre.enquiry.chatClosed': { en: 'Our chat is closed right now.', zh: '網上對話暫停服務。' },
  'contactService.helpCentre.enquiry.howToContact': {
    en: 'Tell us what happened. If your money may be at risk, call us now.',
    zh: '請告訴我們發生甚麼事。如款項可能有風險，請立即致電。',
  },

  'contactService.helpCentre.loanSales.title': { en: 'Ask about loans', zh: '貸款查詢' },
  'contactService.helpCentre.loanSales.note': {
    en: 'Find the way to borrow that suits you',
    zh: '找出適合你的借貸方案',
  },
  'contactService.helpCentre.offersAndPromotions.title': { en: 'Offers and campaigns', zh: '優惠及推廣' },
  'contactService.helpCentre.offersAndPromotions.note': { en: 'Check an offer or a reward', zh: '查詢優惠或獎賞' },
  'contactService.helpCentre.offersAndPromotions.hint': {
    en: 'Choose a topic to start a chat.',
    zh: '選擇主題，開始對話。',
  },
  'contactService.contactCentreTopicDescription.salesInstantLoan': {
    en: 'Turn your credit limit into cash',
    zh: '把信貸額套現',
  },
  'contactService.contactCentreTopicDescription.salesSplitPurchase': {
    en: 'Pay for a purchase month by month',
    zh: '把簽賬分期按月償還',
  },
  'contactService.contactCentreTopicDescription.salesInstantClear': {
    en: 'Bring other card debts together',
    zh: '整合其他信用卡結欠',
  },
  'contactService.contactCentreTopicDescription.salesOtherLoan': {
    en: 'Personal loans and anything else',
    zh: '私人貸款及其他方案',
  },
  'contactService.contactCentreTopicDescription.productPromotions': {
    en: 'Who can take part, and how',
    zh: '參加資格及方法',
  },
  'contactService.contactCentreTopicDescription.rewardsProgress': {
    en: 'When your reward will arrive',
    zh: '獎賞何時發放',
  },

  'contactService.contactus.title': { en: 'Contact us', zh: '聯絡我們' },
  'contactService.contactus.list.header': { en: 'We’re here for you', zh: '我們隨時為你效勞' },
  'contactService.contactus.list.header.description': {
    en: 'Choose how you’d like to reach us.',
    zh: '請選擇聯絡方式。',
  },
  'contactService.contactus.list.chat': { en: 'Send messages, photos and documents', zh: '傳送訊息、相片及文件' },
  'contactService.contactus.list.call': { en: 'Free, over the internet', zh: '經互聯網免費通話' },
  'contactService.contactus.list.reportLoss': { en: 'Call us at once about a lost card', zh: '遺失卡後立即致電我們' },
  'contactService.contactus.unavailable': { en: 'Not available right now', zh: '暫停服務' },
  'contactService.contactus.topic.select.label': { en: 'Choose a topic', zh: '選擇主題' },
  'contactService.contactus.otp.title': { en: 'Keep your codes to yourself', zh: '切勿透露驗證碼' },
  'contactService.contactus.otp.description': {
    en: 'We never ask for your passcode, or for a one-time code from an SMS.',
    zh: '我們絕不會索取你的密碼或短訊驗證碼。',
  },
  'contactService.contactus.bogusCalls': {
    en: 'Beware of bogus calls. If a caller says they’re from Kiv and you’re unsure, hang up and contact us here.',
    zh: '慎防偽冒來電。如有人自稱 Kiv 職員而你有懷疑，請掛線並在此聯絡我們。',
  },
});

/**
 * This merge happens at compile time only. The texts constant is read here just for its type; at
 * run time it is the defineTexts call above that matters, so the constant must stay although no
 * code reads its value.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
