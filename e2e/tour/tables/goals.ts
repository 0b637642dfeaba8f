import { accountsOf } from '../../../bank/accounts/accounts.ts';
import type { Bank } from '../../../bank/frame/bank.ts';
import type { Tour } from '../Tour.ts';

const firstGoal = ({ bank, customerId }: { bank: Bank; customerId: string }) => ({
  id: accountsOf(bank, customerId, 'goal')[0]?.id ?? '',
});

export const tour: Tour = [
  { route: 'CreateSubAccount' },
  { route: 'CreateSubAccount', name: 'simulator', params: { flowType: 'SAVING_SIMULATOR' } },
  {
    route: 'CreateSubAccount',
    name: 'largest plan',
    params: { flowType: 'SAVING_SIMULATOR' },
    steps: [
      { fill: 'accounts.savingSimulator.amount', with: '250000' },
      { press: 'accounts.create.savingSimulator.daily' },
    ],
  },
  { route: 'CreateSubAccount', name: 'no room for another', customer: 'carmen' },
  { route: 'SavingSubAccount', params: firstGoal },
  { route: 'SavingSubAccount', name: 'large amounts', customer: 'carmen', params: firstGoal },
  { route: 'EditSubAccount', params: firstGoal },
  { route: 'DeleteGoalAccount', params: firstGoal },
  { route: 'RecurringSweep', params: {} },
];
