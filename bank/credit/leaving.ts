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
          en: 'Repay what you owe, loans included, or move out any money of your own.',
          zh: '還清結欠及相關貸款；如有多繳的款項，請先轉出。',
        },
        destination: 'CREDIT',
        // A debt relief plan binds the line only for as long as something is owed.
        isDone: closureObstacles(bank, { ...account, isDrp: false }).length === 0,
      },
    ];
  },
  close(bank, customerId) {
    const account = findLiveCreditAccount(bank, customerId);
    if (account) closeCreditAccount(bank, account);
  },
};
