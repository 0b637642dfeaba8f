/*
 * Lists sample orders for funds, stocks, baskets, coins, share offers, corporate actions and
 * transfers out. The orders are written out in full and need nothing from the bank while they are
 * built. Stock and coin orders are the exception at sending time: the bank confirms only a
 * preview, so their submissions get a `prepare` that creates one and puts its id into the order.
 * As in the other lists, `another` changes the substance, `again` a detail, and `rejected` uses
 * the amount `REJECTED_LATER`.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import {
  type CreateInvestmentOrderInput,
  CurrencyCode,
  InvestmentBasketTemplateSource,
  InvestmentExchangeCountryCode,
  InvestmentOrderDirection,
  InvestmentOrderType,
  InvestmentRuleFrequency,
} from '#/core/graphql/schema.generated';
import { OrderDirection } from '#/domain/investments/orders/orders';
import { CreateUnconfirmedInvestmentOrderDocument } from '#/domain/investments/orders/orders.generated';
import { placeBasketOrder } from '#/screens/investments/baskets/order/placeBasketOrder';
import { submitElection } from '#/screens/investments/corporateActions/detail/submitElection';
import { createRecurringRule } from '#/screens/investments/funds/orders/buy/buyFundMonthly';
import { buyFund, sellFund } from '#/screens/investments/funds/orders/fundOrders';
import { createIpoApplication, editIpoApplication } from '#/screens/investments/ipos/subscription/ipoApplications';
import { submitStockPlan } from '#/screens/investments/stockOrders/plan/submitStockPlan';
import { type StockOrder, submitStockOrder } from '#/screens/investments/stockOrders/submit/submitStockOrder';
import { submitTransferOut } from '#/screens/investments/transferOut/submitTransferOut';
import type { SubmitOrderParams } from '#/screens/investments/virtualAssets/confirmation/SubmitOrderParams';
import { submitOrder } from '#/screens/investments/virtualAssets/confirmation/submitOrder';
import { InputMode } from '#/screens/investments/virtualAssets/order/constants';
import { own, REJECTED_LATER, type Row, row } from './row';

/**
 * Creates the unconfirmed order that a stock or coin order then confirms. The three fields left
 * out of the parameter's type are the same for both callers and are filled in here. The result has
 * the shape `{ orderId }`, ready to be spread over an order.
 */
async function createPreview(
  input: Omit<CreateInvestmentOrderInput, 'ticker' | 'isOddLotOrder' | 'exchangeCountryCode'>,
) {
  const { data } = await apolloClient.mutate({
    mutation: CreateUnconfirmedInvestmentOrderDocument,
    variables: {
      input: { ...input, ticker: '', isOddLotOrder: false, exchangeCountryCode: InvestmentExchangeCountryCode.Hk },
    },
  });
  return { orderId: data?.createInvestmentOrderV2.id ?? '' };
}

/** Each go confirms a preview of its own. */
const preview = async (order: StockOrder) => {
  // Just these four fields describe the preview. Its id is spread last, so it replaces the blank
  // `orderId` of the listed order.
  const { ric, orderDirection, orderType, sharesQuantity } = order;
  return { ...order, ...(await createPreview({ ric, orderDirection, orderType, sharesQuantity })) };
};

/**
 * Translates a coin order into the fields of a preview: `symbol` becomes `ric`, and the size
 * entered becomes the quantity. Direction and type are fixed to a market purchase and not read
 * from the order, so a row that sells would need more than a new `orderDirection`.
 */
const previewCoins = async (order: SubmitOrderParams) => ({
  ...order,
  ...(await createPreview({
    ric: order.symbol,
    orderDirection: InvestmentOrderDirection.Buy,
    orderType: InvestmentOrderType.Market,
    sharesQuantity: order.entered.size,
  })),
});

/**
 * Three rows share the name `CreateInvestmentRule` and two share `ConfirmInvestmentOrder`, each
 * with a different submission, so tell rows apart by submission as well as by name.
 */
