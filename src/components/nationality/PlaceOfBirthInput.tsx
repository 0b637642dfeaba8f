/*
 * Offers a free text field for the place of birth, with suggestions asked for within the country
 * of birth. The text goes to the server through Apollo, the results pass through
 * `transformGooglePlacesResults`, and whatever place comes back from the drawer is cut to the
 * maximum length before the caller gets it.
 */
import { FreeTextAutocompleteDrawer } from '#/components/autocompleteDrawer/FreeTextAutocompleteDrawer';
import { apolloClient } from '#/core/graphql/apolloClient';
import { useTranslation } from '#/core/texts/useTranslation';
import { transformGooglePlacesResults } from './placeOfBirth';
import { GetRegionCountryAutocompleteDocument } from './placeOfBirth.generated';
import './texts';

const MAX_LENGTH = 100;

type Props = { countryOfBirth: string; value?: string | null; onChange: (place: string) => void; isDisabled?: boolean };

async function placeOfBirthAutocomplete(input: string, restrictSearchForCountry: string) {
  // With `no-cache` a search neither reads Apollo's cache nor leaves its results there.
  const { data } = await apolloClient.query({
    query: GetRegionCountryAutocompleteDocument,
    variables: { input, options: { restrictSearchForCountry } },
    fetchPolicy: 'no-cache',
  });
  // A reply without suggestions becomes an empty list, which the transform can map.
  return data?.autocompleteRegionCountry ?? [];
}

export function PlaceOfBirthInput({ countryOfBirth, onChange, ...field }: Props) {
  const t = useTranslation();
  return (
    <FreeTextAutocompleteDrawer
      {...field}
      placeholder={t('onboarding.placeOfBirth.placeholder')}
      onChange={(place) => onChange(place.slice(0, MAX_LENGTH))}
      fetchSuggestions={(text) => placeOfBirthAutocomplete(text, countryOfBirth).then(transformGooglePlacesResults)}
    />
  );
}
