/** The passcode of everybody in the cast. */
export const CAST_PASSCODE = '246810';

/** The seeded customers: who they are and what they are good for trying. */
export const CAST = {
  ada: {
    id: 'c0570000-0000-4000-8000-000000000001',
    firstName: 'Ada',
    lastName: 'Chan',
    chineseName: '陳雅妍',
    idCardNumber: 'A123456(3)',
    story: 'Start here. Five currencies, savings goals, time deposits and no open task.',
  },
  ben: {
    id: 'c0570000-0000-4000-8000-000000000002',
    firstName: 'Ben',
    lastName: 'Wong',
    chineseName: '黃子朗',
    idCardNumber: 'B234567(1)',
    story: 'Joined eight days ago with HKD 25,000, all of it new funds. Shows the empty states.',
  },
  carmen: {
    id: 'c0570000-0000-4000-8000-000000000003',
    firstName: 'Carmen',
    lastName: 'Lee',
    chineseName: '李嘉敏',
    idCardNumber: 'C345678(A)',
    story: 'A KivPlus member with HKD 2.4 million and the most deposits and goals allowed.',
  },
  daniel: {
    id: 'c0570000-0000-4000-8000-000000000004',
    firstName: 'Daniel',
    lastName: 'Ho',
    chineseName: '何俊傑',
    idCardNumber: 'D456789(8)',
    story: 'A borrower with a credit limit of HKD 300,000.',
  },
  emily: {
    id: 'c0570000-0000-4000-8000-000000000005',
    firstName: 'Emily',
    lastName: 'Lam',
    chineseName: '林曉晴',
    idCardNumber: 'E567890(4)',
    story: 'Has a credit line without loans.',
  },
  frankie: {
    id: 'c0570000-0000-4000-8000-000000000006',
    firstName: 'Frankie',
    lastName: 'Ng',
    chineseName: '吳家豪',
    idCardNumber: 'F678901(A)',
    story: 'Every account is at zero.',
  },
  grace: {
    id: 'c0570000-0000-4000-8000-000000000007',
    firstName: 'Grace',
    lastName: 'Cheung',
    chineseName: '張慧玲',
    idCardNumber: 'G789012(4)',
    story: 'A customer since 2022, with push notifications off and no reward programme.',
  },
  henry: {
    id: 'c0570000-0000-4000-8000-000000000008',
    firstName: 'Henry',
    lastName: 'Zhang',
    chineseName: '張浩然',
    idCardNumber: '44030019920315101X',
    story: 'Holds a mainland identity card, Hong Kong dollars and renminbi.',
  },
  iris: {
    id: 'c0570000-0000-4000-8000-000000000009',
    firstName: 'Iris',
    lastName: 'Lo',
    chineseName: '羅凱琳',
    idCardNumber: 'K901234(6)',
    story: 'Applied yesterday and has to repeat her identity check.',
  },
} as const;

export type CastName = keyof typeof CAST;

export const isCastName = (name: string): name is CastName => Object.hasOwn(CAST, name);

export const CAST_NAMES = Object.keys(CAST).filter(isCastName);
