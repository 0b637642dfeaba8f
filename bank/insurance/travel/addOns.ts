import type { Wording } from '../../content/DomainContent.ts';
import type { TravelAddOnType } from '../../frame/schema.generated.ts';
import type { Trip } from './trip.ts';

export interface AddOn {
  id: string;
  type: TravelAddOnType;
  name: Wording;
  description: Wording;
  fullPrice: string;
  /** Under the running promotion. */
  price: string;
}

type Listing = AddOn & { isOffered?(trip: Trip): boolean };

const CATALOGUE: readonly Listing[] = [
  {
    id: 'delay-boost',
    type: 'BOOST',
    name: { en: 'Double delay allowance', zh: '雙倍延誤津貼' },
    description: {
      en: 'Twice the cash allowance when your flight leaves six hours late or more.',
      zh: '航班延誤六小時或以上，現金津貼加倍。',
    },
    fullPrice: '80',
    price: '0',
    isOffered: ({ tier }) => tier !== 'max',
  },
  {
    id: 'delay-boost',
    type: 'INCLUDED',
    name: { en: 'Double delay allowance', zh: '雙倍延誤津貼' },
    description: {
      en: 'Twice the Value plan’s cash allowance when your flight leaves six hours late or more.',
      zh: '航班延誤六小時或以上，現金津貼為優選計劃的兩倍。',
    },
    fullPrice: '0',
    price: '0',
    isOffered: ({ tier }) => tier === 'max',
  },
  {
    id: 'gadgets',
    type: 'COVERAGE',
    name: { en: 'Phones and cameras', zh: '手機及相機' },
    description: {
      en: 'Up to 5,000 HKD each if a phone, tablet or camera is stolen or damaged.',
      zh: '手機、平板電腦或相機被盜或損毀，每件最高賠償 5,000 港元。',
    },
    fullPrice: '90',
    price: '50',
  },
  {
    id: 'winter-sports',
    type: 'COVERAGE',
    name: { en: 'Winter sports', zh: '冬季運動' },
    description: {
      en: 'Rescue on the slopes, damaged gear, and lift passes that you couldn’t use.',
      zh: '保障雪場救援、裝備損毀及未能使用的纜車通行證。',
    },
    fullPrice: '68',
    price: '68',
  },
  {
    id: 'rental-car',
    type: 'COVERAGE',
    name: { en: 'Rental car excess', zh: '租車自負額' },
    description: {
      en: 'Up to 8,000 HKD of the excess if a rented car is damaged or stolen.',
      zh: '租用的汽車損毀或被盜，自負額最高賠償 8,000 港元。',
    },
    fullPrice: '45',
    price: '45',
    isOffered: ({ tier }) => tier !== 'basic',
  },
  {
    id: 'cruise',
    type: 'COVERAGE',
    name: { en: 'Cruise', zh: '郵輪旅程' },
    description: {
      en: 'Missed departures, skipped ports and cancelled shore excursions.',
      zh: '保障未能登船、取消停泊港口及岸上觀光取消。',
    },
    fullPrice: '120',
    price: '120',
    isOffered: ({ region, days }) => region === 'WORLDWIDE' && days >= 3,
  },
  {
    id: 'assistance',
    type: 'INCLUDED',
    name: { en: '24-hour emergency help', zh: '24 小時緊急支援' },
    description: {
      en: 'A hotline that finds you a doctor, guarantees hospital bills and brings you home.',
      zh: '熱線為你安排醫生、擔保住院費用及護送回港。',
    },
    fullPrice: '0',
    price: '0',
  },
];

/** Annual cover has none. */
export function addOnsFor(trip: Trip): AddOn[] {
  if (trip.isAnnual) return [];
  return CATALOGUE.filter(({ isOffered }) => isOffered?.(trip) ?? true).map(({ isOffered: _, ...addOn }) => addOn);
}
