import { printedMoney } from '../documents/printed.ts';
import type { DomainClosure } from '../offboarding/DomainClosure.ts';
import { closeCreditAccount, closureObstacles, interestOnClosing } from './closure.ts';
import { findLiveCreditAccount } from './creditAccounts.ts';

/** A line that is settled, its loans included, closes together with the customer's account. */
export const creditClosure: DomainClosure = {
  requirements(bank, customerId) {
    const account = findLiveCreditAccount(bank, customerId);
    if (!account) return [];
    const interest = interestOnClosing(bank, account);
    const money = printedMoney(interest, 'HKD');
    return [
      {
        key: 'creditLine',
        section: 'PRODUCTS',
        title: { en: 'Settle Kiv Credit', zh: '結清 Kiv 信貸' },
        // The main account has to be empty by then, so it pays the interest before.
        advice: interest.isZero()
          ? {
              en: 'Repay what you owe, loans included, or move out any money of your own.',
              zh: '還清結欠及相關貸款；如有多繳的款項，請先轉出。',
            }
          : {
              en: `Close it before you empty your main account, which pays the interest of ${money} up to today.`,
              zh: `請於清空主要戶口前取消 Kiv 信貸；截至今日的利息 ${money} 會從主要戶口扣除。`,
            },
        destination: 'CREDIT',
        // A debt relief plan binds the line only for as long as something is owed.
        isDone: interest.isZero() && closureObstacles(bank, { ...account, isDrp: false }).length === 0,
      },
    ];
  },
  close(bank, customerId) {
    const account = findLiveCreditAccount(bank, customerId);
    if (account) closeCreditAccount(bank, account);
  },
};
