import { act, waitFor } from '@testing-library/react-native';
import { toHongKongDay } from '#/components/dates/hongKongTime';
import { AppError } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { toAppError } from '#/core/graphql/apolloErrorHandler';
import {
  CrossBorderPaymentCurrency,
  CurrencyCode,
  FxInputType,
  FxPriceAlertExpirationType,
  FxPriceAlertType,
  InvestmentBasketTemplateSource,
  InvestmentRuleFrequency,
  PaymentCurrency,
  RecurringFxFrequency,
  RecurringRepaymentFrequency,
  SavingRuleFrequency,
  TimeDepositInterestType,
} from '#/core/graphql/schema.generated';
import type { Submission } from '#/core/submission/Submission';
import { type SubmissionPage, useSubmission } from '#/core/submission/useSubmission';
import { STATUSES_FOR_LISTING } from '#/domain/accounts/accountRules';
import { AccountsDocument } from '#/domain/accounts/accounts.generated';
import { testGoal } from '#/domain/accounts/testAccounts';
import { CreditAccountDocument } from '#/domain/credit/credit.generated';
import { type DepositOrder, readChangedTerms } from '#/domain/deposits/opening/depositOrder';
import { openTimeDeposit } from '#/domain/deposits/opening/openTimeDeposit';
import { InvestmentBalancesDocument } from '#/domain/investments/investmentBalances.generated';
import { transferBetweenOwnAccounts } from '#/domain/payments/ownAccounts/transferBetweenOwnAccounts';
import { addToDay } from '#/domain/payments/transfers/schedule/schedule';
import type { PaymentOrder } from '#/domain/payments/transfers/submission/paymentOrder';
import { createGoal } from '#/screens/accounts/goals/create/createGoal';
import { changeSavingRule } from '#/screens/accounts/rules/sweep/changeSavingRule';
import { openSharedAccount } from '#/screens/accounts/sharedAccounts/opening/openSharedAccount';
import { addRecurringRepayment } from '#/screens/credit/repayment/recurringRepaymentActions';
import type { RepaymentDraft } from '#/screens/credit/repayment/repaymentOrder';
import { createLimitOrder } from '#/screens/foreignExchange/limitOrders/createLimitOrder';
import { createPriceAlert } from '#/screens/foreignExchange/priceAlerts/createPriceAlert';
import { createRecurringOrder } from '#/screens/foreignExchange/recurringOrders/createRecurringOrder';
import { placeBasketOrder } from '#/screens/investments/baskets/order/placeBasketOrder';
import { buyFund } from '#/screens/investments/funds/orders/fundOrders';
import { submitStockPlan } from '#/screens/investments/stockOrders/plan/submitStockPlan';
import { makeBillPaymentV3 } from '#/screens/payments/bills/flow/makeBillPaymentV3';
import { pullFunds } from '#/screens/payments/pullFunds/flow/pullFunds';
import { toTypedRequestee } from '#/screens/payments/requests/ask/requestees';
import { requestMoney } from '#/screens/payments/requests/ask/useSendRequest';
import { paymentSubmission } from '#/screens/payments/transfer/submission/paymentSubmission';
import { crossBorderSubmission } from '#/screens/remit/crossBorder/flow/useExecuteCrossBorderPayment';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../bank/practice/client.ts';

const bank = withLocalBank();
let store: Awaited<ReturnType<typeof bindAs>>;
const ids = { main: '', goal: '', cash: '', credit: '' };

beforeAll(async () => {
  store = await bindAs(bank, 'ada');
  const variables = { subAccountsFilter: { statuses: STATUSES_FOR_LISTING } };
  const { data } = await apolloClient.query({ query: AccountsDocument, variables });
  ids.main = data?.customer.mainAccount?.id ?? '';
  ids.goal = data?.customer.subAccounts[0]?.id ?? '';
  ids.cash =
    (await apolloClient.query({ query: InvestmentBalancesDocument })).data?.investmentBalance?.tmAccountId ?? '';
  ids.credit = (await apolloClient.query({ query: CreditAccountDocument })).data?.creditAccount?.id ?? '';
});

