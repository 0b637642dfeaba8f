import type { DomainClosure } from '../offboarding/DomainClosure.ts';
import { closeCreditAccount, closureObstacles } from './closure.ts';
import { findLiveCreditAccount } from './creditAccounts.ts';

/** A line that is settled, its loans included, closes together with the customer's account. */
export const creditClosure: DomainClosure = {
  requirements(bank, customerId) {
    const account = findLiveCreditAccount(bank, customerId);
    if (!account) return [];
    return [
      {
        key: 'creditLine',
        section: 'PRODUCTS',
        title: { en: 'Settle Kiv Credit', zh: '結清 Kiv 信貸' },
        advice: {
          en: 'Bring its balance to zero and repay any loans on it.',
          zh: '將信貸結餘清零，並還清相關貸款。',
        },
        destination: 'CREDIT',
        isDone: closureObstacles(bank, account).length === 0,
      },
    ];
  },
  close(bank, customerId) {
    const account = findLiveCreditAccount(bank, customerId);
    if (account) closeCreditAccount(bank, account);
  },
};
