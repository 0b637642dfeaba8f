import { artwork } from '../artwork/artwork.ts';
import type { PostGroup } from './Post.ts';

export const postGroups: readonly PostGroup[] = [
  {
    slug: 'before-you-travel',
    headerTitle: { en: 'Before you travel', zh: '出發之前' },
    headerSubtitle: { en: 'Money and cover', zh: '旅費與保障' },
    cover: artwork('beach', 'blue', 'poster'),
    sections: [
      {
        id: 'before-you-travel.money',
        title: { en: 'Money in your pocket', zh: '準備旅費' },
        posts: ['card-abroad'],
      },
      {
        id: 'before-you-travel.cover',
        title: { en: 'Peace of mind', zh: '安心出遊' },
        posts: ['insurance-before-you-fly'],
      },
      {
        id: 'before-you-travel.partners',
        title: { en: 'Fly with our partners', zh: '與合作夥伴同行' },
        description: { en: 'Pay with your Kiv card for more.', zh: '以 Kiv 卡付款，優惠更多。' },
        posts: [],
        merchants: ['seaview-hotel', 'zephyr-air'],
      },
    ],
  },
  {
    slug: 'money-made-simple',
    headerTitle: { en: 'Money, simply', zh: '理財入門' },
    headerSubtitle: { en: 'Short, good reads', zh: '幾分鐘讀懂' },
    cover: artwork('home', 'amber', 'poster'),
    sections: [
      {
        id: 'money-made-simple.grow',
        title: { en: 'Let it grow', zh: '讓錢增值' },
        posts: ['pay-yourself-first', 'first-step-into-investing'],
      },
      {
        id: 'money-made-simple.guard',
        title: { en: 'Keep it safe', zh: '守護財產' },
        description: { en: 'A calm minute is your best protection.', zh: '冷靜一分鐘，就是最好的保障。' },
        posts: ['stop-a-scam', 'insurance-typhoon-ready'],
      },
    ],
  },
];