type Outcome = 'done' | 'refused' | SubmissionPage | undefined;
/** The first is given, and its answer lost. Then come the same again, as who starts over may word it, and another one. */
type Goes<Order> = {
  order: Order;
  again?: Order;
  another: Order;
  rejected?: Order;
  /** The first has used up how many the bank allows. */
  hasRoom?: boolean;
};
type Row = { operation: string; test: (operation: string) => Promise<void> };

async function give<Order, Result>(submission: Submission<Order, Result>, order: Order): Promise<Outcome> {
  let outcome: Outcome;
  const { result, unmount } = await renderHookWithApp(
    () =>
      useSubmission(submission, {
        onDone() {
          outcome = 'done';
        },
        onRefused() {
          outcome = 'refused';
        },
      }),
    { store },
  );
  await act(async () => result.current.submit(order));
  await waitFor(() => expect(outcome ?? result.current.page).toBeTruthy(), { timeout: 20_000 });
  outcome ??= result.current.page;
  await unmount();
  return outcome;
}

/** Goes the way of an order to a real bank, once for each thing that may become of it. */
const row = <Order, Result>(
  operation: string,
  submission: Submission<Order, Result>,
  getGoes: () => Goes<Order> | Promise<Goes<Order>>,
): Row => ({
  operation,
  async test() {
    const requestIds = new Set<string>();
    const { addFault, advanceClock } = createPracticeClient(bank.url);
    const watched: Submission<Order, Result> = {
      ...submission,
      // What is still pending is not waited for.
      patience: undefined,
      send(order, requestId, isAnother) {
        requestIds.add(requestId);
        return submission.send(order, requestId, isAnother);
      },
    };
    /** The answer is lost, and nobody can ask. */
    async function loseAnswerTo(order: Order) {
      await addFault({ kind: 'lost', operation });
      expect(await give({ ...watched, find: undefined }, order)).toBe('unanswered');
    }
    const { order, again = order, another, rejected, hasRoom = true } = await getGoes();

    await addFault({ kind: 'code', code: 'FORBIDDEN', operation });
    expect(await give(watched, order)).toBe('refused');
    await loseAnswerTo(order);
    expect(requestIds.size).toBe(2);
    expect(await give(watched, again)).toMatch(/^earlier/);
    expect(requestIds.size).toBe(2);
    expect(await give(watched, another)).toBe(hasRoom ? 'done' : 'refused');
    expect(requestIds.size).toBe(3);

    if (!rejected) return;
    await loseAnswerTo(rejected);
    await advanceClock({ minutes: 1 });
    expect(await give(watched, rejected)).toBe('processing');
    expect(requestIds.size).toBe(5);
  },
});

const tomorrow = () => addToDay(toHongKongDay(), 1, 'day');
const LANDLORD = { account: { bankCode: '803', accountNumber: '335204871' } };
const REJECTED_LATER = 1111;

