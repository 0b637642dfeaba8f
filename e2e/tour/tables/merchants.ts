import type { Tour } from '../Tour.ts';

const merchantOf = (url: string, id: string, name: string) => ({
  entryId: id,
  name,
  logo: { uri: '' },
  coverImage: { uri: `${url}/artwork/coffee.amber.cover.png` },
  offers: [],
  slug: id,
});

export const tour: Tour = [
  { route: 'DiscoverExclusiveOffers' },
  {
    route: 'DiscoverExclusiveOffers',
    name: 'offer types',
    steps: [{ press: 'discover.exclusiveOffers.filter.offerType' }, { see: 'common.filter.apply' }],
  },
  {
    route: 'DiscoverMerchantDetailScreen',
    params: ({ url }) => ({ merchant: merchantOf(url, 'pier-seven', 'Pier Seven Coffee') }),
  },
  {
    route: 'DiscoverMerchantDetailScreen',
    name: 'code at the till',
    params: ({ url }) => ({ merchant: merchantOf(url, 'pier-seven', 'Pier Seven Coffee') }),
    steps: [{ press: 'discover.merchants.offer.qrCode' }, { see: 'discover.merchants.qrDrawer.title' }],
  },
];
