import { IdDocumentType } from '#/core/graphql/schema.generated';
import { type CustomerForTravelInsuranceFormQuery, useCustomerForTravelInsuranceFormQuery } from '../travel.generated';
import type { NamedTraveler } from './Traveler';
import { TravelIdType } from './TravelerAgeGroup';

export const useTravelInsuranceAccountHolderData = useCustomerForTravelInsuranceFormQuery;

type OwnDetails = Pick<NamedTraveler, 'fullName' | 'dateOfBirth' | 'personalId'>;

/** The insurer takes no other identity card than Hong Kong's. */
export function getOwnDetails(data: CustomerForTravelInsuranceFormQuery | undefined): OwnDetails | undefined {
  if (data?.customer?.idType !== IdDocumentType.Hkid) return undefined;
  const { fullName, dateOfBirth, idCardNumber } = data.customer;
  return { fullName, dateOfBirth, personalId: { idType: TravelIdType.HKID, idNumber: idCardNumber } };
}
