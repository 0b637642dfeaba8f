import type { Post } from '../../content/posts/Post.ts';
import { canTakeOut } from '../eligibility.ts';

/** They lead to the insurance hub, where whoever gets no travel cover gets none at all. */
const hubLink = {
  ctaText: { en: 'Explore insurance', zh: '了解保險' },
  ctaUrl: 'insurance-hub',
  isFor: canTakeOut('TRAVEL'),
};

/** In the order of the insurance hub, which shows their covers small. */
export const insurancePosts: readonly Post[] = [
  {
    slug: 'insurance-before-you-fly',
    cover: '/pictures/airplane-departure.png',
    locations: ['insurance hub'],
    order: 1,
    title: { en: 'Three things to do before you fly', zh: '起飛前要做的三件事' },
    body: {
      en: '1. **Buy when you book.** Cover cannot be bought for a storm or a strike that has been announced.\n2. **Save your emergency card.** It is in your policy, with a number that answers day and night.\n3. **Keep every receipt.** For a delay, ask the airline to confirm it in writing.',
      zh: '1. **訂好行程便投保。** 已公布的風暴或罷工不在保障之列。\n2. **儲存緊急支援卡。** 支援卡就在保單內，熱線 24 小時有人接聽。\n3. **保留所有單據。** 如航班延誤，請向航空公司索取書面證明。',
    },
    ...hubLink,
  },
  {
    slug: 'insurance-typhoon-ready',
    cover: '/pictures/house-with-garden.png',
    locations: ['insurance hub'],
    order: 2,
    title: { en: 'Get your home ready for a typhoon', zh: '打風前，家居要做好準備' },
    body: {
      en: '1. **Check the windows** and clear the balcony’s drain.\n2. **Film each room.** A short video shows what you own.\n3. **After the storm,** photograph any damage before you tidy up, and claim in the app.',
      zh: '1. **檢查窗戶**，並清理露台去水位。\n2. **拍下每個房間。** 一段短片已能記錄你的財物。\n3. **風暴過後，** 先拍下損毀情況才清理，再在應用程式內索償。',
    },
    ...hubLink,
  },
  {
    slug: 'insurance-no-claim-bonus',
    cover: '/pictures/trophy.png',
    locations: ['insurance hub'],
    order: 3,
    title: { en: 'A year without a claim', zh: '全年無索償獎賞' },
    body: {
      en: 'Hold **Accident Cushion** for a year without a claim, and Ostrel thanks you with a free health check.\n\nThere is nothing to apply for. We tell you when you have earned it, and Ostrel writes to you with the voucher.',
      zh: '持有**意外保**滿一年而沒有索償，Ostrel 即送你一次免費身體檢查。\n\n毋須申請。你合資格時我們會通知你，Ostrel 亦會寄上換領券。',
    },
    ...hubLink,
  },
];
