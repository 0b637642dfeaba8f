/*
 * Defines the English and Chinese wording for choosing whom to ask and for paying a request, and
 * adds its keys to the app-wide `Texts` type. Other files import it for that effect alone and then
 * look the texts up by key.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * `useRequesteeChoice` builds keys from its reasons `notKiv`, `myself` and `tooMany`, so each of
 * these needs both a title and a description. The 20 in the `tooMany` texts is written out and has
 * to change together with `MAX_REQUESTEES`. Names in braces are filled in by the caller and must
 * be the same in both languages.
 */
const texts = defineTexts({
  'common.and': { en: ' and ', zh: '及' },
  'payment.requests.nameSeparator': { en: ', ', zh: '、' },
  'payment.chooseRequestees.search': { en: 'Name or phone number', zh: '姓名或電話號碼' },
  'payment.chooseRequestees.frequent': { en: 'Often paid', zh: '常用聯絡人' },
  'payment.chooseRequestees.saved': { en: 'Friends on Kiv', zh: '使用 Kiv 的朋友' },
  'payment.chooseRequestees.hint': {
    en: 'Type the phone number of anyone who banks with Kiv.',
    zh: '輸入任何 Kiv 客戶的電話號碼即可。',
  },
  'payment.chooseRequestees.add': { en: 'Add {phone}', zh: '加入 {phone}' },
  'payment.chooseRequestees.remove': { en: 'Remove {name}', zh: '移除 {name}' },
  'payment.chooseRequestees.removeMark': { en: 'Remove', zh: '移除' },
  'payment.chooseRequestees.qrCode': { en: 'Show my QR code', zh: '顯示我的收款碼' },
  'payment.chooseRequestees.qrCode.description': { en: 'Let others scan it to pay you', zh: '讓對方掃描付款' },
  'payment.chooseRequestees.notKiv.title': { en: 'They don’t bank with Kiv', zh: '對方並非 Kiv 客戶' },
  'payment.chooseRequestees.notKiv.description': {
    en: 'Requests go to Kiv customers only. You can share your QR code with them.',
    zh: '收款要求只可發給 Kiv 客戶，你可以向對方分享收款碼。',
  },
  'payment.chooseRequestees.myself.title': { en: 'That’s you', zh: '這是你本人' },
  'payment.chooseRequestees.myself.description': {
    en: 'You can include your own share on the next page.',
    zh: '你可在下一頁選擇包括你的一份。',
  },
  'payment.chooseRequestees.tooMany.title': { en: 'The list is full', zh: '名單已滿' },
  'payment.chooseRequestees.tooMany.description': {
    en: 'You can ask up to 20 people at once.',
    zh: '每次最多可向 20 人要求收款。',
  },
  'payment.chooseRequestees.noLongerValid.title': { en: 'We can’t ask everyone', zh: '未能向所有人發出要求' },
  'payment.chooseRequestees.noLongerValid.description': {
    en: 'We can no longer reach {names} at Kiv. Taken off your list: {namesCount}.',
    zh: '我們已無法在 Kiv 聯絡 {names}，並已從名單移除 {namesCount} 人。',
  },
  'payment.approveRequest.title': { en: 'Pay a request', zh: '支付收款要求' },
  'payment.approveRequest.message': { en: 'Message from {name}', zh: '{name} 的留言' },
  'payment.approveRequest.success.title': { en: 'Request paid', zh: '已付款' },
});

/**
 * Merges these keys into the shared interface, so that the compiler knows them wherever texts are
 * looked up.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
