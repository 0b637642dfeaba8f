import { ApolloLink, Observable } from '@apollo/client';
import { screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { createClient } from '#/core/graphql/createClient';
import {
  AccountStatus,
  ActivityInvestmentCorporateActionTypeV2 as ActionType,
  ActivityCashbackType,
  ActivityFeeOrigin,
  ActivityFeeType,
  ActivityMovement,
  ActivityStatus,
  MutualFundCorePortfolioInstructionType as CoreInstruction,
  CurrencyCode,
  InterestBonus,
  InvestmentOrderDirection,
  InvestmentOrderType,
  ActivityInvestmentCorporateActionKind as Kind,
  ManualTransferReason,
  MutualFundOrderSide,
  MutualFundShareClass,
  ActivityInvestmentOrderStatus as OrderStatus,
  SplitPurchaseEligibility,
  TransactionType,
} from '#/core/graphql/schema.generated';
import { renderWithApp } from '#testing/renderWithApp';
import { ActivityListContext } from '../list/ActivityListContext';
import type { ActivityListFilter } from '../list/ActivityListFilter';
import type { ActivityRecord } from '../records/ActivityRecord';
import { ActivitiesDocument } from '../records/activities.generated';
import type { CorporateActionPartsFragment } from '../records/investments.generated';
import { ActivityListItem } from './ActivityListItem';
import { DigitalAssetSubtitle } from './investments/orderRows';

const money = (amount: number) => ({ __typename: 'Money' as const, amount, currency: CurrencyCode.HKD });
const main = { __typename: 'MainAccount', id: 'main' } as const;
const goal = {
  __typename: 'SubAccount',
  id: 'goal',
  name: 'Trip',
  status: AccountStatus.AccountStatusOpen,
  avatar: null,
  backgroundPattern: null,
} as const;

const record = {
  id: 'one',
  timestamp: null,
  category: 'Others',
  movement: ActivityMovement.Debit,
  amount: 1250.5,
  currencyCode: 'HKD',
  status: ActivityStatus.Completed,
  account: main,
};
const own = { ...record, movement: ActivityMovement.OwnAccountTransfer, fromAccount: main, toAccount: goal };
const transfer = {
  ...own,
  __typename: 'ActivityInternalTransferTransaction' as const,
  errorCodes: [],
  failureReason: null,
  isBySavingRule: false,
  savingRule: null,
};
const unified = {
  ...record,
  __typename: 'ActivityUnifiedTransaction',
  transactionId: null,
  customFields: null,
  errors: null,
  fromAccount: main,
  toAccount: null,
  description: 'Oliver',
} as const;
const paidByCredit: ActivityRecord = {
  ...record,
  __typename: 'ActivityInternalPaymentTransaction',
  failureReason: null,
  counterPartyName: 'Ben',
  counterPartyDisplayName: 'Ben',
  counterPartyAccountNumber: null,
  counterPartyIdentifier: null,
  payeeId: null,
  counterPartyCustomerId: null,
  referenceNumber: '',
  message: null,
  purpose: null,
  payee: null,
  laisee: null,
  splitPurchaseEligibility: SplitPurchaseEligibility.PendingForSplitPurchase,
};
const fee = { ...record, __typename: 'ActivityFeeTransaction', relatedActivityId: null } as const;
const manual = {
  ...record,
  __typename: 'ActivityManualTransfer',
  referenceNumber: '',
  manualTransferReason: ManualTransferReason.AtmTransaction,
} as const;
const exchange = {
  ...own,
  __typename: 'ActivityFxConversionTransaction',
  conversionTransactionType: null,
  orderId: null,
  referenceNumber: '',
  amount: 100,
  buyCurrency: CurrencyCode.USD,
  sellAmount: 779,
  sellCurrency: CurrencyCode.HKD,
  fxRate: 7.79,
  feeAmount: null,
} as const;
const interest = {
  ...record,
  __typename: 'ActivityInterestTransaction',
  movement: ActivityMovement.Credit,
  bonus: null,
} as const;
const purchaseMiles: ActivityRecord = {
  ...record,
  __typename: 'ActivityCashback',
  cashbackType: ActivityCashbackType.StandardCashback,
  relatedActivity: null,
  offer: null,
  movement: ActivityMovement.Credit,
  currencyCode: 'ZEPHYR',
  amount: 1,
};
const miles = (...statuses: ActivityStatus[]): ActivityRecord => ({
  ...record,
  __typename: 'ActivityZephyrAggregation',
  movement: ActivityMovement.Credit,
  currencyCode: 'ZEPHYR',
  childActivities: statuses.map((status, index) => ({
    __typename: 'ChildActivity',
    id: String(index),
    status,
    amount: -100 * (index + 1),
    currencyCode: 'ZEPHYR',
    tenor: null,
    tenorUnit: null,
  })),
});

const credit = { ...record, movement: ActivityMovement.Credit, amount: 0, category: 'InvestCorporateAction' };
const tender = (netAmount: number, postTenderSharesGained: number): ActivityRecord => ({
  ...credit,
  __typename: 'ActivityInvestmentTenderIssue',
  voluntaryCorporateAction: {
    __typename: 'ActivityVoluntaryCorporateAction',
    tenderIssue: { __typename: 'ActivityTenderIssue', preTenderRic: 'BRMB.O', postTenderSharesGained, netAmount },
  },
});
const rightsIssue: ActivityRecord = {
  ...credit,
  __typename: 'ActivityInvestmentRightsIssue',
  voluntaryCorporateAction: {
    __typename: 'ActivityVoluntaryCorporateAction',
    rightsIssue: {
      __typename: 'ActivityRightsIssue',
      ric: '01618.HK',
      receivedShares: 4000,
      subscriptionPrice: 0.468,
      netAmount: 1902,
    },
  },
};
const corporateAction = (kind: Kind, parts: Partial<CorporateActionPartsFragment>): ActivityRecord => ({
  ...credit,
  __typename: 'ActivityInvestmentCorporateAction',
  kind,
  corporateAction: {
    __typename: 'ActivityCorporateAction',
    type: null,
    cashDistribution: null,
    stockDistribution: null,
    fee: null,
    ...parts,
  },
});
const stockOrder = (
  status: OrderStatus,
  { ric = '00700.HK', orderType = InvestmentOrderType.Limit }: { ric?: string; orderType?: InvestmentOrderType } = {},
): ActivityRecord => ({
  ...record,
  __typename: 'ActivityInvestmentOrder',
  investmentOrder: {
    __typename: 'InvestmentOrder',
    id: 'order',
    ric,
    status,
    orderType,
    orderDirection: InvestmentOrderDirection.Buy,
    orderTerm: null,
    expiryDate: null,
    sharesQuantity: 1500,
    executedQuantity: 1200,
    unexecutedQuantity: 300,
    exchangeSharePrice: 12.1,
    averagePrice: 12.2,
    currency: CurrencyCode.HKD,
    priceLimit: orderType === InvestmentOrderType.Limit ? money(12.3) : null,
    estimatedCost: money(0),
    heldAmount: null,
    estimatedFees: { __typename: 'InvestmentOrderFeeTotal', totalAmount: money(0), fees: [] },
    instrument: { __typename: 'Instrument', ric, ticker: '700', stockNameEn: '', stockNameZhHk: null },
  },
});
const fundOrder = (status: ActivityStatus, side: MutualFundOrderSide): ActivityRecord => ({
  ...record,
  status,
  movement: side === MutualFundOrderSide.Buy ? ActivityMovement.Debit : ActivityMovement.Credit,
  __typename: 'ActivityMutualFundOrder',
  mutualFundTransaction: {
    __typename: 'MutualFundTransaction',
    order: {
      __typename: 'MutualFundTransactionOrder',
      side,
      quantity: 20.5,
      price: null,
      fee: 0,
      triggeredType: null,
      orderCutOffTime: null,
      placementTime: null,
      executionDate: null,
      settlementDate: null,
    },
    product: {
      __typename: 'MutualFundTransactionProduct',
      isin: '',
      fundName: 'Larch',
      shareClass: MutualFundShareClass.Acc,
      currency: CurrencyCode.HKD,
    },
  },
});

const corePortfolio = (instructionType: CoreInstruction): ActivityRecord => ({
  ...record,
  __typename: 'ActivityMutualFundCorePortfolio',
  corePortfolioTransaction: {
    __typename: 'CorePortfolioTransaction',
    order: { __typename: 'CorePortfolioOrder', instructionType, triggeredType: null },
    fundOrders: [],
  },
});

const ofMain = { accountIds: ['main'] };

/** What the row says, without its icon's glyph. */
const rowText = (text: string) => new RegExp(`^.?${text.replace(/[+.]/g, '\\$&')}$`);

test.each<[string, ActivityRecord, ActivityListFilter?]>([
  ['To Trip1,250.50 HKD', transfer],
  ['To Trip-1,250.50 HKD', transfer, ofMain],
  [
    'From Main account+1,250.50 HKDUnsuccessful',
    { ...transfer, status: ActivityStatus.Failed },
    { accountIds: ['goal'] },
  ],
  ['Ben-1,250.50 HKDSplitting', paidByCredit],
  ['HKD to USD+100.00 USD-779.00 HKD', exchange],
  ['HKD to USD-779.00 HKD100.00 USD', exchange, { currency: 'HKD' }],
  ['To Oliver-1,250.50 HKD', { ...unified, transactionType: TransactionType.ExpressRemit }],
  [
    'Insurance premium-1,250.50 HKD',
    { ...unified, transactionType: TransactionType.LoyaltyReward, category: 'Insurance' },
  ],
  [
    'Overseas withdrawal fee-1,250.50 HKD',
    { ...fee, activityFeeType: ActivityFeeType.CashWithdrawal, activityFeeOrigin: ActivityFeeOrigin.Overseas },
  ],
  [
    'RTGS fee-1,250.50 HKD',
    { ...fee, activityFeeType: ActivityFeeType.Rtgs, activityFeeOrigin: ActivityFeeOrigin.Unknown },
  ],
  ['Adjustment-1,250.50 HKD', { ...manual, status: ActivityStatus.Failed }],
  ['Cash machine refund+1,250.50 HKD', { ...manual, movement: ActivityMovement.Credit }],
  ['Zephyr miles+100 miles', miles(ActivityStatus.Completed, ActivityStatus.Pending)],
  ['Zephyr miles+200 milesPending', miles(ActivityStatus.Failed, ActivityStatus.Pending)],
  ['Zephyr miles0 milesUnsuccessful', miles()],
  ['Card purchase+1 mile', purchaseMiles],
  ['Interest+1,250.50 HKD', interest],
  ['Missions bonus+1,250.50 HKD', { ...interest, bonus: InterestBonus.Missions }],
  ['BRMB.US tender offer+1,000.00 USD+20 shares', tender(1000, 20)],
  ['BRMB.US tender offer+20 shares', tender(0, 20)],
  ['BRMB.US tender offer+1 share', tender(0, 1)],
  ['01618.HK rights issue-1,902.00 HKD4,000 at 0.468', rightsIssue],
  [
    '00700.HK taken back-50 shares',
    corporateAction(Kind.CorporateActionStockDistribution, {
      type: ActionType.PositionAdjustment,
      stockDistribution: {
        __typename: 'ActivityStockDistribution',
        ric: '00700.HK',
        distributedShares: -50,
        entitledShare: null,
        description: 'taken back',
      },
    }),
  ],
  [
    '00700.HK REVERSE_SPLIT-300 shares',
    corporateAction(Kind.CorporateActionStockDistribution, {
      type: ActionType.ReverseSplit,
      stockDistribution: {
        __typename: 'ActivityStockDistribution',
        ric: '00700.HK',
        distributedShares: 100,
        entitledShare: 400,
        description: null,
      },
    }),
  ],
  [
    '00700.HK+15.00 HKD',
    corporateAction(Kind.CorporateActionCashDistribution, {
      cashDistribution: {
        __typename: 'ActivityCashDistribution',
        ric: '00700.HK',
        netAmount: 15,
        currency: 'HKD',
        netAmountHkd: null,
        description: null,
      },
    }),
  ],
  ['Buy 00700.HK-1,250.50 HKD1,500 at 12.300Partly filled', stockOrder(OrderStatus.PartiallyExecuted)],
  ['Buy 00700.HK-1,250.50 HKD1,200 at 12.200', stockOrder(OrderStatus.Filled)],
  [
    'Buy 00700.HK-1,250.50 HKD1,500 at market priceOpen',
    stockOrder(OrderStatus.Confirmed, { orderType: InvestmentOrderType.Market }),
  ],
  ['Buy Larch-1,250.50 HKDOrder placed', fundOrder(ActivityStatus.OpenOrder, MutualFundOrderSide.Buy)],
  ['Sell Larch20.5000 unitsOrder placed', fundOrder(ActivityStatus.OpenOrder, MutualFundOrderSide.Sell)],
  ['Sell Larch+1,250.50 HKDPriced', fundOrder(ActivityStatus.Executed, MutualFundOrderSide.Sell)],
  ['Invest in core portfolio-1,250.50 HKD', corePortfolio(CoreInstruction.Buy)],
  ['Core portfolio rebalanced', corePortfolio(CoreInstruction.Rebalance)],
])('a row reads "%s"', async (text, activity, filter = {}) => {
  await renderWithApp(
    <ActivityListContext value={{ filter }}>
      <ActivityListItem activity={activity} />
    </ActivityListContext>,
  );
  expect(screen.getByRole('button')).toHaveTextContent(rowText(text));
});

test('the limit for a virtual asset of a few cents keeps their parts', async () => {
  const order = { orderStatus: OrderStatus.Executing, orderType: InvestmentOrderType.Limit, executedQuantity: 0 };
  await renderWithApp(<DigitalAssetSubtitle {...order} quantity={5000} price={0.1374} currency="USD" asset="TARN" />);
  expect(screen.getByText(/0\.1374$/)).toBeVisible();
});

test.each([exchange, tender(1000, 20), stockOrder(OrderStatus.Filled)])(
  'a hidden amount is not told by the line beneath it: $__typename',
  async (activity) => {
    await renderWithApp(
      <ActivityListContext value={{ filter: {}, areAmountsHidden: true }}>
        <ActivityListItem activity={activity} />
      </ActivityListContext>,
    );
    expect(screen.getByRole('button')).not.toHaveTextContent(/779|20 shares|1,200/);
  },
);

test('a kind and a category newer than the app get the default row', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const items = [{ ...record, __typename: 'ActivitySpaceFlight', category: 'SpaceTravel' }];
  const activities = {
    __typename: 'ActivityPage',
    items,
    pageInfo: { __typename: 'PageInfo', endCursor: null, hasNextPage: false },
  };
  const data = { customer: { __typename: 'Customer', id: 'ada', activities } };
  const client = createClient(
    new ApolloLink(
      () =>
        new Observable((observer) => {
          observer.next({ data });
          observer.complete();
        }),
    ),
  );
  const query = { query: ActivitiesDocument, variables: { includePending: true, first: 1 } };
  await client.query(query);

  const cached = client.readQuery(query)?.customer.activities.items ?? [];
  await renderWithApp(
    <View>
      {cached.map((activity) => (
        <ActivityListItem key={activity.id} activity={activity} />
      ))}
    </View>,
  );
  expect(screen.getByRole('button')).toHaveTextContent(rowText('Other-1,250.50 HKD'));
});
