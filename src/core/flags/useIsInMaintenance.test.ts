import { act } from '@testing-library/react-native';
import { timeoutPromise } from '#/auth/login/timeoutPromise';
import { apolloClient } from '#/core/graphql/apolloClient';
import { useIsFxMaintenanceEnabled } from '#/domain/fx/exchange/flags';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../bank/practice/client.ts';
import { GetCustomerFeatureFlagsDocument } from './flags.generated';

jest.mock('#/core/navigation/useIsShown');

const bank = withLocalBank();

test('a service that was closed at the login opens, and another break leaves the page open', async () => {
  const turnFlag = () => createPracticeClient(bank.url).scenario('ada', 'flag:fx_maintenance');
  const readFlags = () =>
    act(async () => {
      await apolloClient.query({ query: GetCustomerFeatureFlagsDocument, fetchPolicy: 'network-only' });
      // Those who show the answer hear of it a little later.
      await timeoutPromise(10);
    });
  await turnFlag();
  const { result } = await renderHookWithApp(useIsFxMaintenanceEnabled, { store: await bindAs(bank, 'ada') });
  expect(result.current).toBe(true);
  await turnFlag();
  await readFlags();
  expect(result.current).toBe(false);
  await turnFlag();
  await readFlags();
  expect(result.current).toBe(false);
});
