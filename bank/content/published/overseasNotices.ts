/*
 * Returns one dashboard notice when countryOf gives a country other than HOME_COUNTRY, and an
 * empty list otherwise. The country is part of the id, so each country has a notice of its own.
 */
import { countryOf, HOME_COUNTRY } from '../../base/whereabouts.ts';
import type { DomainContent } from '../DomainContent.ts';

export const overseasNotices: NonNullable<DomainContent['notices']> = (bank, customer) => {
  const country = countryOf(bank, customer.id);
  if (country === HOME_COUNTRY) return [];
  // Intl.DisplayNames turns a region code into a name in the given locale, so JP becomes Japan in
  // English.
  const nameIn = (locale: string) => new Intl.DisplayNames(locale, { type: 'region' }).of(country);

  return [
    {
      id: `overseas-${country}`,
      boundedContext: 'dashboard',
      type: 'OVERSEA_FX',
      title: { en: `Welcome to ${nameIn('en')}`, zh: `歡迎來到${nameIn('zh-HK')}` },
      content: {
        en: 'See today’s exchange rates. Your Kiv card works here too, and pays in Hong Kong dollars.',
        zh: '查看今日匯率。Kiv 卡在當地同樣通用，並以港元扣賬。',
      },
    },
  ];
};
