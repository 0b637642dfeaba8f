/*
 * Runs the saved recipients hook against a local bank that drops the payee query, then retries it
 * and checks that no render in between reports the list as unsettled.
 */
import { act, waitFor } from '@testing-library/react-native';
import { retryUnansweredQueries } from '#/core/graphql/apolloClient';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../../bank/practice/client.ts';
import { useSavedRecipients } from './SavedRecipientList';

const bank = withLocalBank();

test('recipients abroad stay on the screen while those on the mainland are read again', async () => {
  const store = await bindAs(bank, 'ada');
  // Set before the hook renders, so that its first read of the payees meets the fault.
  await createPracticeClient(bank.url).addFault({ kind: 'drop', operation: 'GetPayees' });
  const shown: boolean[] = [];
  const { result } = await renderHookWithApp(
    () => {
      const saved = useSavedRecipients();
      shown.push(saved.isSettled);
      return saved;
    },
    { store },
  );
  await waitFor(() => expect(result.current.hasError && result.current.recipients.length > 0).toBe(true));
  const known = result.current.recipients.length;
  // Emptied in place because the render callback pushes to this same array; only renders from the
  // retry on are judged.
  shown.length = 0;

  await act(async () => void (await retryUnansweredQueries()));
  await waitFor(() => expect(result.current.recipients.length).toBeGreaterThan(known));
  expect(shown).not.toContain(false);
});
