/*
 * Runs the hook against a local bank whose answer about the consents fails, then presses the
 * button.
 */
import { act, waitFor } from '@testing-library/react-native';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../../bank/practice/client.ts';
import { useReceiveMobileUpdates } from './useReceiveMobileUpdates';

const bank = withLocalBank();

test('consents that could not be read are no consent, and the customer can still give theirs', async () => {
  const store = await bindAs(bank, 'ada');
  // The fault must be set before the hook renders, because rendering starts the query.
  await createPracticeClient(bank.url).addFault({ kind: 'code', operation: 'MarketingPreferences' });
  const { result } = await renderHookWithApp(useReceiveMobileUpdates, { store });
  // `hasAgreed` is also false while loading, so checking it earlier would prove nothing about the
  // failure.
  await waitFor(() => expect(result.current.isUndecided).toBe(false));
  expect(result.current.hasAgreed).toBe(false);

  await act(() => result.current.onPressMarketingCta());
  expect(result.current.hasAgreed).toBe(true);
});
