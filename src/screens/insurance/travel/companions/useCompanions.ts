/*
 * Reads, saves and deletes the customer's saved people. The hooks share one list query:
 * useCompanions watches it and both mutations fetch it again, so a change reaches the screens
 * through the Apollo cache. Saving and deleting each allow for a person who was deleted elsewhere:
 * the save then creates the person anew, and the deletion counts as done.
 */
import { ErrorService } from '#/core/errors/ErrorService';
import { apolloClient } from '#/core/graphql/apolloClient';
import { leaveOut } from '#/core/graphql/changeList';
import { GqlErrorCodes } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useDateRange } from '../journey/DateRangeSelectProvider';
import {
  InsuranceTravelInsuredSavedPersonsDocument,
  useDeleteInsuredSavedPersonMutation,
  useInsuranceTravelInsuredSavedPersonsQuery,
  useInsuranceTravelPostInsuredSavedPersonMutation,
} from '../travel.generated';
import { formatIdNumber, isNamed, type Traveler } from '../travelers/Traveler';
import { getCustomerAgeGroup } from '../travelers/TravelerAgeGroup';
import type { Companion } from './Companion';

/**
 * Apollo doesn't wait for these by default, so a save or a deletion can resolve before the new
 * list has arrived.
 */
const refetchQueries = [{ query: InsuranceTravelInsuredSavedPersonsDocument }];

/** Empty while the list is missing: travellers can always be typed. */
export function useCompanions(): Companion[] {
  const { firstDay } = useDateRange();
  const { data = [] } = useQueryState(
    useInsuranceTravelInsuredSavedPersonsQuery({ fetchPolicy: 'cache-and-network' }),
    ({ insuredSavedPersons }) => insuredSavedPersons,
  );
  // The age group is worked out for the first day of the chosen dates, so a change of dates can
  // move a person into another group.
  return data.map(({ personId, fullName, dateOfBirth, idType, idNumber }) => ({
    id: personId,
    name: fullName,
    dateOfBirth,
    ageGroup: getCustomerAgeGroup(dateOfBirth, firstDay),
    personalId: { idType, idNumber },
  }));
}

/** The action gives the saved person's id, or nothing for a traveller whose details are incomplete. */
export function useSaveTravelerDetails() {
  const [save] = useInsuranceTravelPostInsuredSavedPersonMutation({ refetchQueries });

  return async function saveTravelerDetails(traveler: Traveler): Promise<string | undefined> {
    if (!isNamed(traveler)) return undefined;
    const { fullName, dateOfBirth, personalId, companionId } = traveler;
    const input = { fullName, dateOfBirth, idNumber: formatIdNumber(personalId), personId: companionId };
    const { data } = await save({ variables: { input } }).catch((error: unknown) => {
      // Only a Forbidden answer to a save with an id is tried again. Without an id the second
      // request would equal the first, and other errors don't say that the person is gone, so they
      // go to the caller.
      if (!companionId || ErrorService.getErrorCode(error) !== GqlErrorCodes.Forbidden) throw error;
      // Deleted on another phone meanwhile, so the person is saved as a new one.
      return save({ variables: { input: { ...input, personId: undefined } } });
    });
    if (!data?.postInsuredSavedPerson) throw new Error('The bank did not confirm the saved traveller');
    return data.postInsuredSavedPerson.personId;
  };
}

export function useDeleteCompanion() {
  const [remove] = useDeleteInsuredSavedPersonMutation({
    refetchQueries,
    // Takes the person out of the cached list once the deletion is confirmed, so the row
    // disappears even if the refetch fails.
    update(cache, { data }, { variables }) {
      if (data?.deleteInsuredSavedPerson) leaveOut(cache, 'insuredSavedPersons', variables?.personId, 'personId');
    },
  });

  /** After a lost answer, or a deletion on another phone, the list tells that the person is gone. */
  return async function deleteCompanion(personId: string): Promise<void> {
    try {
      const { data } = await remove({ variables: { personId } });
      if (!data?.deleteInsuredSavedPerson) throw new Error('The bank did not confirm the deletion');
    } catch (error) {
      // Asks the network, as a cached list could still hold the person. If the fresh list lacks
      // the id, the deletion succeeds after all; if the person is still there or no list comes, it
      // fails.
      const { data } = await apolloClient.query({
        query: InsuranceTravelInsuredSavedPersonsDocument,
        fetchPolicy: 'network-only',
      });
      if (!data || data.insuredSavedPersons.some((person) => person.personId === personId)) throw error;
    }
  };
}