const ORDERS: readonly Row[] = [
  row('MakePayment', paymentSubmission, () => {
    const input = {
      fromAccountId: ids.main,
      identifier: LANDLORD,
      amount: 101,
      currency: 'HKD',
      reviewedFee: 0,
    } as const;
    const pay = (change: Partial<typeof input> | object = {}): PaymentOrder => ({
      operation: 'makePayment',
      input: { ...input, ...change },
    });
    return {
      order: pay(),
      again: pay({ description: 'Second go' }),
      another: pay({ amount: 102 }),
      rejected: pay({ amount: REJECTED_LATER }),
    };
  }),
  row('MakePayment', paymentSubmission, () => {
    const input = {
      fromAccountId: ids.main,
      identifier: LANDLORD,
      amount: 103,
      currency: 'HKD',
      reviewedFee: 0,
    } as const;
    const plan = (startDate: string): PaymentOrder => ({
      operation: 'makePayment',
      input: { ...input, schedule: { startDate } },
    });
    return { order: plan(tomorrow()), another: plan(addToDay(tomorrow(), 1, 'day')) };
  }),
  row('TransferBetweenOwnAccounts', transferBetweenOwnAccounts, () => {
    const order = { fromAccountId: ids.main, toAccountId: ids.goal, amount: 104, currency: CurrencyCode.HKD };
    return { order, another: { ...order, amount: 105 }, rejected: { ...order, amount: REJECTED_LATER } };
  }),
  row('MakeBillPayment', makeBillPaymentV3, () => {
    const order = { fromAccountId: ids.main, merchantNo: '9106', billAccount: '55102288', amount: 106 };
    return { order, another: { ...order, billAccount: '55102289' }, rejected: { ...order, amount: REJECTED_LATER } };
  }),
  row('PullFunds', pullFunds, () => {
    const identifier = { account: { bankCode: '801', accountNumber: '412338906' } };
    const order = { identifier, toAccountId: ids.main, amount: 107, currency: PaymentCurrency.Hkd };
    return {
      order,
      another: { ...order, schedule: { startDate: tomorrow() } },
      rejected: { ...order, amount: REJECTED_LATER },
    };
  }),
  row('ExecuteCrossBorderPayment', crossBorderSubmission, () => {
    const account = { bankCode: 'CN01', accountNumber: '6210045518201234', accountHolderName: 'Li Wei' };
    const order = { fromAccountId: ids.main, payee: { account }, amount: 51, currency: CrossBorderPaymentCurrency.Cny };
    const corrected = { account: { ...account, accountNumber: '6210045518205678' } };
    return { order, again: { ...order, description: 'Invoice 102' }, another: { ...order, payee: corrected } };
  }),
  row('RequestMoney', requestMoney, () => {
    const ben = { ...toTypedRequestee({ countryCode: '+852', number: '55500102' }), amount: 60 };
    const order = { asked: [ben], currency: PaymentCurrency.Hkd, description: 'Dinner' };
    return { order, again: { ...order, description: 'Taxi' }, another: { ...order, asked: [{ ...ben, amount: 61 }] } };
  }),
  row('CreateGoal', createGoal, () => {
    const order = { name: 'Norway', backgroundPattern: 'Pattern1' };
    const savingRule = {
      fromAccountId: ids.main,
      amount: 1000,
      frequency: SavingRuleFrequency.Monthly,
      startDate: tomorrow(),
    };
    return { order, again: { ...order, name: 'norway' }, another: { ...order, savingRule }, hasRoom: false };
  }),
  row('CreateSavingRule', changeSavingRule, () => {
    const terms = {
      fromAccountId: ids.main,
      amount: 50,
      frequency: SavingRuleFrequency.Monthly,
      startDate: tomorrow(),
    };
    const add = { toAccountId: ids.goal, terms };
    return { order: { add }, another: { add: { ...add, terms: { ...terms, amount: 51 } } } };
  }),
  row('OpenSharedAccount', openSharedAccount, () => {
    const invite = (number: string) => ({ phoneNumber: { countryCode: '+852', number }, prospectName: 'Kim' });
    const order = { name: 'Flat', backgroundPattern: 'SharedAccount1', invitees: [invite('60000001')] };
    return {
      order,
      again: { ...order, backgroundPattern: 'SharedAccount2' },
      another: { ...order, invitees: [invite('60000002')] },
      hasRoom: false,
    };
  }),
  row('OpenTimeDeposit', openTimeDeposit, async () => {
    const terms = { interestRate: 1, interestAmount: 1, maturityDate: '2000-01-01T00:00:00.000Z' };
    const { Cash: rewardType } = TimeDepositInterestType;
    const order = { productId: 'HKD-3-MONTH', fromAccountId: ids.main, amount: 2000, rewardType, reviewedTerms: terms };
    /** The bank's refusal says what it pays. */
    const withTerms = async (change: Partial<typeof order>): Promise<DepositOrder> => {
      const asked = { ...order, ...change };
      const refusal = await Promise.resolve(openTimeDeposit.send(asked, `terms ${asked.amount}`)).catch(toAppError);
      const reviewedTerms = refusal instanceof AppError ? readChangedTerms(refusal) : undefined;
      return { ...asked, reviewedTerms: reviewedTerms ?? terms };
    };
    return {
      order: await withTerms({}),
      again: { ...(await withTerms({})), fromAccountId: ids.goal },
      another: await withTerms({ amount: 2100 }),
    };
  }),
  row('AddRecurringRepayment', addRecurringRepayment, () => {
    const repay = (count: number, fromAccount = ids.main): RepaymentDraft => ({
      amountCondition: { type: 'A_SPECIFIC_AMOUNT', count, title: '' },
      whenCondition: { type: 'TODAY', date: new Date().toISOString(), title: '' },
      fromAccount: { ...testGoal('', 0), id: fromAccount },
      toAccount: { id: ids.credit },
      frequency: RecurringRepaymentFrequency.Once,
    });
    return { order: repay(108), again: repay(108, ids.goal), another: repay(109), rejected: repay(REJECTED_LATER) };
  }),
  row('CreateMutualFundSubscriptionOrder', buyFund, () => {
    const order = {
      isin: 'KVGLBTECHD01',
      amount: 5000,
      currency: CurrencyCode.HKD,
      tmAccountId: ids.cash,
      reviewedFeeRate: 0.01,
    };
    return { order, again: { ...order, reviewedFeeRate: 0.02 }, another: { ...order, amount: 5001 } };
  }),
  row('CreateInvestmentRule', submitStockPlan, () => {
    const order = { ric: 'LMCH.P', amount: 80, currency: CurrencyCode.USD, days: [20], tmAccountId: ids.cash };
    return { order, again: { ...order, tmAccountId: ids.main }, another: { ...order, days: [21] } };
  }),
  row('CreateInvestmentRule', placeBasketOrder, () => {
    const share = (percentage: number) => [
      { ric: 'HAZL.O', percentage },
      { ric: 'SLTM.N', percentage: 100 - percentage },
    ];
    const basketInput = {
      templateSource: InvestmentBasketTemplateSource.Themes,
      templateName: 'everyday brands',
      allocations: share(50),
    };
    const order = {
      basketInput,
      orderAmount: 2000,
      frequency: InvestmentRuleFrequency.OneTime,
      recurringDays: [],
      tmAccountId: ids.cash,
    };
    return {
      order,
      again: { ...order, tmAccountId: ids.main },
      another: { ...order, basketInput: { ...basketInput, allocations: share(60) } },
    };
  }),
  row('CreateRecurringOrder', createRecurringOrder, () => {
    const order = {
      buyCurrency: CurrencyCode.USD,
      sellCurrency: CurrencyCode.HKD,
      fromAccountId: ids.main,
      toAccountId: ids.main,
      tradeType: FxInputType.Buy,
      tradeAmount: 100,
      executionFrequency: RecurringFxFrequency.Weekly,
      expiration: {},
    };
    return { order, another: { ...order, tradeAmount: 101 } };
  }),
  row('CreatePriceAlert', createPriceAlert, () => {
    const order = {
      buyCurrency: CurrencyCode.USD,
      sellCurrency: CurrencyCode.HKD,
      priceAlertType: FxPriceAlertType.PriceMovement,
      expirationType: FxPriceAlertExpirationType.Never,
      targetRate: 7.5,
    };
    return { order, another: { ...order, targetRate: 7.6 } };
  }),
  row('CreateLimitOrder', createLimitOrder, () => {
    const order = {
      buyCurrency: CurrencyCode.USD,
      sellCurrency: CurrencyCode.HKD,
      fromAccountId: ids.main,
      toAccountId: ids.main,
      inputType: FxInputType.Buy,
      amount: 2000,
      targetRate: 7.5,
      expiry: tomorrow(),
    };
    return {
      order,
      again: { ...order, expiry: addToDay(tomorrow(), 1, 'day') },
      another: { ...order, targetRate: 7.4 },
    };
  }),
];

test.each(ORDERS.map((each, position) => [`${each.operation} (${position})`, each] as const))(
  '%s: refused, it is sent anew; unanswered, only once; and anew with one field changed or after a later rejection',
  (_, { test: run, operation }) => run(operation),
);
