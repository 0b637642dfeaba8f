/*
 * Holds the English and Chinese wording for the invitation to allow marketing calls, for the state
 * after the customer agrees, and for the page that explains the calls. The texts are registered
 * when the module is loaded, and the declaration at the end makes their keys known to the type
 * checker.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The withdrawal text describes the way through Settings, so a renamed menu entry has to be
 * changed here too, in both languages.
 */
const texts = defineTexts({
  'receiveMobileUpdate.offer.title': { en: 'Hear about offers first', zh: '率先掌握最新優惠' },
  'receiveMobileUpdate.offer.description': {
    en: 'Let Kiv call your mobile number for marketing. You can withdraw this at any time.',
    zh: '允許 Kiv 致電你的手機作推廣用途，你可隨時撤回同意。',
  },
  'receiveMobileUpdate.cta': { en: 'Allow calls', zh: '允許致電' },
  'receiveMobileUpdate.enabled.title': { en: 'Marketing calls are on', zh: '已允許推廣來電' },
  'receiveMobileUpdate.enabled.description': {
    en: 'We’ll never ask for your passcode on a call.',
    zh: '我們絕不會在電話中索取你的密碼。',
  },
  'receiveMobileUpdate.info.open': { en: 'About marketing calls', zh: '關於推廣來電' },
  'receiveMobileUpdate.info.title': { en: 'Marketing calls from Kiv', zh: 'Kiv 推廣來電' },
  'receiveMobileUpdate.info.what.title': { en: 'What we call about', zh: '來電內容' },
  'receiveMobileUpdate.info.what.description': {
    en: 'Offers and new products that may suit you. Calls about your account reach you either way.',
    zh: '可能適合你的優惠及新產品。不論你的選擇為何，我們仍會就你的戶口事宜致電。',
  },
  'receiveMobileUpdate.info.safety.title': { en: 'How to stay safe', zh: '保障自己' },
  'receiveMobileUpdate.info.safety.description': {
    en: 'We never ask for your passcode, one-time code or card details on a call. If in doubt, hang up and call our hotline.',
    zh: '我們絕不會在電話中索取你的密碼、一次性驗證碼或卡資料。如有懷疑，請掛線並致電我們的熱線。',
  },
  'receiveMobileUpdate.info.withdraw.title': { en: 'If you change your mind', zh: '改變主意' },
  'receiveMobileUpdate.info.withdraw.description': {
    en: 'You can turn calls off at any time in Settings, under Marketing preferences.',
    zh: '你可隨時在「設定」的「推廣訊息偏好」關閉。',
  },
});

/**
 * Derived from the object above, so a new key needs no second entry here.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
