/*
 * Translates applicant data between the server's shape and the app's. Three tables passed to
 * enumMapping each yield a pair of functions, one for each direction. The customer data mapper
 * uses the reading side of those pairs, and the office address mapper at the end turns an address
 * back for sending.
 */
import {
  AddressSourceType,
  ResidentialType,
  MaritalStatus as ServerMaritalStatus,
} from '#/core/graphql/schema.generated';
import { enumMapping } from '../enumMapping';
import { MaritalStatus, OfficeAddressSourceType, PersonalLoanResidentialType } from '../personalLoanEnums';
import type { PersonalLoanApplicantFragment } from './applicant.generated';

/**
 * Towards the server a missing value becomes null; from the server a missing or unknown value
 * becomes undefined.
 */
export const { toGql: mapMaritalStatusToGql, fromGql: mapMaritalStatusFromGql } = enumMapping(MaritalStatus, {
  DIVORCED_OR_SEPARATED: ServerMaritalStatus.DivorcedOrSeparated,
  MARRIED: ServerMaritalStatus.Married,
  SINGLE: ServerMaritalStatus.Single,
  UNKNOWN: ServerMaritalStatus.Unknown,
});

export const { toGql: mapOfficeAddressSourceTypeToGql, fromGql: mapOfficeAddressSourceTypeFromGql } = enumMapping(
  OfficeAddressSourceType,
  { MANUAL: AddressSourceType.Manual, KIV_DATASET: AddressSourceType.KivDataset, RAW: AddressSourceType.Raw },
);

/**
 * Own names differ from the server's here: OWNED stands for OwnedNoMortgage, so the table cannot
 * be replaced by a cast.
 */
export const { toGql: mapPersonalLoanResidentialTypeToGql, fromGql: mapPersonalLoanResidentialTypeFromGql } =
  enumMapping(PersonalLoanResidentialType, {
    OWNED: ResidentialType.OwnedNoMortgage,
    MORTGAGED: ResidentialType.Mortgaged,
    RENTED: ResidentialType.Rented,
    LIVING_WITH_FAMILY_MEMBERS: ResidentialType.LivingWithFamily,
    PROVIDED_BY_EMPLOYER: ResidentialType.ProvidedByEmployerRentFree,
  });

/**
 * Turns the server's nulls into undefined, which suits optional props. The ?? operator keeps
 * zeros, so 0 dependents or a debt of 0 stays a declared answer and is not taken for a missing
 * one.
 */
export function mapPersonalLoanApplicationCustomerDataFromGql(data: PersonalLoanApplicantFragment | undefined) {
  if (!data) return undefined;
  const { officeAddress: address } = data;
  return {
    answersVersion: data.answersVersion,
    officeAddress: address
      ? { ...address, sourceType: mapOfficeAddressSourceTypeFromGql(address.sourceType) }
      : undefined,
    officePhoneNumber: data.officePhoneNumber ?? undefined,
    officePhoneCountryCode: data.officePhoneCountryCode ?? undefined,
    maritalStatus: mapMaritalStatusFromGql(data.maritalStatus),
    numberOfDependents: data.numberOfDependents ?? undefined,
    residentialType: mapPersonalLoanResidentialTypeFromGql(data.residentialType),
    monthlySecuredDebt: data.monthlySecuredDebt ?? undefined,
    monthlyUnsecuredDebt: data.monthlyUnsecuredDebt ?? undefined,
    totalUnsecuredDebt: data.totalUnsecuredDebt ?? undefined,
    monthlyRentalExpenses: data.monthlyRentalExpenses ?? undefined,
  };
}

export type ApplicantData = NonNullable<ReturnType<typeof mapPersonalLoanApplicationCustomerDataFromGql>>;

/**
 * The inverse of the address part above. An undefined address is returned as it is, and the other
 * address fields are copied unchanged.
 */
export const mapPersonalLoanOfficeAddressToGql = (address: ApplicantData['officeAddress']) =>
  address && { ...address, sourceType: mapOfficeAddressSourceTypeToGql(address.sourceType) };
