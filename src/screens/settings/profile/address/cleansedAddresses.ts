/*
 * Finds suggested addresses among the cleansing actions and shapes them for the address form.
 * Absent actions count as having no suggestion.
 */
import type { StoredAddress } from '#/components/address/addressForm';
import type { AddressType } from '#/core/graphql/schema.generated';

type Actions = readonly { addressType: AddressType; suggestedAddress?: StoredAddress | null }[] | null | undefined;

/** The bank has no address to propose. */
export const checkIsLowScore = (actions: Actions) => !actions?.some(({ suggestedAddress }) => suggestedAddress);

/**
 * The first action of the kind decides, even if it has no suggestion.
 */
export const suggestionFor = (actions: Actions, kind: AddressType) =>
  actions?.find(({ addressType }) => addressType === kind)?.suggestedAddress;

/**
 * Fields that are null are left out altogether, and the type name comes last so that it replaces
 * the one copied from the suggestion.
 */
export function mapCleansedAddressToGql(address: StoredAddress | null | undefined): StoredAddress | undefined {
  if (!address) return undefined;
  return {
    ...Object.fromEntries(Object.entries(address).filter(([, value]) => value !== null)),
    __typename: 'CustomerAddress',
  };
}
