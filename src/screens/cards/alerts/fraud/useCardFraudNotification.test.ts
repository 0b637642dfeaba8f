import { act, waitFor } from '@testing-library/react-native';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../../../bank/practice/client.ts';
import { useCardFraudNotification } from './useCardFraudNotification';

const bank = withLocalBank();

test('a payment that the bank stops while the home screen is open brings up its question', async () => {
  const store = await bindAs(bank, 'ada');
  const { result } = await renderHookWithApp(() => useCardFraudNotification(), { store });
  await waitFor(() => expect(result.current.loading).toBe(false));
  expect(result.current.shouldShowOverlay).toBe(false);

  await createPracticeClient(bank.url).scenario('ada', 'fraud-alert-severe');
  // As the event of the stopped payment does.
  await act(refetchActivitiesAndBalances);
  expect(result.current.firstPrioCNINotification).toMatchObject({ merchant: 'Goldcrest Watches' });
});
