import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { useTypedSelector } from '#/core/state/hooks';
import { personalDetailsAddressCleansingSelector } from '#/domain/customer/selectors';
import { useGetCleansedAddressActionsQuery } from './address.generated';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    customer_structured_address_etb: true;
  }
}

export function useStructuredAddressMigration() {
  const isEnabled = useIsCustomerFeatureFlagEnabled('customer_structured_address_etb');
  const isAsked = useTypedSelector(personalDetailsAddressCleansingSelector) !== null && isEnabled;
  const { data, loading } = useGetCleansedAddressActionsQuery({ skip: !isAsked });
  return { shouldShowOverlay: isAsked && Boolean(data?.cleansedAddressActions.length), isLoading: loading };
}
