/*
 * Holds the English and Chinese wording of the home journey apart from the plan cards: the product
 * page, the quote, the period, the addresses and the final check. A module imports it for its side
 * effect, as HomeQuoteInfoSection does, and then looks texts up by key. The plan texts in
 * planTexts.ts share the insurance.home prefix and end up in the same Texts type, so a new key
 * should not repeat one of theirs.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Some entries state terms of the product: cover runs for a year from the chosen day, the full
 * refund ends when that day comes, and a PO box cannot receive the letters. Code that checks
 * periods or addresses has to agree with them, in both languages. The tooltip's content carries
 * its own markup, with ** around bold words and a line break and hyphen before each point, which
 * an edit must keep.
 */
const texts = defineTexts({
  'insurance.home.productDetail.name': { en: 'Home Cover', zh: '家居保' },
  'insurance.home.productDetail.title': { en: 'Everything that makes it home', zh: '守護家中一切' },
  'insurance.home.productDetail.description': {
    en: 'Cover for your belongings, whether you rent, own or let.',
    zh: '無論租住、自住或出租，家居財物都有保障。',
  },
  'insurance.home.quote.step1.title': { en: 'Tell us about your home', zh: '你的住所資料' },
  'insurance.home.occupancy.label': { en: 'Which describes you?', zh: '你是租客還是業主？' },
  'insurance.home.floorArea.label': { en: 'What’s its saleable area?', zh: '實用面積是多少？' },
  'insurance.home.quote.description': { en: 'Premium, with levy', zh: '保費連徵費' },
  'insurance.home.quote.perYear': { en: 'a year', zh: '每年' },
  'insurance.home.cta.questions': { en: 'Get a quote', zh: '即時報價' },
  'insurance.home.cta.plans': { en: 'Choose a plan to continue', zh: '請先選擇計劃' },
  'insurance.home.cta.review': { en: 'Review', zh: '核對資料' },

  'insurance.home.period.title': { en: 'When should cover start?', zh: '保障何時生效？' },
  'insurance.home.period.description': {
    en: 'It runs for a year from the day you pick. Before that day you can cancel it for a full refund, but not later.',
    zh: '保障期由所選日期起計一年。於該日前取消可獲全數退款，其後則不設退款。',
  },
  'insurance.home.period.startDate': { en: 'First day of cover', zh: '生效日期' },
  'insurance.home.period.endDate': { en: 'Last day of cover', zh: '屆滿日期' },

  'insurance.home.address.property.title': { en: 'Where’s the home?', zh: '受保住所在哪裏？' },
  'insurance.home.address.property.description': {
    en: 'We cover homes anywhere in Hong Kong.',
    zh: '香港境內的住所均可投保。',
  },
  'insurance.home.address.property.needsFloor': {
    en: 'Add the floor, and the flat if there is one.',
    zh: '請填寫樓層及單位（如有）。',
  },
  'insurance.home.buildingType.label': { en: 'Type of building', zh: '樓宇類別' },
  'insurance.home.address.property.useSameAddress': { en: 'Send letters to this address too', zh: '同時用作通訊地址' },
  'insurance.home.address.correspondence.title': { en: 'Where should letters go?', zh: '信件寄往哪裏？' },
  'insurance.home.address.correspondence.description': {
    en: 'Ostrel writes to you here about the policy and any claims.',
    zh: 'Ostrel 會將保單及索償信件寄往此地址。',
  },
  'insurance.home.address.correspondence.useOther': { en: 'Use another address', zh: '使用其他地址' },
  'insurance.home.addressTooltip.title': { en: 'Which address?', zh: '應填寫哪個地址？' },
  'insurance.home.addressTooltip.content': {
    en: '- **The insured home** is where the belongings are. A landlord enters the home that is let.\n- **The address for letters** can be any other in Hong Kong, but not a PO box.\n- Neither changes the address that Kiv has for you.',
    zh: '- **受保住所**是存放受保財物的地方。出租業主請填寫出租單位的地址。\n- **通訊地址**可以是香港境內任何其他地址，但不可以是郵政信箱。\n- 兩者都不會更改你在 Kiv 登記的地址。',
  },

  'insurance.home.confirmPolicyDrawer.title': { en: 'Check your home cover', zh: '核對家居保單' },
  'insurance.home.confirmPolicyDrawer.plan': { en: 'Plan', zh: '計劃' },
  'insurance.home.confirmPolicyDrawer.period': { en: 'Period of cover', zh: '保障期' },
  'insurance.home.confirmPolicyDrawer.occupancy': { en: 'You are', zh: '你的身份' },
  'insurance.home.confirmPolicyDrawer.floorArea': { en: 'Saleable area', zh: '實用面積' },
  'insurance.home.confirmPolicyDrawer.insuredAddress': { en: 'Insured home', zh: '受保住所' },
  'insurance.home.confirmPolicyDrawer.correspondenceAddress': { en: 'Letters go to', zh: '通訊地址' },
  'insurance.home.confirmPolicyDrawer.sameAddress': { en: 'The insured home', zh: '與受保住所相同' },
});

declare module '#/core/texts/defineTexts' {
  // The keys are derived from the object above, so a new entry joins Texts without a second list
  // to maintain.
  interface Texts extends TextsOf<typeof texts> {}
}
