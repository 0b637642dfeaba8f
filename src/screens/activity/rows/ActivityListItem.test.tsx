/*
 * Checks what activity rows say by rendering ActivityListItem and comparing the button's whole
 * text. The table test builds its records by spreading a shared base and varies the list filter,
 * which affects signs and the order of amounts. The last test sends a record of an unknown type
 * through an Apollo client and its cache before rendering it.
 */
import { ApolloLink, Observable } from '@apollo/client';
import { screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { createClient } from '#/core/graphql/createClient';
import {
  AccountStatus,
  ActivityFeeOrigin,
  ActivityFeeType,
  ActivityMovement,
  ActivityStatus,
  CurrencyCode,
  ManualTransferReason,
  TransactionType,
} from '#/core/graphql/schema.generated';
import { ActivityListContext } from '#/screens/activity/list/ActivityListContext';
import type { ActivityListFilter } from '#/screens/activity/list/ActivityListFilter';
import type { ActivityRecord } from '#/screens/activity/records/ActivityRecord';
import { ActivitiesDocument } from '#/screens/activity/records/activities.generated';
import { renderWithApp } from '#testing/renderWithApp';
import { ActivityListItem } from './ActivityListItem';

const main = { __typename: 'MainAccount', id: 'main' } as const;
const goal = {
  __typename: 'SubAccount',
  id: 'goal',
  name: 'Trip',
  status: AccountStatus.AccountStatusOpen,
  avatar: null,
  backgroundPattern: null,
} as const;

/**
 * The amount is positive and the movement supplies the sign, so Debit reads -1,250.50. The value
 * also exercises the thousands separator and the padding to two decimals.
 */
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
/**
 * An own transfer has no direction by itself: the table expects no sign without a filter, a minus
 * seen from main and a plus seen from the goal.
 */
const own = { ...record, movement: ActivityMovement.OwnAccountTransfer, fromAccount: main, toAccount: goal };
const transfer = {
  ...own,
  __typename: 'ActivityInternalTransferTransaction' as const,
  errorCodes: [],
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
const fee = { ...record, __typename: 'ActivityFeeTransaction', relatedActivityId: null } as const;
const manual = {
  ...record,
  __typename: 'ActivityManualTransfer',
  referenceNumber: '',
  manualTransferReason: ManualTransferReason.AtmTransaction,
} as const;
/**
 * The figures agree with each other: 100 USD at 7.79 is 779 HKD. Filtering by HKD puts the sold
 * amount first and leaves the bought one unsigned.
 */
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
} as const;
/**
 * Makes one child per status, with amounts -100, -200 and so on, so the expected total shows which
 * children were counted. Completed and Pending give +100 with no status, Failed and Pending give
 * +200 and Pending, and no children give 0 and Unsuccessful.
 */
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

const ofMain = { accountIds: ['main'] };

/** What the row says, without its icon's glyph. */
const rowText = (text: string) => new RegExp(`^.?${text.replace(/[+.]/g, '\\$&')}$`);

// Title, amounts and status follow each other without spaces because text content is joined as it
// stands. rowText escapes just + and . in the expected text, so a title with other special pattern
// characters needs that list extended.
test.each<[string, ActivityRecord, ActivityListFilter?]>([
  ['To Trip1,250.50 HKD', transfer],
  ['To Trip-1,250.50 HKD', transfer, ofMain],
  [
    'From Main account+1,250.50 HKDUnsuccessful',
    { ...transfer, status: ActivityStatus.Failed },
    { accountIds: ['goal'] },
  ],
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
])('a row reads "%s"', async (text, activity, filter = {}) => {
  await renderWithApp(
    <ActivityListContext value={{ filter }}>
      <ActivityListItem activity={activity} />
    </ActivityListContext>,
  );
  // The pattern is anchored at both ends, so an extra or missing status fails the case too.
  expect(screen.getByRole('button')).toHaveTextContent(rowText(text));
});

test('a kind and a category newer than the app get the default row', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  // Neither the type name nor the category is one the app knows, so both fallbacks are exercised
  // at once.
  const items = [{ ...record, __typename: 'ActivitySpaceFlight', category: 'SpaceTravel' }];
  const activities = {
    __typename: 'ActivityPage',
    items,
    pageInfo: { __typename: 'PageInfo', endCursor: null, hasNextPage: false },
  };
  const data = { customer: { __typename: 'Customer', id: 'ada', activities } };
  // The link answers every operation with the same data, so no network is involved.
  const client = createClient(
    new ApolloLink(
      () =>
        new Observable((observer) => {
          observer.next({ data });
          observer.complete();
        }),
    ),
  );
  // One object serves both the request and the cache read, which keeps their document and
  // variables the same.
  const query = { query: ActivitiesDocument, variables: { includePending: true, first: 1 } };
  await client.query(query);

  // The rows get the record as the cache returns it, not the literal above. If the read gave
  // nothing, no row would render and getByRole would throw.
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
