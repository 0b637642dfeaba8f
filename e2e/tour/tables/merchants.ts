import type { Tour } from '../Tour.ts';

/** Its page opens with the name that the list shows, so it is opened from there. */
const openCoffee = { press: /Pier Seven Coffee|七號碼頭咖啡/ } as const;

export const tour: Tour = [
  { route: 'DiscoverExclusiveOffers' },
  {
    route: 'DiscoverExclusiveOffers',
    name: 'offer types',
    steps: [{ press: 'discover.exclusiveOffers.filter.offerType' }, { see: 'common.filter.apply' }],
  },
  { route: 'DiscoverExclusiveOffers', steps: [openCoffee], reaches: 'DiscoverMerchantDetailScreen' },
  {
    route: 'DiscoverExclusiveOffers',
    name: 'code at the till',
    steps: [openCoffee, { press: 'discover.merchants.offer.qrCode' }, { see: 'discover.merchants.qrDrawer.title' }],
    reaches: 'DiscoverMerchantDetailScreen',
  },
];
