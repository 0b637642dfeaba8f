import type { DomainClosure } from '../../offboarding/DomainClosure.ts';
import { isOpen, loansOf } from './loans.ts';

export const loansClosure: DomainClosure = {
  requirements(bank, customerId) {
    const loans = loansOf(bank, customerId);
    if (loans.length === 0) return [];
    return [
      {
        key: 'loans',
        section: 'PRODUCTS',
        title: { en: 'Repay your loans', zh: '還清貸款' },
        advice: {
          en: 'Repay each in full. Cancel any application, or wait for its outcome.',
          zh: '全數清還每筆貸款。如有申請，請取消或等候結果。',
        },
        destination: 'LOANS',
        isDone: !loans.some(isOpen),
      },
    ];
  },
};
