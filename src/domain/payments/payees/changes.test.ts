import { act, waitFor } from '@testing-library/react-native';
import { PaymentCurrency } from '#/core/graphql/schema.generated';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../../bank/practice/client.ts';
import { payeeToIdentifier } from './model/identifiers';
import { useCreateContact, useDeleteContact, useDeleteFrequentPayee, useUpdateContact } from './usePayeeMutations';
import { useGetFrequentPayees, useGetSavedPayees } from './usePayees';

const bank = withLocalBank();

afterEach(() => createPracticeClient(bank.url).clearFaults());

const usePage = () => ({
  payees: useGetSavedPayees().data ?? [],
  saved: useGetSavedPayees().data?.map(({ id }) => id) ?? [],
  frequent: useGetFrequentPayees().data ?? [],
  ...useCreateContact(),
  ...useUpdateContact(),
  ...useDeleteContact(),
  ...useDeleteFrequentPayee(() => undefined),
});

test('both lists know who was saved, renamed and removed while they cannot be read', async () => {
  const { result } = await renderHookWithApp(usePage, { store: await bindAs(bank, 'ada') });
  await waitFor(() => expect([result.current.saved, result.current.frequent]).not.toContainEqual([]));
  for (const operation of ['GetPayees', 'GetFrequentContactsWithFilter']) {
    await createPracticeClient(bank.url).addFault({ kind: 'code', operation, times: 99 });
  }

  const [first, second, ...others] = result.current.frequent;
  const payeeId = first?.payeeId ?? '';
  const payee = result.current.payees.find(({ id }) => id === payeeId);
  if (!payee) throw new Error('Nobody is saved who is paid often');
  await act(() => result.current.updateContact(payee, { name: 'Sis', identifier: payeeToIdentifier(payee) }));
  await waitFor(() => expect(result.current.frequent[0]?.name).toBe('Sis'));

  expect(result.current.saved).toContain(payeeId);
  // As after a lost answer, the second time.
  for (const _ of ['sent', 'sent again']) await act(() => result.current.deleteContact(payeeId));
  await act(() => result.current.deleteFrequentPayee(second?.frequentPayeeId ?? ''));
  await waitFor(() => expect(result.current.frequent).toEqual(others));
  expect(result.current.saved).not.toContain(payeeId);

  const known = result.current.saved;
  const identifier = { phoneNumber: { countryCode: '+852', number: '55500205' } };
  await act(() => result.current.createContact({ name: 'Tailor', identifier, currency: PaymentCurrency.Hkd }));
  await waitFor(() => expect(result.current.saved).toEqual([...known, expect.any(String)]));
});

test('a frequent payee whose removal got no answer counts as removed at the next try', async () => {
  const { result } = await renderHookWithApp(usePage, { store: await bindAs(bank, 'ada') });
  await waitFor(() => expect(result.current.frequent).not.toEqual([]));
  const { frequent, deleteFrequentPayee } = result.current;
  const remove = () => deleteFrequentPayee(frequent[0]?.frequentPayeeId ?? '');
  const practice = createPracticeClient(bank.url);

  await act(async () => {
    await practice.addFault({ kind: 'lost', operation: 'DeleteFrequentPayee' });
    await practice.addFault({ kind: 'code', operation: 'GetFrequentContactsWithFilter', times: 99 });
    expect(await remove()).toBeUndefined();
    await practice.clearFaults();
    expect(await remove()).toBe(true);
  });
  await waitFor(() => expect(result.current.frequent).toEqual(frequent.slice(1)));
});
