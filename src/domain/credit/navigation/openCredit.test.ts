import { apolloClient } from '#/core/graphql/apolloClient';
import { NavigationService } from '#/core/navigation/NavigationService';
import { openCredit } from './openCredit';

test('a slow answer is awaited on the page of the credit line', async () => {
  jest.useFakeTimers();
  jest.spyOn(apolloClient, 'query').mockReturnValue(new Promise(() => {}));
  jest.spyOn(NavigationService, 'getCurrentRouteName').mockReturnValue('MoreMenuScreen');
  const navigate = jest.spyOn(NavigationService, 'navigateWithParams').mockImplementation();

  void openCredit();
  await jest.advanceTimersByTimeAsync(3000);
  expect(navigate.mock.calls).toEqual([['CreditAccountHomeV2']]);
});
