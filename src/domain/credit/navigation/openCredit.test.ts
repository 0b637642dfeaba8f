import { apolloClient } from '#/core/graphql/apolloClient';
import { NavigationService } from '#/core/navigation/NavigationService';
import { createTestStore } from '#testing/createTestStore';
import { setPaymentAmount } from '../creditSlice';
import { openCredit } from './openCredit';
import { navigateToCreditRepayment } from './repaymentNavigation';

test('a slow answer is awaited on the page of the credit line', async () => {
  jest.useFakeTimers();
  jest.spyOn(apolloClient, 'query').mockReturnValue(new Promise(() => {}));
  jest.spyOn(NavigationService, 'getCurrentRouteName').mockReturnValue('MoreMenuScreen');
  const navigate = jest.spyOn(NavigationService, 'navigateWithParams').mockImplementation();

  void openCredit();
  await jest.advanceTimersByTimeAsync(3000);
  expect(navigate.mock.calls).toEqual([['CreditAccountHomeV2']]);
});

test('a repayment begins without the amount that was typed for an earlier one', () => {
  jest.spyOn(NavigationService, 'navigateWithParams').mockImplementation();
  const { dispatch, getState } = createTestStore();
  dispatch(setPaymentAmount({ type: 'A_SPECIFIC_AMOUNT', title: '', count: 500 }));
  navigateToCreditRepayment({ amountOption: 'STATEMENT_BALANCE' }, dispatch);
  expect(getState().credit.amountCondition).toBeUndefined();
});
