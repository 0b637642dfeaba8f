/*
 * Connects the address form state to the onboarding data. Both exported hooks go through
 * useOnboardingAddress, which adds the stored address, the credit consent and a feature flag to
 * the caller's options. They differ in the stored field they read, and the residential one also
 * clears the onboarding error code.
 */
import { useEffect } from 'react';
import type { AddressDefaults } from '#/components/address/addressForm';
import { useCustomerAddressState } from '#/components/address/useCustomerAddressState';
import { useIsGlobalFeatureFlagEnabled } from '#/core/flags/useIsGlobalFeatureFlagEnabled';
import { AddressType } from '#/core/graphql/schema.generated';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useGetFullOnboardingCustomerQuery } from '#/domain/onboarding/onboarding.generated';
import { setErrorCode } from '#/domain/onboarding/onboardingSlice';

type Defaults = Omit<AddressDefaults, 'isStructuredAddressEnabled'>;
type Options = Defaults & { addressType: AddressType };

function useOnboardingAddress(field: 'residentialAddress' | 'mailingAddress', options: Options) {
  const isStructuredAddressEnabled = useIsGlobalFeatureFlagEnabled('customer_structured_address');
  const customer = useGetFullOnboardingCustomerQuery().data?.customer;
  // Until the customer is there, the stored address is undefined and hasCreditAccount is false.
  // The options are spread first, so they cannot replace the values set here.
  return useCustomerAddressState({
    ...options,
    addressFromDB: customer?.[field],
    hasCreditAccount: Boolean(customer?.creditConsent),
    isStructuredAddressEnabled,
  });
}

export function useOnboardingResidentialAddress(options: Options) {
  const dispatch = useTypedDispatch();
  const errorCode = useTypedSelector((state) => state.onboarding.errorCode);
  useEffect(() => {
    // The null check ends the cycle: the dispatch changes errorCode, the effect runs once more and
    // then does nothing.
    if (errorCode !== null) dispatch(setErrorCode(null));
  }, [errorCode, dispatch]);

  return useOnboardingAddress('residentialAddress', options);
}

export const useOnboardingMailingAddress = (defaults: Defaults) =>
  useOnboardingAddress('mailingAddress', { ...defaults, addressType: AddressType.Mailing });
