/*
 * Lists sample orders for payments, transfers, requests, goals, deposits, currency exchange and
 * remittances, one row for each operation and way of sending it. A builder returns plain orders,
 * sometimes after asking the bank for ids, terms or a campaign. Submissions that need a fresh
 * price are wrapped first, so that their `prepare` fetches a quote and writes it into the order.
 * Within a row, `another` differs from `order` in substance, `again` in a detail, and `rejected`
 * carries the amount `REJECTED_LATER`. Amounts and accounts are chosen row by row, so look at the
 * neighbours before changing one.
 */
import { roundToPrecision } from '#/components/numbers/rounding';
import { AppError } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { toAppError } from '#/core/graphql/apolloErrorHandler';
import {
  ActivityStatus,
  CasaNewFundCampaignRewardType,
  CrossBorderPaymentCurrency,
  CurrencyCode,
  FxInputType,
  FxOrderOriginType,
  FxPriceAlertExpirationType,
  FxPriceAlertType,
  FxPricingMode,
  FxQuoteType,
  MarkupCategory,
  PaymentCurrency,
  RecurringFxFrequency,
  RecurringRepaymentFrequency,
  RemitFrequency,
  SavingRuleFrequency,
  TimeDepositInterestType,
} from '#/core/graphql/schema.generated';
import type { Submission } from '#/core/submission/Submission';
import { testGoal } from '#/domain/accounts/testAccounts';
import { ActivitiesDocument } from '#/domain/activities/records/activities.generated';
import { type DepositOrder, readChangedTerms } from '#/domain/deposits/opening/depositOrder';
import { openTimeDeposit } from '#/domain/deposits/opening/openTimeDeposit';
import { CasaNewFundCampaignV6Document } from '#/domain/deposits/products/products.generated';
import { RequestForeignExchangeV2Document } from '#/domain/fx/order/order.generated';
import { orderFx } from '#/domain/fx/order/orderFx';
import { transferBetweenOwnAccounts } from '#/domain/payments/ownAccounts/transferBetweenOwnAccounts';
import { addToDay } from '#/domain/payments/transfers/schedule/schedule';
import type { PaymentOrder } from '#/domain/payments/transfers/submission/paymentOrder';
import { createGoal } from '#/screens/accounts/goals/create/createGoal';
import { enrolInCampaign } from '#/screens/accounts/ramplet/registration/enrolInCampaign';
import { changeSavingRule } from '#/screens/accounts/rules/sweep/changeSavingRule';
import { openSharedAccount } from '#/screens/accounts/sharedAccounts/opening/openSharedAccount';
import { closeTimeDeposit } from '#/screens/accounts/timeDeposits/earlyWithdrawal/closeTimeDeposit';
import { addRecurringRepayment } from '#/screens/credit/repayment/recurringRepaymentActions';
import type { RepaymentDraft } from '#/screens/credit/repayment/repaymentOrder';
import { createLimitOrder } from '#/screens/foreignExchange/limitOrders/createLimitOrder';
import { createPriceAlert } from '#/screens/foreignExchange/priceAlerts/createPriceAlert';
import { createRecurringOrder } from '#/screens/foreignExchange/recurringOrders/createRecurringOrder';
import { makeBillPaymentV3 } from '#/screens/payments/bills/flow/makeBillPaymentV3';
import { pullFunds } from '#/screens/payments/pullFunds/flow/pullFunds';
import { approval } from '#/screens/payments/requests/approve/useApproveRequest';
import { toTypedRequestee } from '#/screens/payments/requests/ask/requestees';
import { requestMoney } from '#/screens/payments/requests/ask/useSendRequest';
import { paymentSubmission } from '#/screens/payments/transfer/submission/paymentSubmission';
import { crossBorderSubmission } from '#/screens/remit/crossBorder/flow/useExecuteCrossBorderPayment';
import { instructionSubmission } from '#/screens/remit/instructions/RemitInstructionInputScreen';
import { RequestRemitQuoteDocument } from '#/screens/remit/quote/quote.generated';
import { GetInternationalRecipientsWithFilterDocument } from '#/screens/remit/recipients/recipients.generated';
import { type QuotedOrder, remitSubmission } from '#/screens/remit/transfer/remitSubmission';
import { lockFunds, releaseFunds } from '#/screens/settings/paymentControls/zuzuvOvuv/zuzuvOvuvTransfers';

