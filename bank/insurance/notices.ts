import type { Notice } from '../content/DomainContent.ts';
import type { Bank } from '../frame/bank.ts';
import type { InsurerNotice } from './policies.ts';

const NOTICES: Record<InsurerNotice, Pick<Notice, 'title' | 'content'>> = {
  'typhoon-alert': {
    title: { en: 'Typhoon signal in force', zh: '熱帶氣旋警告生效中' },
    content: {
      en: 'A new policy does not cover losses from a typhoon that has already been announced. Claims may take longer.',
      zh: '新保單不保障已公布的颱風所引致的損失，索償處理時間亦可能較長。',
    },
  },
  'ostrel-maintenance': {
    title: { en: 'Ostrel is updating its systems', zh: 'Ostrel 正進行系統維護' },
    content: {
      en: 'New applications are paused for a short while. The cover that you have is not affected.',
      zh: '暫時未能接受新申請，你的現有保障不受影響。',
    },
  },
};

export const insurerNotices = (bank: Bank): Notice[] =>
  bank.state.insurance.notices.map((notice) => ({
    ...NOTICES[notice],
    id: `insurance-service-notice-${notice}`,
    boundedContext: 'insurance',
    type: 'ServiceNotice',
  }));
