/*
 * Connects the address form to its routes. The plain edit screens start from the address on record
 * and pass on their optional route params, while the structured ones take no params and start from
 * a suggestion.
 */
import type { ScreenProps } from '#/core/navigation/routes';
import { type ADDRESS_FIELDS, AddressEdit } from './AddressEdit';
import { useGetCleansedAddressActionsQuery } from './address.generated';
import { mapCleansedAddressToGql, suggestionFor } from './cleansedAddresses';

export function EditResidentialAddressScreen({ route }: ScreenProps<'EditResidentialAddress'>) {
  return <AddressEdit kind="RESIDENTIAL" onDone={route.params?.onPressDone} />;
}

export function EditMailingAddressScreen({ route }: ScreenProps<'EditMailingAddress'>) {
  return <AddressEdit kind="MAILING" entryRoute={route.params?.entryRoute} />;
}

export const StructuredAddressEditScreen = () => <SuggestedAddressEdit kind="RESIDENTIAL" />;
export const StructuredAddressEditMailingScreen = () => <SuggestedAddressEdit kind="MAILING" />;

/** The migration beneath has read the bank's suggestions. */
function SuggestedAddressEdit({ kind }: { kind: keyof typeof ADDRESS_FIELDS }) {
  // Never sends a request. If the cache holds no answer, the suggestion is undefined and the form
  // starts from the address on record.
  const actions = useGetCleansedAddressActionsQuery({ fetchPolicy: 'cache-only' }).data?.cleansedAddressActions;
  return <AddressEdit kind={kind} suggestion={mapCleansedAddressToGql(suggestionFor(actions, kind))} />;
}
