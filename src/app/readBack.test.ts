/*
 * Checks what a submission reports when its order was never sent, got no answer, was refused or
 * had already been carried out. `find` reads back whether an order was done, and must not say yes
 * for one that never left the phone. `give` sends an order and returns an outcome such as 'done',
 * 'refused' or 'unanswered'. Tests that need a customer bind as one first, and faults added
 * through the practice client then lose or refuse an operation by its name.
 */
import { act } from '@testing-library/react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import { AccountStatus, CurrencyCode, InvestmentRuleStatus } from '#/core/graphql/schema.generated';
import type { Submission } from '#/core/submission/Submission';
import { STATUSES_FOR_LISTING } from '#/domain/accounts/accountRules';
import { AccountsDocument } from '#/domain/accounts/accounts.generated';
import { BancassurancePolicyListDocument } from '#/domain/insurance/insurance.generated';
import { OrderDirection } from '#/domain/investments/orders/orders';
import { ScratchCardsDocument } from '#/domain/rewards/scratchCards/scratchCards.generated';
import { isScratched } from '#/domain/rewards/scratchCards/summary';
import { closeGoal } from '#/screens/accounts/goals/detail/closeGoal';
import { useCardLock } from '#/screens/cards/settings/useCardLock';
import { closeCreditAccount } from '#/screens/credit/closure/closeCreditAccount';
import { cancelPolicy } from '#/screens/insurance/policies/cancellation/usePolicyCancellation';
import { InvestmentRuleListDocument } from '#/screens/investments/common/rules/investmentRules.generated';
import { changeFundPlan } from '#/screens/investments/funds/orders/buy/buyFundMonthly';
import { createInvestmentAccount } from '#/screens/investments/signUp/account/createInvestmentAccount';
import { submitStockPlan } from '#/screens/investments/stockOrders/plan/submitStockPlan';
import { submitOrder } from '#/screens/investments/virtualAssets/confirmation/submitOrder';
import { InputMode } from '#/screens/investments/virtualAssets/order/constants';
import { initOffboarding } from '#/screens/offboarding/serverActions';
import { closeAccount } from '#/screens/offboarding/useCloseAccount';
import { submitOnboarding } from '#/screens/onboarding/confirmation/submitOnboarding';
import { redeemScratchCard } from '#/screens/rewards/scratchCards/redeem/useRedeemScratchCard';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { give } from '#testing/orders/row';
import { renderHookWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../bank/practice/client.ts';

const bank = withLocalBank();

test('what never reached the bank is not read back as done', async () => {
  const store = await bindAs(bank, 'ada');
  // `find` is optional on a submission, and one without it gives undefined. The request id and the
  // time are made up, as no request was sent.
  const find = <Order, Result>(submission: Submission<Order, Result>, order: Order) =>
    submission.find?.({ order, requestId: 'never-sent', sentAt: Date.now() });

  // The ids are read from the bank so that the searches below concern things it really lists. The
  // check after these queries stops the test if an account, a policy or an unscratched card is
  // missing; otherwise a search could come out falsy merely for lack of anything to look up.
  const variables = { subAccountsFilter: { statuses: STATUSES_FOR_LISTING } };
  const accounts = await apolloClient.query({ query: AccountsDocument, variables });
  const { id = '' } = accounts.data?.customer.subAccounts[0] ?? {};
  const policies = await apolloClient.query({ query: BancassurancePolicyListDocument });
  const { policyId = '' } = policies.data?.customer.bancassurancePolicies.policies[0] ?? {};
  const cards = await apolloClient.query({ query: ScratchCardsDocument, variables: {} });
  const cardId = cards.data?.scratchCards.find((card) => !isScratched(card))?.id ?? '';
  expect([id, policyId, cardId]).not.toContain('');

  // A cancelled plan is the hard case. The order repeats the plan's own amount and days, so a
  // read-back that compared only those would take the change as made.
  const plans = await apolloClient.query({ query: InvestmentRuleListDocument });
  const ended = plans.data?.investmentRuleList.find(({ status }) => status === InvestmentRuleStatus.Cancelled);
  const { amount = 0, daysOfMonth = [] } = ended ?? {};
  expect(ended).toBeDefined();
  expect(await find(changeFundPlan, { id: ended?.id ?? '', amount, daysOfMonth: [...daysOfMonth] })).toBeFalsy();

  expect(await find(closeGoal, { id, name: 'Goal', balance: 0 })).toBeFalsy();
  expect(await find(closeCreditAccount, { creditAccountId: 'line' })).toBeFalsy();
  expect(await find(cancelPolicy, { policyId, reviewedRefund: false })).toBeFalsy();
  expect(await find(redeemScratchCard, { cardId, campaignId: undefined })).toBeFalsy();

  // Offboarding has to be started first, because `closeAccount` is looked up by the id that this
  // puts in the store. Starting it is not closing the account, so the answer must still be no.
  await store.dispatch(initOffboarding());
  const offboardingId = store.getState().offboarding.currentOffboarding?.id ?? '';
  expect(offboardingId).not.toBe('');
  expect(await find(closeAccount, { offboardingId, reviewedCashback: 0 })).toBeFalsy();

  // With `BlockCard` dropped twice, locking must resolve to false and not claim a lock that the
  // bank never confirmed. The hook gets the store bound above, so it acts for the same customer.
  await createPracticeClient(bank.url).addFault({ kind: 'drop', operation: 'BlockCard', times: 2 });
  const { result } = await renderHookWithApp(() => useCardLock('card-ada'), { store });
  expect(await act(() => result.current.setLocked(true))).toBe(false);
});

// The single query is faked to answer with a null `submittedAt`, which must read as not received.
// `mockResolvedValueOnce` covers one call only.
test('an application that was not handed in is not read back as received', async () => {
  jest.spyOn(apolloClient, 'query').mockResolvedValueOnce({ data: { customer: { submittedAt: null } } });
  // The order type is taken from `send`, and the cast spares filling in a whole application that
  // this check does not look at.
  const order = {} as Parameters<typeof submitOnboarding.send>[0];
  expect(await submitOnboarding.find?.({ order, requestId: 'never-sent', sentAt: 0 })).toBeFalsy();
});

// A lost first attempt must not colour the second: once the bank answers FORBIDDEN, the outcome
// has to be 'refused', and neither 'done' nor 'unanswered'.
test('what never reached the bank is refused at a second go, also where the refusal names no request', async () => {
  const store = await bindAs(bank, 'ben');
  const { addFault } = createPracticeClient(bank.url);
  // The second fault is added only when the first outcome is in, so the drop meets the first go
  // and the refusal the second. `operation` must be the name of the GraphQL operation which the
  // submission sends, or the fault would not be met.
  async function giveTwice<Order, Result>(operation: string, submission: Submission<Order, Result>, order: Order) {
    await addFault({ kind: 'drop', operation });
    expect(await give(submission, order, { url: bank.url, store })).toBe('unanswered');
    await addFault({ kind: 'code', code: 'FORBIDDEN', operation });
    expect(await give(submission, order, { url: bank.url, store })).toBe('refused');
  }
  // This order and the next change an existing plan and do not create one: both name the rule
  // 'plan'. In the next, the order asks for 50 where the edit parameters hold 40, with day 5 in
  // both, so only the amount differs.
  const change = { existingRuleId: 'plan', ric: 'HAZL.O', amount: 50, currency: CurrencyCode.USD, days: [5] };
  await giveTwice('EditInvestmentRule', submitStockPlan, change);
  await giveTwice('PatchInvestmentRule', submitOrder, {
    ...{ symbol: 'BTCUSD.DA', asset: 'BTC', orderDirection: OrderDirection.Buy, keyValueItems: [] },
    ...{ entered: { inputMode: InputMode.FIAT, size: 50 }, fiatAmount: 50, days: [5] },
    ...{ isRecurringOrderActive: true, isRecurringEdit: true },
    recurringEditModeParams: { ruleId: 'plan', amount: 40, daysOfMonth: [5] },
  });
  await giveTwice('CreateInvestmentAccountV3', createInvestmentAccount, {
    ...{ checkboxW8Ben: true, checkboxTnC: true, checkboxUtiliseDepositInfo: true },
    ...{ onboardingFormId: 'form', reviewedVersion: '1', esignature: '' },
  });
});

// The first round really closes the goal and cancels the policy. The second plays the phone that
// comes too late: what it asks for is already so, and it must hear 'done' as well.
test('what another phone has ended first is told as done, and not as refused', async () => {
  const world = { url: bank.url, store: await bindAs(bank, 'ada') };
  const variables = { subAccountsFilter: { statuses: STATUSES_FOR_LISTING } };
  const accounts = await apolloClient.query({ query: AccountsDocument, variables });
  // An open account, and below it a policy that still renews, give the first round something to
  // end.
  const { id = '' } =
    accounts.data?.customer.subAccounts.find(({ status }) => status === AccountStatus.AccountStatusOpen) ?? {};
  const policies = await apolloClient.query({ query: BancassurancePolicyListDocument });
  const { policyId = '' } =
    policies.data?.customer.bancassurancePolicies.policies.find(({ isAutoRenew }) => isAutoRenew) ?? {};
  // The awaits inside the array run in order, so the goal is settled before the cancellation is
  // sent.
  const endBoth = async () => [
    await give(closeGoal, { id, name: 'Goal', balance: 0 }, world),
    await give(cancelPolicy, { policyId, reviewedRefund: false }, world),
  ];
  // Both rounds finish before the loop body runs, since the array is built first; a wrong outcome
  // in the first round is therefore reported only after the second.
  for (const outcomes of [await endBoth(), await endBoth()]) expect(outcomes).toEqual(['done', 'done']);
});
