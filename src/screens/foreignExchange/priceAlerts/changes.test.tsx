/*
 * Checks that removed and newly set alerts show on both pages while the list itself can't be read.
 * The two screens are mounted together, so each alert is found twice and the expected counts are
 * doubled. Once the list has loaded, its query is made to fail, so later changes can't come from
 * reading it again.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { CurrencyCode, FxPriceAlertExpirationType, FxPriceAlertType } from '#/core/graphql/schema.generated';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../../bank/practice/client.ts';
import { createPriceAlert } from './createPriceAlert';
import { ForeignExchangePriceAlertsScreen } from './ForeignExchangePriceAlertsScreen';
import { ForeignExchangePriceAlertTriggersScreen } from './ForeignExchangePriceAlertTriggersScreen';

const bank = withLocalBank();

test('both pages know which alerts were removed and set while the list cannot be read', async () => {
  const store = await bindAs(bank, 'ada');
  await renderWithApp(
    <NavigationContainer>
      <ForeignExchangePriceAlertsScreen />
      <ForeignExchangePriceAlertTriggersScreen />
    </NavigationContainer>,
    { store },
  );
  // Finds the titles of the rows, such as USD/HKD.
  const findPairs = () => screen.queryAllByText(/^[A-Z]{3}\/HKD$/).map(({ props }) => props.children);
  await waitFor(() => expect(findPairs()).toHaveLength(6), { timeout: 10_000 });
  // Added only after the first load, since the pages need a list that can then change.
  await act(() => createPracticeClient(bank.url).addFault({ kind: 'code', operation: 'FxPriceAlerts', times: 99 }));

  // Three alerts become 2 and then 1, so 4 and then 2 titles remain. The Edit button returns when
  // the removal has succeeded, which makes it the thing to wait for.
  for (const left of [2, 1]) {
    await fireEvent.press(screen.getByRole('button', { name: 'Edit' }));
    const [first] = screen.getAllByRole('checkbox');
    if (first) await fireEvent.press(first);
    await act(() => fireEvent.press(screen.getByRole('button', { name: 'Remove (1)' })));
    await screen.findByRole('button', { name: 'Edit' }, { timeout: 10_000 });
    expect(findPairs()).toHaveLength(2 * left);
  }

  const alert = {
    buyCurrency: CurrencyCode.USD,
    sellCurrency: CurrencyCode.HKD,
    priceAlertType: FxPriceAlertType.PriceMovement,
    expirationType: FxPriceAlertExpirationType.Once,
    targetRate: '3',
  };
  await act(() => createPriceAlert.send(alert, 'order'));
  // The one alert left and the new one, on two pages each.
  expect(findPairs()).toHaveLength(4);
});
