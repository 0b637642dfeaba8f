/*
 * Combines a phone number and an address under edit, each seeded from the application, into what
 * an office details form needs. The fields receive `addressGroupProps` and report their validity
 * back through it, while `addressInput` is the same address converted for sending.
 */
import { usePhoneNumberInputState } from '#/components/phoneNumberInput/usePhoneNumberInputState';
import { AddressType } from '#/core/graphql/schema.generated';
import { type StoredAddress, toAddressInput } from './addressForm';
import { mapAddressStateToAddressGroupProps } from './mapAddressStateToAddressGroupProps';
import { useCustomerAddressState } from './useCustomerAddressState';

type OfficeData = {
  officeAddress?: StoredAddress | null;
  officePhoneNumber?: string | null;
  officePhoneCountryCode?: string | null;
};

/** The office address and phone number of a personal loan's applicant. */
export function usePersonalLoanOfficeAddressUseCase(applicationData: OfficeData | null | undefined) {
  const phone = usePhoneNumberInputState({
    initialCode: applicationData?.officePhoneCountryCode,
    initialCodeISO2: ' ',
    initialPhoneNumber: applicationData?.officePhoneNumber,
  });
  // The address is seeded on the first render only: application data that arrives later does not
  // fill it in. Type and credit account decide the autocomplete filters.
  const address = useCustomerAddressState({
    addressFromDB: applicationData?.officeAddress,
    addressType: AddressType.Mailing,
    hasCreditAccount: false,
    isStructuredAddressEnabled: true,
  });

  // The phone number only has to be non-empty here. `addressInput` is worked out on every render,
  // even from a half-filled form, so check `areInputsValid` before using it.
  return {
    areInputsValid: address.areInputsValid && phone.phoneNumber !== '',
    addressGroupProps: mapAddressStateToAddressGroupProps(address),
    addressInput: toAddressInput(address),
    officePhoneNumber: phone.phoneNumber,
    setOfficePhoneNumber: phone.onChangePhoneNumber,
    officePhoneCountryCode: phone.selectedCode,
    setOfficePhoneCountryCode: phone.onSelectCode,
  };
}
