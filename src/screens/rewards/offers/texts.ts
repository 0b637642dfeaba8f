/*
 * Holds the English and Chinese texts for the offer list, the enrolment, the details of an offer
 * and the errors, and makes their keys known to the type system. Components get a text by its key
 * from useTranslation. Some modules import this one without taking a name from it, which makes
 * sure that it is evaluated before their own code runs. The error map writes keys out as strings,
 * so renaming one of those here means changing it there too.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Each key needs both languages, and a placeholder such as {country} must be spelt alike in the
 * two, or one of them would not get its value. The percent sign stands outside {percentage}, so
 * the value is the bare number: 5 reads as '5% of the purchase'. The list's error speaks of some
 * offers because it also appears when one source has failed and the other has not. The title for
 * an ended offer exists twice, for the details and for ERR_PCLO_003, so a new wording belongs in
 * both.
 */
const texts = defineTexts({
  'discover.rewards.campaigns.activation.activate': { en: 'Activate', zh: '啟動' },
  'discover.rewards.campaigns.activation.activated': { en: 'Activated', zh: '已啟動' },
  'discover.rewards.hub.kivPicksOffers.list.pill': { en: 'Paid to your account', zh: '回贈存入戶口' },
  'discover.rewards.hub.kivPicksOffers.list.empty': {
    en: 'No offers here yet. Try another category or country.',
    zh: '暫時沒有優惠，試試其他類別或國家。',
  },
  'discover.rewards.hub.kivPicksOffers.list.error': {
    en: 'Some offers couldn’t be loaded',
    zh: '部分優惠未能載入',
  },
  'discover.rewards.hub.kivPicksOffers.country.Everywhere': { en: 'Everywhere', zh: '所有地方' },
  'discover.rewards.hub.kivPicksOffers.country.title': { en: 'Where do you want to spend?', zh: '你想在哪裏消費？' },
  'discover.rewards.hub.kivPicksOffers.country.label': { en: 'Offers in: {country}', zh: '優惠地點：{country}' },
  'discover.rewards.hub.kivPicksOffers.join.title': { en: 'Offers that live on your card', zh: '為你的卡而設的優惠' },
  'discover.rewards.hub.kivPicksOffers.join.description': {
    en: 'Join once, activate what you like, and pay as usual.',
    zh: '登記一次，啟動喜歡的優惠，之後如常付款。',
  },
  'discover.rewards.hub.kivPicksOffers.join.cta': { en: 'Join KivPicks', zh: '登記 KivPicks' },

  'cards.kivPicks.enrolment.title': { en: 'Meet your KivPicks', zh: '認識 KivPicks' },
  'cards.kivPicks.enrolment.cta': { en: 'Join for free', zh: '免費登記' },
  'cards.kivPicks.enrolment.later': { en: 'See the offers first', zh: '先看優惠' },
  'cards.kivPicks.enrolment.agree': { en: 'Agree and join', zh: '同意並登記' },
  'cards.kivPicks.enrolment.welcomeModal.title': { en: 'Welcome to KivPicks', zh: '歡迎使用 KivPicks' },
  'cards.kivPicks.enrolment.welcomeModal.description': {
    en: 'Activate an offer, pay with your Kiv card, and we’ll take care of the rest.',
    zh: '啟動優惠，以 Kiv 卡付款，其餘交給我們。',
  },
  'cards.kivPicks.enrolment.welcomeModal.cta.view': { en: 'See my offers', zh: '查看優惠' },

  'rewards.schemeOffer.details': { en: 'The offer', zh: '優惠詳情' },
  'rewards.schemeOffer.reward': { en: 'You get back', zh: '回贈' },
  'rewards.schemeOffer.reward.value': { en: '{percentage}% of the purchase', zh: '簽賬額 {percentage}%' },
  'rewards.schemeOffer.minimum': { en: 'Minimum purchase', zh: '最低簽賬' },
  'rewards.schemeOffer.maximum': { en: 'Up to', zh: '回贈上限' },
  'rewards.schemeOffer.until': { en: 'Last day', zh: '最後一日' },
  'rewards.schemeOffer.where': { en: 'Where', zh: '適用地點' },
  'rewards.schemeOffer.note': {
    en: 'Pay the whole amount in one go. The reward arrives in your main account about five days later.',
    zh: '須以單次簽賬付款，回贈約五日後存入你的主要戶口。',
  },
  'rewards.schemeOffer.transactions': { en: 'Purchases that count', zh: '合資格簽賬' },
  'rewards.schemeOffer.transactions.none': {
    en: 'Nothing yet. Purchases that earn this offer will show up here.',
    zh: '暫時沒有紀錄，合資格的簽賬會在此顯示。',
  },
  'rewards.schemeOffer.status.PENDING': { en: 'On its way', zh: '處理中' },
  'rewards.schemeOffer.status.COMPLETED': { en: 'Paid', zh: '已存入' },
  'rewards.schemeOffer.status.FAILED': { en: 'Not paid', zh: '不合資格' },
  'rewards.schemeOffer.activate': { en: 'Activate offer', zh: '啟動優惠' },
  'rewards.schemeOffer.active': { en: 'This offer is active', zh: '此優惠已啟動' },
  'rewards.schemeOffer.gone': { en: 'This offer has ended', zh: '此優惠已結束' },
  'rewards.schemeOffer.gone.description': {
    en: 'There are more where it came from.',
    zh: '還有更多優惠等你發掘。',
  },
  'rewards.schemeOffer.more': { en: 'See other offers', zh: '查看其他優惠' },

  'errors.ERR_PCLO_001.title': { en: 'KivPicks isn’t open to you yet', zh: '你暫時未能使用 KivPicks' },
  'errors.ERR_PCLO_001.description': {
    en: 'We offer it to holders of a Hong Kong identity card only. Your other rewards stay as they are.',
    zh: '此服務只適用於香港身份證持有人，你的其他獎賞不受影響。',
  },
  'errors.ERR_PCLO_002.title': { en: 'Join KivPicks first', zh: '請先登記 KivPicks' },
  'errors.ERR_PCLO_002.description': {
    en: 'It’s free and takes a moment. Then you can activate this offer.',
    zh: '登記免費，只需片刻，之後即可啟動此優惠。',
  },
  'errors.ERR_PCLO_003.title': { en: 'This offer has ended', zh: '此優惠已結束' },
  'errors.ERR_PCLO_003.description': {
    en: 'It can’t be activated any more. Have a look at the others.',
    zh: '優惠已不能啟動，看看其他優惠吧。',
  },
});

/**
 * Declaration merging adds the keys to the shared Texts interface. The body is empty because the
 * members come from the extended type, which is derived from the object above, so a new text needs
 * no change here.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