import { own, REJECTED_LATER, type Row, row, tomorrow } from './row';

/**
 * Paid by both `MakePayment` rows, which differ from each other in amount and in whether a
 * schedule is set.
 */
const LANDLORD = { account: { bankCode: '803', accountNumber: '335204871' } };

/** A price lasts for 40 seconds, so each go has its own. */
const quoted: typeof orderFx = {
  ...orderFx,
  // Stands after the spread of `orderFx`, so it replaces a `prepare` found there. It keeps the
  // currencies, accounts and buy amount of the listed order and fills in the quote's id, the rate
  // and the sell amount.
  async prepare({ origin, input }) {
    const { buyCurrency, sellCurrency, buyAmount } = input;
    const { data } = await apolloClient.mutate({
      mutation: RequestForeignExchangeV2Document,
      variables: {
        input: {
          ...{ buyCurrency, sellCurrency, pricingMode: FxPricingMode.Markup },
          ...{ markupCategory: MarkupCategory.Standard, quoteType: FxQuoteType.Exchange },
        },
      },
    });
    const { quoteId = '', rate = 0 } = data?.requestFXV2 ?? {};
    // The sell amount follows from the rate just quoted: at 7.8, buying 10 costs 78 and buying 11
    // costs 85.8. The new fields come after `...input`, so they win over the blank ones in the
    // row.
    return {
      origin,
      input: { ...input, quoteId, sellAmount: roundToPrecision(Number(buyAmount) * rate, 2), price: { rate } },
    };
  },
};

/**
 * Prices a transfer from Hong Kong dollars to pounds for one recipient. `toOliver` uses it while
 * the orders are built, and `quotedAbroad` uses it again for each prepared order.
 */
const quoteAbroad = async (sourceAmount: number, recipientId: string) => {
  const input = { sourceCurrency: CurrencyCode.HKD, targetCurrency: CurrencyCode.GBP, sourceAmount, recipientId };
  const { data } = await apolloClient.mutate({ mutation: RequestRemitQuoteDocument, variables: { input } });
  if (!data) throw new Error('There is no price.');
  return data.requestRemitQuote;
};

/**
 * Wraps a remittance submission so that `prepare` fetches a new quote, and leaves its other
 * members as they are. The type asks only for a `quoteId` in the input, which lets the immediate
 * and the scheduled remittance share it.
 */
const quotedAbroad = <Input extends { quoteId: string }, Result>(
  submission: Submission<QuotedOrder<Input>, Result>,
): Submission<QuotedOrder<Input>, Result> => ({
  ...submission,
  async prepare(order) {
    // The amount is read from `terms`, not from `input`. An order whose terms say 501 is therefore
    // quoted for 501, even though it was copied from one for 500.
    const { quoteId } = await quoteAbroad(order.terms.amount ?? 0, order.recipient.id);
    return { ...order, input: { ...order.input, quoteId } };
  },
});

/**
 * Gathers what both remittance rows share: the first recipient abroad, a quote for 500, and the
 * terms of that quote. It throws when the bank lists nobody, as neither row can be built then.
 */
async function toOliver() {
  const { data } = await apolloClient.query({ query: GetInternationalRecipientsWithFilterDocument });
  const recipient = data?.internationalRecipients[0];
  if (!recipient) throw new Error('There is nobody abroad.');
  const quote = await quoteAbroad(500, recipient.id);
  const { id: recipientId, payeeKey } = recipient;
  // `ids` is kept apart because it is spread into the order's input, while `recipient` and `quote`
  // stay at the top of the order. The 500 in `terms` has to equal the amount quoted above. `as
  // const` keeps `side` the literal 'source' instead of any string.
  return {
    recipient,
    quote,
    ids: { recipientId, payeeKey, quoteId: quote.quoteId },
    terms: { sourceCurrency: CurrencyCode.HKD, side: 'source', amount: 500 } as const,
  };
}

/**
 * Names may repeat: `MakePayment` stands here once for a payment made now and once for a scheduled
 * one, so a name alone does not identify a row.
 */
