/*
 * Looks up address suggestions through two GraphQL queries and shapes a suggestion for the
 * autocomplete drawer. The first query drops results whose text fails the mandatory-field check at
 * the long limit; the second returns what the server sends, narrowed only by the filters passed
 * in. Both give an empty list when the reply holds no suggestions, and neither catches a failed
 * request, so the caller has to.
 */
import type { AutocompleteOption } from '#/components/autocompleteDrawer/AutocompleteDrawer';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { AutocompleteV2Filter } from '#/core/graphql/schema.generated';
import { GetAddressAutocompleteDocument, GetAddressAutocompleteV2Document } from '../address.generated';
import type { AddressSuggestion, DistrictData } from '../addressForm';
import { formatDistrictData, parseStructuredAddress } from '../addressLines';
import { ValidationLength, validateMandatoryAddressField } from '../addressValidation';
import { CountryIsoAlpha2Codes } from '../CountryIsoAlpha2Codes';

/**
 * The search is limited to Hong Kong only when that is the country chosen. With `no-cache`, Apollo
 * neither reads nor stores the result, so the same input asks the server again.
 */
export async function fetchGooglePlaces(input: string, countryCodeISO2: string) {
  const { data } = await apolloClient.query({
    query: GetAddressAutocompleteDocument,
    variables: { input, onlyHk: countryCodeISO2 === CountryIsoAlpha2Codes.HONG_KONG, stripDistrict: true },
    fetchPolicy: 'no-cache',
  });
  const suggestions = data?.autocompleteAddress ?? [];
  // The validator returns something truthy for a text it rejects, hence the negation.
  return suggestions.filter(({ infoText }) => !validateMandatoryAddressField(infoText, ValidationLength.Long));
}

export async function getAddressAutocompleteV2(input: string, filters: AutocompleteV2Filter[]) {
  const { data } = await apolloClient.query({
    query: GetAddressAutocompleteV2Document,
    variables: { input, filters },
    fetchPolicy: 'no-cache',
  });
  return data?.autocompleteAddressV2 ?? [];
}

/** The bank sends a district as keys; `nameDistrict` puts them into words. */
export function mapAddressOption(
  suggestion: AddressSuggestion,
  nameDistrict: (keys: DistrictData) => DistrictData,
): AutocompleteOption<AddressSuggestion> {
  // The whole suggestion travels along as `data`, so whoever handles the selection gets its keys
  // and not just the words shown.
  return {
    key: suggestion.kivAddressId,
    infoText: parseStructuredAddress(suggestion),
    additionalText: formatDistrictData(nameDistrict(suggestion)),
    data: suggestion,
  };
}
