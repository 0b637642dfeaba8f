import { screen } from '@testing-library/react-native';
import {
  ActivityMovement,
  ActivityStatus,
  TimeDepositTransactionType,
  TransactionType,
} from '#/core/graphql/schema.generated';
import type { ActivityRecordFragment } from '#/screens/activity/records/activities.generated';
import { renderWithApp } from '#testing/renderWithApp';
import { ActivityListItem } from './ActivityListItem';

const main = { __typename: 'MainAccount', id: 'main' } as const;
const goal = { __typename: 'SubAccount', id: 'goal', name: 'Trip' } as const;

const record = {
  id: 'one',
  timestamp: null,
  category: 'OwnAccountTransfer',
  movement: ActivityMovement.OwnAccountTransfer,
  amount: 1250.5,
  currencyCode: 'HKD',
  status: ActivityStatus.Completed,
};
const transfer = { ...record, __typename: 'ActivityInternalTransferTransaction' as const, errorCodes: [] };
const deposit = (timeDepositTransactionType: TimeDepositTransactionType) =>
  ({ ...record, __typename: 'ActivityTimeDepositTransaction', timeDepositTransactionType }) as const;

test.each<[string, ActivityRecordFragment]>([
  ['To Trip-1,250.50 HKD', { ...transfer, fromAccount: main, toAccount: goal }],
  ['From Trip+1,250.50 HKD', { ...transfer, fromAccount: goal, toAccount: main }],
  [
    'From Trip+1,250.50 HKDUnsuccessful',
    { ...transfer, fromAccount: goal, toAccount: main, status: ActivityStatus.Failed },
  ],
  [
    'Own transfer+1,250.50 HKD',
    {
      ...record,
      __typename: 'ActivityUnifiedTransaction',
      transactionType: TransactionType.OwnAccountTransfer,
      fromAccount: null,
      toAccount: main,
    },
  ],
  ['To time deposit-1,250.50 HKD', deposit(TimeDepositTransactionType.InitialTopUp)],
  ['From time deposit+1,250.50 HKD', deposit(TimeDepositTransactionType.MaturityWithdrawal)],
  [
    'Other-1,250.50 HKDPending',
    {
      ...record,
      __typename: 'ActivityMerchantCardTransaction',
      merchant: '',
      category: 'SpaceTravel',
      movement: ActivityMovement.Debit,
      status: ActivityStatus.Pending,
    },
  ],
])('the main account lists "%s"', async (text, activity) => {
  await renderWithApp(<ActivityListItem activity={activity} accountId="main" />);
  expect(screen.getByRole('listitem')).toHaveTextContent(text, { exact: false });
});
