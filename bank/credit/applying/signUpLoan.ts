import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import { DAY, later } from '../../frame/time.ts';
import { obstaclesTo } from '../../loans/borrowing/mayBorrow.ts';
import { advertise } from '../../notifications/notify.ts';
import type { Application } from '../../onboarding/applications.ts';

declare module '../../onboarding/applications.ts' {
  interface Application {
    remindOfLoanAt?: string;
  }
}

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    LOANONCARD_LOAN_ONBOARDING_INACTIVITY_REMINDER: Record<string, never>;
  }
}

/** The loan that was asked for with the account, while it is open. */
export function waitingLoanOf(bank: Bank, customerId: string): Application['loan'] | undefined {
  const loan = bank.state.applications[customerId]?.loan;
  return loan?.status === 'PENDING' ? loan : undefined;
}

export function settleSignUpLoan(bank: Bank, customerId: string, status: 'APPROVED' | 'POSTPONED' | 'REJECTED') {
  const loan = bank.state.applications[customerId]?.loan;
  // Whoever is refused may still be granted the smaller one that they are offered instead.
  const isOpen = loan?.status === 'PENDING' || (loan?.status === 'REJECTED' && status === 'APPROVED');
  if (loan && isOpen) Object.assign(loan, { status, hasNoRoom: undefined });
  return loan;
}

/** Ends it while other debts leave no room for any loan. A declaration that is corrected opens it again. */
export function fitSignUpLoan(bank: Bank, customerId: string, hasRoom: boolean): void {
  const loan = bank.state.applications[customerId]?.loan;
  if (loan && (loan.status === 'PENDING' || loan.hasNoRoom)) {
    Object.assign(loan, { status: hasRoom ? 'PENDING' : 'REJECTED', hasNoRoom: !hasRoom });
  }
}

export function planLoanReminder(bank: Bank, customerId: string): void {
  const application = bank.state.applications[customerId];
  if (application && waitingLoanOf(bank, customerId)) application.remindOfLoanAt = later(bank.clock.now(), DAY);
}

function remind(bank: Bank, customerId: string) {
  advertise(bank, customerId, 'LOANONCARD_LOAN_ONBOARDING_INACTIVITY_REMINDER', {
    title: { en: 'Still want your loan?', zh: '仍需要貸款嗎？' },
    body: {
      en: 'Kiv Credit is ready. Apply for your loan whenever you like.',
      zh: 'Kiv 信貸已可使用，你可隨時申請貸款。',
    },
    data: {},
  });
}

export function* dueLoanReminders(bank: Bank): Iterable<DueWork> {
  for (const [customerId, application] of Object.entries(bank.state.applications)) {
    if (!application.remindOfLoanAt) continue;
    yield {
      at: application.remindOfLoanAt,
      run() {
        application.remindOfLoanAt = undefined;
        // It may be under review already.
        const canApply = waitingLoanOf(bank, customerId) && obstaclesTo(bank, customerId, 'CASH').length === 0;
        if (canApply) remind(bank, customerId);
      },
    };
  }
}
