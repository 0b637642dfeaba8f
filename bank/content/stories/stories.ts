import type { Story } from '../DomainContent.ts';

export const STORIES: readonly Story[] = [
  {
    slug: 'TRAVEL_READY',
    order: 1,
    gradient: 'S4BlueGreen',
    picture: 'airplane',
    thumbnailTitle: { en: 'Ready to travel', zh: '旅行準備' },
    headerTitle: { en: 'Before you fly', zh: '出發之前' },
    title: { en: 'Three things to do before you fly', zh: '起飛前，先做好三件事' },
    description: {
      en: 'Exchange at live rates, check what you can withdraw abroad, and get travel cover in two minutes.',
      zh: '以即時匯率兌換外幣、檢查海外提款限額，再用兩分鐘投保旅遊保險。',
    },
    cta: { label: { en: 'Get travel cover', zh: '投保旅遊保險' }, link: 'insurance-travel-product-detail' },
  },
];
