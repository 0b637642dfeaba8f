import { randomUUID } from 'node:crypto';
import { Decimal } from 'decimal.js';
import { CAST, type CastName } from '../customer/cast.ts';
import { type Customer, currentCustomer } from '../customer/customer.ts';
import type { Bank } from '../frame/bank.ts';
import type { Domain } from '../frame/domain.ts';
import { DAY, HOUR, later } from '../frame/time.ts';
import { obstaclesTo } from '../loans/borrowing/mayBorrow.ts';
import { wordObstacle } from '../loans/borrowing/wordObstacle.ts';
import { accountResolvers } from './accountResolvers.ts';
import { applicationsOf, isOnReapplyWaitlist, reapplyTimeOf } from './applications.ts';
import { dueClosures } from './closure.ts';
import { findLiveCreditAccount } from './creditAccounts.ts';
import { dueBilling } from './dayEnd.ts';
import { isWaitingForFiles, lastMomentFor, processOfCase } from './documents/processes.ts';
import { creditClosure } from './leaving.ts';
import { mayApplyForIncrease } from './limits/increases.ts';
import { creditScenarios } from './scenarios.ts';
import { seedAccounts } from './seedAccounts.ts';

const CREDIT_CUSTOMERS: CastName[] = ['ada', 'carmen', 'daniel', 'emily', 'frankie', 'grace'];

function metadataOf(bank: Bank, customer: Customer) {
  const { id, status, barredBy } = applicationsOf(bank, customer.id).at(-1) ?? {};
  const documents = id && processOfCase(bank, id);
  const account = findLiveCreditAccount(bank, customer.id);
  const hasActiveCredit = account !== undefined;
  const hasPendingApplication = status === 'SUBMITTED' || status === 'VERIFY';
  const mayWantCredit = !status || status === 'REJECTED';
  const obstacles = mayWantCredit ? obstaclesTo(bank, customer.id, 'CREDIT_LINE') : [];
  // The page of a refusal gives its reason for as long as that stands.
  const isStillBarred = wordObstacle(barredBy) !== undefined && obstacles.some((obstacle) => obstacle === barredBy);
  return {
    lastApplicationStatus: status,
    hasActiveCredit,
    hasPendingApplication,
    isOnReapplyWaitlist: isStillBarred || isOnReapplyWaitlist(bank, customer.id),
    features: {
      balanceTransferEnabled: hasActiveCredit,
      balanceTransferInBillPaymentEnabled: hasActiveCredit,
    },
    stories: {
      showApplyStory: mayWantCredit && obstacles.length === 0,
      showCreditLimitIncreaseStory: hasActiveCredit && mayApplyForIncrease(bank, account),
      // Those that were handed in are the bank's to check.
      showDocumentsUploadStory: status === 'VERIFY' && Boolean(documents && isWaitingForFiles(documents)),
    },
  };
}

export const credit: Domain = {
  name: 'credit',
  closure: creditClosure,
  schema: new URL('./schema.graphql', import.meta.url),
  scenarios: creditScenarios,
  dueWork: (bank) => [...dueBilling(bank), ...dueClosures(bank)],
  seed(bank) {
    seedAccounts(bank);
    const applicationTimestamp = later(bank.clock.now(), -400 * DAY);
    bank.state.creditApplications = CREDIT_CUSTOMERS.map((name) => ({
      id: randomUUID(),
      customerId: CAST[name].id,
      status: 'ACCEPTED',
      history: [],
      showApprovedMaxCreditLimit: false,
      applicationTimestamp,
      decisionTimestamp: later(applicationTimestamp, HOUR),
    }));
  },
  resolvers: {
    ...accountResolvers,
    Query: {
      ...accountResolvers.Query,
      creditAccountMetadata: (_, __, context) => metadataOf(context.bank, currentCustomer(context)),
    },
    CreditAccountApplication: {
      reapplyAt: reapplyTimeOf,
      // A limit that was raised meanwhile may be higher already.
      showApprovedMaxCreditLimit({ customerId, showApprovedMaxCreditLimit, approvedMaxCreditLimit }, _, { bank }) {
        const limit = findLiveCreditAccount(bank, customerId)?.creditLimit ?? 0;
        return showApprovedMaxCreditLimit && new Decimal(approvedMaxCreditLimit ?? 0).gt(limit);
      },
      documentsDueAt(application, _, { bank }) {
        const process = application.status === 'VERIFY' && processOfCase(bank, application.id);
        return process ? lastMomentFor(process) : null;
      },
    },
    Customer: {
      creditAccount: (customer, _, { bank }) => findLiveCreditAccount(bank, customer.id),
      creditAccountApplications: (customer, _, { bank }) => applicationsOf(bank, customer.id),
    },
  },
};