export const INVESTMENTS: readonly Row[] = [
  row('CreateMutualFundSubscriptionOrder', buyFund, () => {
    const order = {
      isin: 'KVGLBTECHD01',
      amount: 5000,
      currency: CurrencyCode.HKD,
      tmAccountId: own.cash,
      reviewedFeeRate: 0.01,
    };
    // `again` buys for the same 5000 and differs in the fee rate that was reviewed, 0.02 instead
    // of 0.01.
    return {
      order,
      again: { ...order, reviewedFeeRate: 0.02 },
      another: { ...order, amount: 5001 },
      rejected: { ...order, amount: REJECTED_LATER },
    };
  }),
  row('CreateInvestmentRule', submitStockPlan, () => {
    const order = { ric: 'LMCH.P', amount: 80, currency: CurrencyCode.USD, days: [20], tmAccountId: own.cash };
    // The account is the detail that `again` changes; the day of the month, 21 instead of 20,
    // makes `another` a different plan.
    return { order, again: { ...order, tmAccountId: own.main }, another: { ...order, days: [21] } };
  }),
  row('CreateInvestmentRule', placeBasketOrder, () => {
    // Splits a basket between two stocks. The second share is the remainder, so the parts add up
    // to 100: `share(50)` gives 50 and 50, and `share(60)` gives 60 and 40.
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
      tmAccountId: own.cash,
    };
    // `another` invests the same 2000 with a 60 to 40 split, so it differs in its allocations
    // alone. These lie inside `basketInput`, which is copied as well so that `order` keeps its
    // even split.
    return {
      order,
      again: { ...order, tmAccountId: own.main },
      another: { ...order, basketInput: { ...basketInput, allocations: share(60) } },
    };
  }),
  row('CreateInvestmentRule', createRecurringRule, () => {
    const order = {
      isin: 'KVGLBTECHD01',
      amount: 1000,
      currency: CurrencyCode.HKD,
      tmAccountId: own.cash,
      daysOfMonth: [5],
    };
    // `another` keeps the fund and the day and raises the monthly amount by 1.
    return { order, another: { ...order, amount: 1001 }, hasRoom: false };
  }),
  row('CreateMutualFundRedemptionOrder', sellFund, () => {
    // A sale is stated in units of the fund, where the purchase above states an amount of money.
    const order = { isin: 'KVGLBMLTHA01', units: 1 };
    return { order, another: { ...order, units: 2 } };
  }),
  row('ConfirmInvestmentOrder', { ...submitStockOrder, prepare: preview }, () => {
    const order = {
      orderId: '',
      ric: '02800.HK',
      orderDirection: InvestmentOrderDirection.Buy,
      orderType: InvestmentOrderType.Market,
      sharesQuantity: 500,
      entered: { shares: 500 },
    };
    // The quantity appears twice, as `sharesQuantity`, which goes into the preview, and under
    // `entered`, so both move from 500 to 1000 together.
    return { order, another: { ...order, sharesQuantity: 1000, entered: { shares: 1000 } } };
  }),
  row('ConfirmInvestmentOrder', { ...submitOrder, prepare: previewCoins }, () => {
    // Has no `orderId` of its own, as `previewCoins` adds it before the order is sent.
    const order: SubmitOrderParams = {
      ...{ isRecurringEdit: false, isRecurringOrderActive: false, keyValueItems: [] },
      symbol: 'BTCUSD.DA',
      asset: 'BTC',
      orderDirection: OrderDirection.Buy,
      entered: { inputMode: InputMode.ASSET, size: 0.001 },
    };
    // `entered` is replaced as a whole, so the input mode is repeated beside the new size. That
    // size is also the quantity of the preview.
    return { order, another: { ...order, entered: { inputMode: InputMode.ASSET, size: 0.002 } } };
  }),
  row('CreateInvestmentIpoApplication', createIpoApplication, () => {
    const order = { ipoId: '2026HKEX000000000500', numberOfSharesApplied: 400 };
    // Both orders apply for the same share offer and differ in the number of shares, 400 or 800.
    return { order, another: { ...order, numberOfSharesApplied: 800 }, hasRoom: false };
  }),
  row('ModifyInvestmentIpoApplicationMock', editIpoApplication, async ({ advanceClock }) => {
    // The edits concern the same offer that the row above applies for, so this row belongs after
    // it, and the clock moves on a minute in between.
    await advanceClock({ minutes: 1 });
    const order = { ipoId: '2026HKEX000000000500', offerShares: 800 };
    return { order, another: { ...order, offerShares: 1200 } };
  }),
  row('SubmitCorporateActionElection', submitElection, () => {
    // Both choices are listed, the first with an amount of 0. Only the amount of the second varies
    // between the two elections.
    const subscribe = (amount: number) => ({
      id: 'vca-00857-1',
      choices: [
        { id: 'choice-1', amount: 0 },
        { id: 'choice-2', amount },
      ],
    });
    return { order: subscribe(100), another: subscribe(200), hasRoom: false };
  }),
  row('SubmitStockTransferOut', submitTransferOut, () => {
    const brokerDetails = {
      brokerId: 'hk-2',
      accountName: 'Ada Chan',
      accountNumber: '778-1',
      ...{ contactPersonName: 'Kim', contactPersonPhone: '', contactPersonEmail: '' },
    };
    const order = {
      exchangeCountryCode: InvestmentExchangeCountryCode.Hk,
      stocks: [{ ric: '02800.HK', quantity: 500 }],
      brokerDetails,
    };
    // `again` leaves out the contact's name, and `another` sends the same 500 shares to a
    // different account at the same broker.
    return {
      order,
      again: { ...order, brokerDetails: { ...brokerDetails, contactPersonName: '' } },
      another: { ...order, brokerDetails: { ...brokerDetails, accountNumber: '778-2' } },
    };
  }),
];
