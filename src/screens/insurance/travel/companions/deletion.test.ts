/*
 * Runs the saved-person hooks against a local bank to check that a deletion shows although the
 * list can't be fetched again, and that saving with the deleted person's id gives a new id.
 */
import { act, waitFor } from '@testing-library/react-native';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../../../bank/practice/client.ts';
import { useInsuranceTravelInsuredSavedPersonsQuery } from '../travel.generated';
import { useDeleteCompanion, useSaveTravelerDetails } from './useCompanions';

const bank = withLocalBank();
const usePage = () => ({
  saved: useInsuranceTravelInsuredSavedPersonsQuery().data?.insuredSavedPersons,
  deleteCompanion: useDeleteCompanion(),
  save: useSaveTravelerDetails(),
});

test('a deleted traveller is no longer listed while the list cannot be read, and a correction saves them anew', async () => {
  const { result } = await renderHookWithApp(usePage, { store: await bindAs(bank, 'ada') });
  // The list has to be loaded before the fault is set, or there would be nobody to delete.
  await waitFor(() => expect(result.current.saved).not.toBeUndefined());
  const [first, ...others] = result.current.saved ?? [];
  const operation = 'InsuranceTravelInsuredSavedPersons';
  // Makes the list query fail from here on, so the row can vanish only through the cache update in
  // useDeleteCompanion, not through its refetch.
  await createPracticeClient(bank.url).addFault({ kind: 'code', operation, times: 99 });
  await act(() => result.current.deleteCompanion(first?.personId ?? ''));
  expect(result.current.saved).toEqual(others);

  // From a form that another window still shows.
  const { personId = '', fullName, dateOfBirth, idType = 'HKID', idNumber = '' } = first ?? {};
  const corrected = { id: 'open', companionId: personId, fullName, dateOfBirth, personalId: { idType, idNumber } };
  const savedId = await act(() => result.current.save(corrected));
  // An undefined id would mean that the details were taken as incomplete.
  expect([undefined, personId]).not.toContain(savedId);
});