export const EVERYDAY: readonly Row[] = [
  row('MakePayment', paymentSubmission, () => {
    // Amounts run on from row to row, with 101 and 102 here, 103 in the next and 104 and 105 after
    // that, which keeps one row's payments apart from those of another.
    const input = {
      fromAccountId: own.main,
      identifier: LANDLORD,
      amount: 101,
      currency: 'HKD',
      reviewedFee: 0,
    } as const;
    // Lays a change over the base payment; `pay()` is the base itself. The parameter also accepts
    // any object, so that `description`, which the base lacks, can be added.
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
      fromAccountId: own.main,
      identifier: LANDLORD,
      amount: 103,
      currency: 'HKD',
      reviewedFee: 0,
    } as const;
    // Both plans pay 103 to the same account, so the start date, tomorrow or the day after, is all
    // that separates them.
    const plan = (startDate: string): PaymentOrder => ({
      operation: 'makePayment',
      input: { ...input, schedule: { startDate } },
    });
    return { order: plan(tomorrow()), another: plan(addToDay(tomorrow(), 1, 'day')) };
  }),
  row('TransferBetweenOwnAccounts', transferBetweenOwnAccounts, () => {
    const order = { fromAccountId: own.main, toAccountId: own.goal, amount: 104, currency: CurrencyCode.HKD };
    return { order, another: { ...order, amount: 105 }, rejected: { ...order, amount: REJECTED_LATER } };
  }),
  row('MakeBillPayment', makeBillPaymentV3, () => {
    // `another` keeps the amount and changes the last digit of the bill account, so it pays a
    // different bill of the same merchant.
    const order = { fromAccountId: own.main, merchantNo: '9106', billAccount: '55102288', amount: 106 };
    return { order, another: { ...order, billAccount: '55102289' }, rejected: { ...order, amount: REJECTED_LATER } };
  }),
  row('PullFunds', pullFunds, () => {
    const identifier = { account: { bankCode: '801', accountNumber: '412338906' } };
    const order = { identifier, toAccountId: own.main, amount: 107, currency: PaymentCurrency.Hkd };
    // `another` pulls the same 107 from the same account but sets a start date: the timing
    // differs, not the sum.
    return {
      order,
      another: { ...order, schedule: { startDate: tomorrow() } },
      rejected: { ...order, amount: REJECTED_LATER },
    };
  }),
  row('ExecuteCrossBorderPayment', crossBorderSubmission, () => {
    const account = { bankCode: 'CN01', accountNumber: '6210045518201234', accountHolderName: 'Li Wei' };
    const order = { fromAccountId: own.main, payee: { account }, amount: 51, currency: CrossBorderPaymentCurrency.Cny };
    // Spreads the first account, so bank code and holder stay equal and only the account number
    // changes.
    const corrected = { account: { ...account, accountNumber: '6210045518205678' } };
    return {
      order,
      again: { ...order, description: 'Invoice 102' },
      another: { ...order, payee: corrected },
      rejected: { ...order, amount: REJECTED_LATER },
    };
  }),
  row('RequestMoney', requestMoney, () => {
    // The amount belongs to each person asked and not to the request as a whole. `another`
    // therefore needs a new `asked` list, in which the same person owes 61 instead of 60.
    const ben = { ...toTypedRequestee({ countryCode: '+852', number: '55500102' }), amount: 60 };
    const order = { asked: [ben], currency: PaymentCurrency.Hkd, description: 'Dinner' };
    return { order, again: { ...order, description: 'Taxi' }, another: { ...order, asked: [{ ...ben, amount: 61 }] } };
  }),
  row('ApproveRequestedMoney', approval, async () => {
    const variables = { filter: { statuses: [ActivityStatus.ToBePaid] }, includePending: true, first: 20 };
    const { data } = await apolloClient.query({ query: ActivitiesDocument, variables });
    // `flatMap` filters and maps in one pass: an incoming request gives its id, and other kinds of
    // activity give an empty list, which vanishes. The first id left is the one to approve.
    const [requestId = ''] = (data?.customer.activities.items ?? []).flatMap((item) =>
      item.__typename === 'ActivityIncomingPaymentRequestItem' ? item.paymentRequestItemId : [],
    );
    const order = { requestId, fromAccountId: own.main };
    // Both orders approve the same request and differ in the account that pays.
    return { order, another: { ...order, fromAccountId: own.goal }, hasRoom: false };
  }),
  row('CreateGoal', createGoal, () => {
    const order = { name: 'Norway', backgroundPattern: 'Pattern1' };
    const savingRule = {
      fromAccountId: own.main,
      amount: 1000,
      frequency: SavingRuleFrequency.Monthly,
      startDate: tomorrow(),
    };
    // `again` differs from `order` only in the capital letter of the name. `another` keeps the
    // name and adds a monthly saving rule, which makes it a different goal.
    return { order, again: { ...order, name: 'norway' }, another: { ...order, savingRule }, hasRoom: false };
  }),
  row('CreateSavingRule', changeSavingRule, () => {
    const terms = {
      fromAccountId: own.main,
      amount: 50,
      frequency: SavingRuleFrequency.Monthly,
      startDate: tomorrow(),
    };
    // The terms lie two levels deep, so `another` copies both levels to change 50 to 51 and leave
    // this object untouched.
    const add = { toAccountId: own.goal, terms };
    return { order: { add }, another: { add: { ...add, terms: { ...terms, amount: 51 } } } };
  }),
  row('OpenSharedAccount', openSharedAccount, () => {
    // The invited number is the only part that varies, so the two invitations that use it differ
    // in whom they reach.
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
    // Used for the first send, which counts on being refused: a deposit opened now cannot mature
    // in 2000. They also remain in the order if no terms can be read from the answer.
    const terms = { interestRate: 1, interestAmount: 1, maturityDate: '2000-01-01T00:00:00.000Z' };
    const { Cash: rewardType } = TimeDepositInterestType;
    const order = { productId: 'HKD-3-MONTH', fromAccountId: own.main, amount: 2000, rewardType, reviewedTerms: terms };
    /** The bank's refusal says what it pays. */
    const withTerms = async (change: Partial<typeof order>): Promise<DepositOrder> => {
      // The amount is part of the question, so 2000, 2100 and the rejected amount each get terms
      // of their own.
      const asked = { ...order, ...change };
      // `Promise.resolve` makes sure there is a promise to catch on. A refusal is turned into a
      // value by `toAppError`, so it does not fail the builder, and the next line tells it from a
      // success by its class.
      const refusal = await Promise.resolve(openTimeDeposit.send(asked, `terms ${asked.amount}`)).catch(toAppError);
      const reviewedTerms = refusal instanceof AppError ? readChangedTerms(refusal) : undefined;
      return { ...asked, reviewedTerms: reviewedTerms ?? terms };
    };
    // These sends run one after another. `again` sets its account after the terms have been read,
    // so the terms it carries were asked for with the main account.
    return {
      order: await withTerms({}),
      again: { ...(await withTerms({})), fromAccountId: own.goal },
      another: await withTerms({ amount: 2100 }),
      rejected: await withTerms({ amount: REJECTED_LATER }),
    };
  }),
  row('AddRecurringRepayment', addRecurringRepayment, () => {
    // `count` is the amount to repay. `testGoal` fills in the remaining fields of an account, and
    // the id after it makes the draft draw on the account given, by default the main one.
    const repay = (count: number, fromAccount = own.main): RepaymentDraft => ({
      amountCondition: { type: 'A_SPECIFIC_AMOUNT', count, title: '' },
      whenCondition: { type: 'TODAY', date: new Date().toISOString(), title: '' },
      fromAccount: { ...testGoal('', 0), id: fromAccount },
      toAccount: { id: own.credit },
      frequency: RecurringRepaymentFrequency.Once,
    });
    // `again` repays the same 108 from the goal account, and `another` repays 109 from the main
    // one.
    return { order: repay(108), again: repay(108, own.goal), another: repay(109), rejected: repay(REJECTED_LATER) };
  }),
  row('CreateRecurringOrder', createRecurringOrder, () => {
    // The main account is on both sides, so the order exchanges currencies within one account.
    // `another` buys 101 a week instead of 100.
    const order = {
      buyCurrency: CurrencyCode.USD,
      sellCurrency: CurrencyCode.HKD,
      fromAccountId: own.main,
      toAccountId: own.main,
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
      fromAccountId: own.main,
      toAccountId: own.main,
      inputType: FxInputType.Buy,
      amount: 2000,
      targetRate: 7.5,
      expiry: tomorrow(),
    };
    // Moving the expiry by one day counts as a detail here, while a target rate of 7.4 instead of
    // 7.5 makes `another`.
    return {
      order,
      again: { ...order, expiry: addToDay(tomorrow(), 1, 'day') },
      another: { ...order, targetRate: 7.4 },
    };
  }),
  row('OrderFx', quoted, () => {
    // The quote's id, sell amount and rate are blank because `quoted` overwrites all three in
    // `prepare`. Only the buy amount, 10 or 11, sets the two orders apart.
    const input = {
      buyCurrency: CurrencyCode.USD,
      sellCurrency: CurrencyCode.HKD,
      fromAccountId: own.main,
      toAccountId: own.main,
      inputType: FxInputType.Buy,
      buyAmount: 10,
      ...{ quoteId: '', sellAmount: 0, price: { rate: 0 } },
    };
    const order = { origin: FxOrderOriginType.Exchange, input };
    return { order, another: { ...order, input: { ...input, buyAmount: 11 } } };
  }),
  row('CreateRemittance', quotedAbroad(remitSubmission), async () => {
    // Takes `terms` out so that it can be varied, and keeps the recipient, quote and ids together
    // in `abroad`.
    const { terms, ...abroad } = await toOliver();
    const input = { fromAccountId: own.main, ...abroad.ids, transferOptions: [{ key: 'purpose', value: 'FAMILY' }] };
    const order = { ...abroad, input, terms };
    // Changing the amount in `terms` is enough, as `quotedAbroad` asks for a new quote from it and
    // puts that quote's id into the input.
    return {
      order,
      another: { ...order, terms: { ...terms, amount: 501 } },
      rejected: { ...order, terms: { ...terms, amount: REJECTED_LATER } },
    };
  }),
  row('CreateScheduledRemit', quotedAbroad(instructionSubmission), async () => {
    const { terms, ...abroad } = await toOliver();
    // The source amount is taken from `terms`, so the instruction names the same 500 that is
    // quoted for it.
    const input = {
      accountId: own.main,
      ...abroad.ids,
      startDate: tomorrow(),
      frequency: RemitFrequency.Adhoc,
      sourceAmount: terms.amount,
      transferOptions: [{ key: 'purpose', value: 'FAMILY' }],
    };
    const order = { ...abroad, input, terms };
    // The terms stay the same here; `another` starts one day later.
    return { order, another: { ...order, input: { ...input, startDate: addToDay(tomorrow(), 1, 'day') } } };
  }),
  row('OpenZuzuvOvuvAccount', lockFunds, () => {
    const order = { accountId: '', currency: CurrencyCode.HKD, amount: 1000 };
    return { order, another: { ...order, amount: 1001 }, rejected: { ...order, amount: REJECTED_LATER } };
  }),
  row('ReleaseFromZuzuvOvuv', releaseFunds, async ({ balances }) => {
    // The id is looked up when the builder runs, so a locked account has to exist by then.
    const { id = '' } = (await balances('ada')).accounts.find(({ kind }) => kind === 'locked') ?? {};
    const order = { accountId: id, currency: CurrencyCode.HKD, amount: 110 };
    return { order, another: { ...order, amount: 111 } };
  }),
  row('CloseTimeDeposit', closeTimeDeposit, async ({ balances }) => {
    // Takes the first two time deposits of at least 40,000 Hong Kong dollars. Deposits of 2000 or
    // 2100, as the `OpenTimeDeposit` row asks for, fall below that and are passed over. An account
    // without a HKD balance gives NaN, which fails the comparison.
    const [order, another] = (await balances('ada')).accounts
      .filter(({ kind, balances: { HKD } }) => kind === 'timeDeposit' && Number(HKD) >= 40_000)
      .map(({ id }) => ({ accountId: id, reviewedFee: 1000, reviewedMaturityDate: null }));
    if (!order || !another) throw new Error('There are no deposits.');
    return { order, another };
  }),
  row('EnrolCasaNewFundCampaignV6', enrolInCampaign, async () => {
    const { data } = await apolloClient.query({ query: CasaNewFundCampaignV6Document });
    // The whole campaign object goes into the order, so it is picked from the bank's list by its
    // currency and not written out here.
    const campaign = data?.casaNewFundCampaignV6.find(({ denomination }) => denomination === CurrencyCode.HKD);
    if (!campaign) throw new Error('There is no campaign.');
    const order = {
      ...{ campaign, rewardType: CasaNewFundCampaignRewardType.Cash, sourceAccountId: own.main },
      ...{ newFundAmount: 1000, enrolmentAmount: 1000 },
    };
    // `again` changes only the amount of new funds, to 0, and still enrols 1000. `another` enrols
    // 1001.
    return { order, again: { ...order, newFundAmount: 0 }, another: { ...order, enrolmentAmount: 1001 } };
  }),
];
