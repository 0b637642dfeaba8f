import { printedMoney } from '../../documents/printed.ts';
import type { Bank } from '../../frame/bank.ts';
import { notify } from '../../notifications/notify.ts';
import type { LoanKindRules } from '../accounts/kinds.ts';
import type { Loan } from '../accounts/loans.ts';
import { announceUpdate, findApplication, isLive, terminate } from './applications.ts';

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    PERSONAL_LOAN_ACTIVATED: { loanId: string };
  }
}

function announceActivation(bank: Bank, { id: loanId, customerId, principal }: Loan) {
  const amount = printedMoney(principal, 'HKD');
  bank.publish(customerId, 'PersonalLoanAccountActivatedEvent', { loanId });
  notify(bank, customerId, 'PERSONAL_LOAN_ACTIVATED', {
    title: { en: 'Your loan has been paid out', zh: '你的貸款已發放' },
    body: { en: `See the repayments of your ${amount} loan.`, zh: `查看 ${amount} 貸款的還款安排。` },
    data: { loanId },
  });
}

/** An application follows the decisions on its loan. */
export const personalLoanRules: LoanKindRules = {
  onDecided(bank, loan, { isSilent }) {
    const application = findApplication(bank, loan.id);
    if (!application || !isLive(application)) return;

    if (loan.status === 'ACTIVE') {
      application.status = 'COMPLETED';
      application.approvedPrincipal = loan.principal;
      if (!isSilent) announceActivation(bank, loan);
    } else if (loan.status === 'REJECTED') {
      terminate(bank, application, 'REJECTED_BY_CREDIT_RISK');
    } else {
      application.status = 'IN_PROGRESS';
      if (!isSilent) announceUpdate(bank, application);
    }
  },
};
