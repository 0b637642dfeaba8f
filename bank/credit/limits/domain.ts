import type { Decimal } from 'decimal.js';
import { executePayment } from '../../activities/executePayment.ts';
import { CAST } from '../../customer/cast.ts';
import { currentCustomer } from '../../customer/customer.ts';
import { printedMoney } from '../../documents/printed.ts';
import { invalidInput } from '../../frame/BankError.ts';
import type { Context, Domain } from '../../frame/domain.ts';
import { nothingLeftOf } from '../../frame/executeOnce.ts';
import { requireStepUp } from '../../identity/stepUp.ts';
import { mayRaiseLimit, obstaclesTo } from '../../loans/borrowing/mayBorrow.ts';
import { type CreditAccount, findLiveCreditAccount, ownCreditAccount } from '../creditAccounts.ts';
import { processOfCase } from '../documents/processes.ts';
import { dueUnlocks, fpsThresholdOf, fpsThresholdTexts } from './fpsThreshold.ts';
import {
  announceReview,
  answerReview,
  applyForIncrease,
  increaseJourney,
  mayApplyForIncrease,
  nextIncreaseAt,
  openReview,
  openReviewOf,
} from './increases.ts';
import { type ConfirmLimit, dueLimits, limitRangeOf, limitRefused, requestLimit } from './limitRange.ts';

const accountOf = (context: Context) => findLiveCreditAccount(context.bank, currentCustomer(context).id);

const once = <Answer extends object>(
  context: Context,
  operation: string,
  { requestId, accountId }: { requestId: string; accountId?: string },
  work: (account: CreditAccount) => Answer,
) =>
  executePayment<Answer>(context, {
    operation,
    requestId,
    amount: null,
    knownRefusal: limitRefused,
    execute: ({ bank, customer }) => work(ownCreditAccount(bank, customer.id, accountId)),
  });

const confirmLimit =
  (context: Context): ConfirmLimit =>
  (limit) => {
    const money = printedMoney(limit, 'HKD');
    const summary = { en: `Raise your credit limit to ${money}`, zh: `將信貸額提升至 ${money}` };
    requireStepUp(context, { userAction: 'limit_increase_application', input: limit.toFixed(), summary });
  };

/** Another phone may have changed it since the first answer. */
function checkIsLimit(context: Context, limit: Decimal, requestId: string) {
  const { creditLimit, requestedLimit } = accountOf(context) ?? {};
  if (!limit.eq(requestedLimit?.amount ?? creditLimit ?? 0)) throw nothingLeftOf(requestId);
}

export const creditLimits: Domain = {
  name: 'creditLimits',
  schema: new URL('./schema.graphql', import.meta.url),
  dueWork: (bank) => [...dueLimits(bank), ...dueUnlocks(bank)],
  texts: fpsThresholdTexts,
  documentJourneys: { CREDIT_LIMIT_INCREASE: increaseJourney },
  seed(bank) {
    const account = ownCreditAccount(bank, CAST.emily.id);
    account.approvedLimit = '80000';
    openReview(bank, account);
  },
  scenarios: [
    {
      name: 'portfolio-review',
      group: 'Credit',
      description: 'Offers a higher credit limit, by push.',
      apply(bank, { id }) {
        const account = findLiveCreditAccount(bank, id);
        if (!account) return;
        openReview(bank, account);
        announceReview(bank, account);
      },
    },
  ],
  resolvers: {
    Query: {
      eligiblePortfolioReviews: (_, __, context) => openReviewOf(context.bank, accountOf(context)),
      limitIncreaseApplications: (_, __, context) =>
        (accountOf(context)?.increaseApplications ?? []).map((application) => ({
          ...application,
          documentsUploadProcess: processOfCase(context.bank, application.id),
        })),
      mayApplyForLimitIncrease(_, __, context) {
        const account = accountOf(context);
        return account !== undefined && mayApplyForIncrease(context.bank, account);
      },
      limitIncreaseObstacles: (_, __, context) =>
        obstaclesTo(context.bank, currentCustomer(context).id, 'HIGHER_LIMIT'),
      nextLimitIncreaseAt(_, __, context) {
        const account = accountOf(context);
        return account && mayRaiseLimit(context.bank, account.customerId)
          ? nextIncreaseAt(context.bank, account)
          : undefined;
      },
    },
    Mutation: {
      async creditAccountLimitIncreaseRequest(_, { input }, context) {
        const answer = await once(context, 'creditAccountLimitIncreaseRequest', input, (account) => {
          requestLimit(context.bank, account, input.creditLimit, confirmLimit(context));
          return { accountId: account.id };
        });
        checkIsLimit(context, input.creditLimit, input.requestId);
        return answer;
      },
      async applyForLimitIncrease(_, { input }, context) {
        const { id } = await once(context, 'applyForLimitIncrease', input, (account) => {
          if (!input.hasAllowedCreditCheck) throw invalidInput('A consent is missing.');
          return applyForIncrease(context.bank, account, confirmLimit(context));
        });
        const application = accountOf(context)?.increaseApplications?.find((each) => each.id === id);
        if (!application || application.status === 'REJECTED') throw nothingLeftOf(input.requestId);
        return application;
      },
      async answerPortfolioReview(_, { input }, context) {
        const answer = await once(context, 'answerPortfolioReview', input, (account) => {
          answerReview(context.bank, account, input, confirmLimit(context));
          return { accountId: account.id };
        });
        if (input.creditLimit) checkIsLimit(context, input.creditLimit, input.requestId);
        return answer;
      },
    },
    CreditAccount: {
      limitRange: (account, _, { bank }) => limitRangeOf(bank, account),
      fpsThreshold: (account, _, { bank }) => fpsThresholdOf(bank, account),
    },
  },
};
