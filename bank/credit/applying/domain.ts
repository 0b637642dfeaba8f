/*
 * Ties credit applications into the rest of the bank: the timed work, the closing of a customer,
 * decisions on cash loans, practice scenarios and the GraphQL resolvers all meet in one object.
 * Most entries pass straight on to the functions that apply and decide. The loan asked for at
 * sign-up is kept in step here too, through settleSignUpLoan, whenever the customer leaves or a
 * cash loan is decided.
 */
import { currentCustomer } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Domain, Scenario } from '../../frame/domain.ts';
import { DAY, later } from '../../frame/time.ts';
import { isActive } from '../../loans/accounts/loans.ts';
import { explainObstacle } from '../../loans/borrowing/wordObstacle.ts';
import { newApplication } from '../../onboarding/applications.ts';
import { applicationsOf, type CreditApplication, isUndecided } from '../applications.ts';
import { announceCreditChange } from '../creditAccounts.ts';
import { LEAST_INCOME, MOST_WITHOUT_PROOF } from '../declaredIncome.ts';
import { applyForCredit, openApplication, withdrawApplication } from './applyForCredit.ts';
import {
  applicationJourney,
  approve,
  askForProof,
  decline,
  dueDecisions,
  neededIncomeOf,
  reject,
} from './decisions.ts';
import { dueLoanReminders, settleSignUpLoan } from './signUpLoan.ts';

/** Acts on the application that is under way, or on a new one. */
const scenario = (name: string, description: string, act: (bank: Bank, to: CreditApplication) => void): Scenario => ({
  name,
  group: 'Credit',
  description,
  // A new application is opened when no undecided one is found, so running a scenario twice in a
  // row may act on the same application.
  apply: (bank, { id }) => act(bank, applicationsOf(bank, id).find(isUndecided) ?? openApplication(bank, id)),
});

export const creditApplications: Domain = {
  name: 'creditApplications',
  schema: new URL('./schema.graphql', import.meta.url),
  dueWork: (bank) => [...dueDecisions(bank), ...dueLoanReminders(bank)],
  documentJourneys: { CREDIT_APPLICATION: applicationJourney },

  closure: {
    close(bank, customerId) {
      // The filter makes a list of its own first, so rejecting an application cannot disturb the
      // loop.
      for (const application of applicationsOf(bank, customerId).filter(isUndecided)) reject(bank, application);
      // This touches a loan that is still PENDING; one already approved or rejected keeps its
      // status.
      settleSignUpLoan(bank, customerId, 'POSTPONED');
    },
  },

  loanKinds: {
    CASH: {
      onDecided(bank, loan) {
        const { customerId, rejectionReason } = loan;
        if (isActive(loan)) settleSignUpLoan(bank, customerId, 'APPROVED');
        else if (loan.status === 'REJECTED') {
          // These two reasons count as a refusal. After any other rejection the sign-up loan is
          // merely POSTPONED.
          const isRefused = rejectionReason === 'CREDIT_RISK' || rejectionReason === 'FICO_SOFT_REJECT';
          settleSignUpLoan(bank, customerId, isRefused ? 'REJECTED' : 'POSTPONED');
        }
      },
    },
  },
  scenarios: [
    scenario('credit-applied', 'A credit application waits for a person.', (bank, application) => {
      // The field is changed directly, without a decision function, so the change has to be
      // announced here.
      application.decideAt = undefined;
      announceCreditChange(bank, application.customerId);
    }),
    scenario('credit-documents', 'The credit application needs proof of income and address.', askForProof),
    scenario('credit-approved', 'The credit application is approved, with a push.', approve),
    scenario('credit-waitlisted', 'The credit application is declined today.', decline),
    scenario('credit-declined', 'It was declined 100 days ago, so they may apply again.', (bank, application) => {
      // The application is moved back first, and the rejection then runs at that same instant, so
      // both agree on the date.
      application.applicationTimestamp = later(bank.clock.now(), -100 * DAY);
      bank.clock.at(application.applicationTimestamp, () => reject(bank, application));
    }),
    scenario('loan-signup-pending', 'Credit is approved, and a loan of the sign-up waits.', (bank, application) => {
      const { applications } = bank.state;
      const loan = { status: 'PENDING', tenor: 12, principalAmount: '30000' } as const;
      // The loan must be in place before the approval: planLoanReminder, for one, does nothing
      // unless it finds a PENDING loan. The new loan replaces an earlier one whole, including its
      // hasNoRoom mark.
      applications[application.customerId] = {
        ...(applications[application.customerId] ?? newApplication('LOAN')),
        submittedAt: bank.clock.now().toISOString(),
        loan,
      };
      approve(bank, application);
    }),
  ],
  resolvers: {
    Query: {
      creditIncomeTerms: () => ({ least: LEAST_INCOME, mostWithoutProof: MOST_WITHOUT_PROOF }),
    },
    Mutation: {
      applyForCredit: (_, { input }, context) => applyForCredit(context, input),
      withdrawCreditApplication: (_, { applicationId }, context) =>
        withdrawApplication(context.bank, currentCustomer(context).id, applicationId),
      // Answers with the loan even if it was settled before, or with nothing if none was asked
      // for.
      postponeOnboardingLoan: (_, __, context) =>
        settleSignUpLoan(context.bank, currentCustomer(context).id, 'POSTPONED'),
    },
    CreditAccountApplication: {
      neededIncome: neededIncomeOf,
      declineNote: ({ barredBy }) => explainObstacle(barredBy),
    },
  },
};
