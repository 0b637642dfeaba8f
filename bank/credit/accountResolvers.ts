import { Decimal } from 'decimal.js';
import { sum } from '../activities/ledger.ts';
import { languageOf } from '../content/DomainContent.ts';
import { currentCustomer } from '../customer/customer.ts';
import { forbidden } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { Resolvers } from '../frame/domain.ts';
import { addDays, startOfDay } from '../frame/time.ts';
import { limitHeldBy } from '../loans/accounts/bookings.ts';
import { isUndecided, loansOf, outstandingPrincipalOf } from '../loans/accounts/loans.ts';
import { describeDependents } from '../offboarding/endings.ts';
import { lastCutOff, nextCutOff } from '../statements/periods.ts';
import { applicationsOf } from './applications.ts';
import {
  dueInFullOf,
  INTEREST_RATE,
  lateRepaymentDays,
  minimumOf,
  nextDueDay,
  pastDueOf,
  statementOf,
} from './billing.ts';
import { closureObstacles, endingOf, interestOnClosing, requestClosure } from './closure.ts';
import {
  type CreditAccount,
  findCreditAccount,
  findLiveCreditAccount,
  fpsTermsOf,
  heldByLoans,
  maySpend,
  owedOn,
  ownCreditAccount,
  positiveBalanceOf,
  roomOn,
} from './creditAccounts.ts';
import { interestOf, lateInterestOf } from './dayEnd.ts';
import { repaymentPlansOf } from './repaymentPlans.ts';
import { transferPositiveBalance } from './transferPositiveBalance.ts';

const loansOn = (bank: Bank, { id, customerId }: CreditAccount) =>
  loansOf(bank, customerId).filter(({ creditAccountId }) => creditAccountId === id);

/** If nothing is repaid before it. Interest, late fees and what is overdue come on top of the usual share. */
function minimumOfNextStatement(bank: Bank, account: CreditAccount): Decimal {
  const running = { first: addDays(lastCutOff(bank), 1), last: nextCutOff(bank) };
  const interest = interestOf(bank, account, running.last);
  const dueInFull = sum([dueInFullOf(bank, account, running), interest, pastDueOf(bank, account)]);
  return minimumOf(owedOn(bank, account).plus(interest), dueInFull);
}

/** What the latest statement still asks for, or the next one will. */
function nextMinimumOf(bank: Bank, account: CreditAccount): Decimal {
  const due = statementOf(bank, account)?.remainingMinimum;
  return due?.gt(0) ? due : minimumOfNextStatement(bank, account);
}

const inHkd = (amount: Decimal = new Decimal(0)) => ({ amount, currency: 'HKD' as const });

export const accountResolvers = {
  Query: {
    creditAccount: (_, __, context) => findLiveCreditAccount(context.bank, currentCustomer(context).id),
    creditClosureCheck(_, __, context) {
      const account = ownCreditAccount(context.bank, currentCustomer(context).id);
      return {
        errorCodes: closureObstacles(context.bank, account),
        interest: interestOnClosing(context.bank, account),
      };
    },
  },
  Mutation: {
    transferPositiveBalance: (_, { input }, context) => transferPositiveBalance(context, input),
    closeCreditAccount: (_, { input }, context) => requestClosure(context, input),
    checkCreditRiskPaymentStatus(_, { input }, context) {
      const { id } = currentCustomer(context);
      const account = findCreditAccount(context.bank, id);
      if (input.customerId !== id || account?.id !== input.accountId) throw forbidden('credit account');
      return { isApproved: maySpend(account) };
    },
  },
  CreditAccount: {
    balances(account, _, { bank }) {
      const owed = owedOn(bank, account);
      const statement = () => statementOf(bank, account);
      return {
        availableBalance: inHkd(roomOn(bank, account)),
        outstandingBalance: inHkd(owed),
        creditSpentBalance: inHkd(Decimal.sub(0, owed)),
        loanOutstandingBalance: inHkd(heldByLoans(account)),
        owedOnLoans: () => inHkd(sum(loansOn(bank, account).map(outstandingPrincipalOf))),
        heldForApplications: () => inHkd(sum(loansOn(bank, account).filter(isUndecided).map(limitHeldBy))),
        positiveBalance: inHkd(positiveBalanceOf(bank, account)),
        pastDueBalance: () => inHkd(pastDueOf(bank, account)),
        remainingStatementBalance: () => inHkd(statement()?.remaining),
        remainingMinimumAmountDue: () => inHkd(statement()?.remainingMinimum),
        repaidSinceStatement: () => inHkd(statement()?.repaid),
        repaidBySplitBalance: () => inHkd(statement()?.split),
      };
    },
    creditAccountDpd: ({ currentDpd }) => ({ currentDpd }),
    nextPaymentDueDate: (account, _, { bank }) => startOfDay(nextDueDay(bank, account)),
    nextMinimumDueDate: (account, _, { bank }) => startOfDay(nextDueDay(bank, account, 'remainingMinimum')),
    lateRepaymentDays: (_, __, { bank }) => lateRepaymentDays(bank),
    nextStatementCutOffDate: (_, __, { bank }) => startOfDay(nextCutOff(bank)),
    creditApplicationById: ({ customerId }, _, { bank }) =>
      applicationsOf(bank, customerId).findLast(({ status }) => status === 'ACCEPTED'),
    interestRate: () => INTEREST_RATE,
    repaymentPlans: (account, _, { bank }) =>
      repaymentPlansOf(
        owedOn(bank, account),
        nextMinimumOf(bank, account),
        lateInterestOf(bank, account),
        minimumOfNextStatement(bank, account),
      ),
    dependents: (account, { locale }, { bank }) => describeDependents(bank, endingOf(account), languageOf(locale)),
    fpsUsageAndStatus: (account, _, { bank }) => fpsTermsOf(bank, account),
    fpsTransferFee(account, _, { bank }) {
      const { chargeRate, monthlyFreeOfChargeTransferLimit, promotional } = fpsTermsOf(bank, account);
      return { feeRate: chargeRate, threshold: monthlyFreeOfChargeTransferLimit, promotional };
    },
  },
} satisfies Resolvers;
