import { ApolloLink, Observable } from '@apollo/client';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { screen, waitFor } from '@testing-library/react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import { ActivityStatus } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { RouteParams } from '#/core/navigation/routes';
import { renderWithApp } from '#testing/renderWithApp';
import * as activityEvents from './activityEvents';
import type { ExchangeResult } from './describeResult';
import { ForeignExchangeConfirmationScreen } from './ForeignExchangeConfirmationScreen';

const Stack = createNativeStackNavigator<Pick<RouteParams, 'ForeignExchangeConfirmation'>>();

test('an exchange that fails after the bank took it on ends on the page that says so', async () => {
  // The wait for the bank’s event would outlast the test.
  jest.useFakeTimers();
  apolloClient.setLink(new ApolloLink(() => new Observable(() => {})));
  const replace = jest.spyOn(NavigationService, 'replace').mockReturnValue(undefined);
  let fail = () => {};
  jest.spyOn(activityEvents, 'readActivityStatus').mockReturnValue(
    new Promise((resolve) => {
      fail = () => resolve(ActivityStatus.Failed);
    }),
  );
  const order: ExchangeResult = {
    ...{ requestId: undefined, activityId: 'exchange', orderUUID: 'order', timestamp: undefined, isPending: true },
    sellCurrency: 'HKD',
    ...{ sellAccountId: 'main', sellAccountName: 'Main account', sellAmount: 780 },
    buyCurrency: 'USD',
    ...{ buyAccountId: 'main', buyAmount: 100, rate: 7.8, feeAmount: 0, isNewForeignCurrency: false },
  };
  await renderWithApp(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen
          name="ForeignExchangeConfirmation"
          component={ForeignExchangeConfirmationScreen}
          initialParams={order}
        />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(screen.getByText('We’re exchanging your money')).toBeOnTheScreen();
  // An account that is still being read isn't called missing.
  expect(screen.queryByText('N/A')).toBeNull();
  expect(replace).not.toHaveBeenCalled();

  fail();
  await waitFor(() => expect(replace).toHaveBeenCalledWith('ForeignExchangeFail'));
});
