import { countryOf, HOME_COUNTRY } from '../../base/whereabouts.ts';
import type { DomainContent } from '../DomainContent.ts';

export const overseasNotices: NonNullable<DomainContent['notices']> = (bank, customer) => {
  const country = countryOf(bank, customer.id);
  if (country === HOME_COUNTRY) return [];
  const nameIn = (locale: string) => new Intl.DisplayNames(locale, { type: 'region' }).of(country);

  return [
    {
      id: `overseas-${country}`,
      boundedContext: 'dashboard',
      type: 'OVERSEA_FX',
      title: { en: `Welcome to ${nameIn('en')}`, zh: `歡迎來到${nameIn('zh-HK')}` },
      content: {
        en: 'Exchange at live rates, then pay like a local with your Kiv card.',
        zh: '以即時匯率兌換外幣，用 Kiv 卡像當地人一樣消費。',
      },
    },
  ];
};
