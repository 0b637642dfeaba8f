import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'discover.exclusiveOffers.title': { en: 'Partner offers', zh: '商戶優惠' },
  'discover.exclusiveOffers.filter.merchant': { en: 'Merchant', zh: '商戶' },
  'discover.exclusiveOffers.filter.merchant.filtered': {
    en: 'Merchants: {selectedCount}',
    zh: '商戶：{selectedCount}',
  },
  'discover.exclusiveOffers.filter.merchant.title': { en: 'Choose merchants', zh: '選擇商戶' },
  'discover.exclusiveOffers.filter.offerType': { en: 'Offer type', zh: '優惠類別' },
  'discover.exclusiveOffers.filter.offerType.filtered': { en: 'Types: {selectedCount}', zh: '類別：{selectedCount}' },
  'discover.exclusiveOffers.filter.offerType.title': { en: 'Choose offer types', zh: '選擇優惠類別' },
  'discover.exclusiveOffers.empty.title': { en: 'No offers here', zh: '沒有相符的優惠' },
  'discover.exclusiveOffers.empty.description': {
    en: 'Try fewer filters to see more merchants.',
    zh: '減少篩選條件，即可查看更多商戶。',
  },
  'discover.exclusiveOffers.empty.clear': { en: 'Clear filters', zh: '清除篩選' },
  'discover.merchants.cashback': { en: 'Extra cashback', zh: '額外現金回贈' },
  'discover.merchants.offers': { en: 'Offers', zh: '優惠' },
  'discover.merchants.offer.period': { en: 'Until {date}', zh: '優惠期至 {date}' },
  'discover.merchants.offer.code': { en: 'Code: {code}', zh: '優惠碼：{code}' },
  'discover.merchants.offer.copyCode': { en: 'Copy code {code}', zh: '複製優惠碼 {code}' },
  'discover.merchants.offer.qrCode': { en: 'QR code', zh: '二維碼' },
  'discover.merchants.qrDrawer.title': { en: 'Show this at the till', zh: '付款時出示' },
  'discover.merchants.qrDrawer.description': {
    en: 'Have it scanned, then pay with your Kiv card.',
    zh: '讓店員掃描後，以 Kiv 卡付款。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
