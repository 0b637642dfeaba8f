import { act, waitFor } from '@testing-library/react-native';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../../bank/practice/client.ts';
import { useDeleteContact, useDeleteFrequentPayee } from './usePayeeMutations';
import { useGetFrequentPayees, useGetSavedPayees } from './usePayees';

const bank = withLocalBank();

const usePage = () => ({
  saved: useGetSavedPayees().data?.map(({ id }) => id) ?? [],
  frequent: useGetFrequentPayees().data ?? [],
  ...useDeleteContact(),
  ...useDeleteFrequentPayee(() => undefined),
});

test('who was removed is gone from both lists while they cannot be read', async () => {
  const { result } = await renderHookWithApp(usePage, { store: await bindAs(bank, 'ada') });
  await waitFor(() => expect([result.current.saved, result.current.frequent]).not.toContainEqual([]));
  for (const operation of ['GetPayees', 'GetFrequentContactsWithFilter']) {
    await createPracticeClient(bank.url).addFault({ kind: 'code', operation, times: 99 });
  }

  const [first, second, ...others] = result.current.frequent;
  const payeeId = first?.payeeId ?? '';
  expect(result.current.saved).toContain(payeeId);
  await act(() => result.current.deleteContact(payeeId));
  await act(() => result.current.deleteFrequentPayee(second?.frequentPayeeId ?? ''));
  await waitFor(() => expect(result.current.frequent).toEqual(others));
  expect(result.current.saved).not.toContain(payeeId);
});
