import { updateCustomerDataAndStatus } from '#/auth/login/initialize/updateCustomerDataAndStatus';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { Submission } from '#/core/submission/Submission';
import { openTimeDeposit } from '#/domain/deposits/opening/openTimeDeposit';
import { orderFx } from '#/domain/fx/order/orderFx';
import { isActiveInvestmentAccountStatus } from '#/domain/investments/isActiveInvestmentAccountStatus';
import { getOwnProxies } from '#/domain/payments/fps/proxies';
import { transferBetweenOwnAccounts } from '#/domain/payments/ownAccounts/transferBetweenOwnAccounts';
import { getRunStatus } from '#/domain/payments/rules/repayment/getRunStatus';
import { checkPaymentAvailableByStatusCode } from '#/domain/payments/transfers/rail/railGates';
import { createGoal } from '#/screens/accounts/goals/create/createGoal';
import { enrolInCampaign } from '#/screens/accounts/ramplet/registration/enrolInCampaign';
import { closeTimeDeposit } from '#/screens/accounts/timeDeposits/earlyWithdrawal/closeTimeDeposit';
import { transferPositiveBalance } from '#/screens/credit/closure/transferPositiveBalance';
import { addRecurringRepayment } from '#/screens/credit/repayment/recurringRepaymentActions';
import { toExecutionRow } from '#/screens/foreignExchange/recurringOrders/ExecutionList';
import { definePolicySubmission } from '#/screens/insurance/common/purchase/definePolicySubmission';
import { groupPolicies } from '#/screens/insurance/policies/groupPolicies';
import { isRankedTier } from '#/screens/investments/feeTiers/tiers';
import { createIpoApplication } from '#/screens/investments/ipos/subscription/ipoApplications';
import { makeBillPaymentV3 } from '#/screens/payments/bills/flow/makeBillPaymentV3';
import { pullFunds } from '#/screens/payments/pullFunds/flow/pullFunds';
import { paymentSubmission } from '#/screens/payments/transfer/submission/paymentSubmission';
import { remitSubmission } from '#/screens/remit/transfer/remitSubmission';
import { createTestStore } from '#testing/createTestStore';

/**
 * A policy submission is made by a factory, so the test builds one of its own. Its apply does
 * nothing, because the test calls find and leaves apply alone.
 */
const buyPolicy = definePolicySubmission({ name: 'BuyPolicy', tellsApart: {}, apply: async () => undefined });

/**
 * Pairs each submission with its name, which fills the %s in the test title. The cast gives them
 * one common type, as their orders and results differ.
 */
const ORDERS = [
  addRecurringRepayment,
  buyPolicy,
  closeTimeDeposit,
  createGoal,
  createIpoApplication,
  enrolInCampaign,
  makeBillPaymentV3,
  openTimeDeposit,
  orderFx,
  paymentSubmission,
  pullFunds,
  remitSubmission,
  transferBetweenOwnAccounts,
  transferPositiveBalance,
].map((submission) => [submission.name, submission as Submission<unknown, unknown>] as const);

test.each(ORDERS)('%s: a status that is newer than the app is neither a success nor a refusal', async (_, { find }) => {
  // Four variables with the same unknown value, so that the record below can use the short
  // property form.
  const [status, state, outcome, policyStatus] = Array(4).fill('ON_HOLD');
  // Offers the status under several field names and also inside lastRun, so one record serves
  // lookups that read different fields.
  const record = { status, state, outcome, policyStatus, lastRun: { status }, debitTransactionTmId: 'transaction' };
  // Whatever field is read from data, the proxy answers with the same record. The test therefore
  // needn't know under which name each query returns its result.
  const data = new Proxy({}, { get: () => record });
  jest.spyOn(apolloClient, 'query').mockResolvedValue({ data } as never);
  // A submission without a find yields undefined here and fails the test, so being in the list
  // also demands that it can look up an order whose answer was lost.
  expect((await find?.({ order: {}, requestId: 'request', sentAt: 0 }))?.kind).toBe('processing');
});

test('a newer state of FPS or tier of fees keeps nobody from paying or from their investments', () => {
  // The casts to never let values through that the generated types don't know. The payment check
  // has to let an unknown code pass, while the tier check has to say no to an unknown tier instead
  // of throwing.
  expect(checkPaymentAvailableByStatusCode('BLUE' as never)).toBe(true);
  expect(isRankedTier('TIER_5' as never)).toBe(false);
});

test('whoever has investments sees them, also while their account has a newer status', () => {
  const statuses = ['ON_HOLD', 'ACTIVE', 'PENDING', 'REJECTED', 'CLOSED', null];
  // Of the six values, the unknown one and ACTIVE remain. PENDING, REJECTED, CLOSED and null are
  // known not to count, so the rule has to exclude by name and not let in ACTIVE alone.
  expect(statuses.filter((status) => isActiveInvestmentAccountStatus(status as never))).toEqual(['ON_HOLD', 'ACTIVE']);
});

test('a newer kind of FPS registration keeps nobody from the others', () => {
  // FPS_ID is the kind the app doesn't know. It has to be left out of the list without taking the
  // known EMAIL with it.
  const customer = { payableProxies: ['FPS_ID', 'EMAIL'], fpsProxiesV2: [], email: 'ada@example.com' };
  expect(getOwnProxies(customer as never).map(({ type }) => type)).toEqual(['EMAIL']);
});

test('a repayment whose status is newer than the app isn’t called completed', () => {
  expect(getRunStatus({ lastRun: { status: 'ON_HOLD' } as never })).toBe('pending');
});

test('a regular exchange whose status is newer than the app isn’t called unsuccessful', () => {
  expect(toExecutionRow({ executionStatus: 'ON_HOLD' } as never, {} as never).status).toBe('PROCESSING');
});

test('cover whose status is newer than the app doesn’t stand among past policies', () => {
  const policy = { policyStatus: 'ON_HOLD' as never };
  // Compares all three groups, so the policy may not turn up a second time under past or failed.
  expect(groupPolicies([policy])).toEqual({ active: [policy], past: [], failed: [] });
});

test('a customer whose status is newer than the app is asked to update', async () => {
  const store = createTestStore();
  jest.spyOn(apolloClient, 'query').mockResolvedValue({ data: { customer: { extendedStatus: 'ON_HOLD' } } } as never);
  // The rejection has to be awaited before the state is read, since the flag is set in the course
  // of the dispatch. Both are required: the action fails, and the store remembers that the app is
  // too old.
  await expect(store.dispatch(updateCustomerDataAndStatus())).rejects.toThrow();
  expect(store.getState().app.isAppIncompatible).toBe(true);
});
