/*
 * Edits the customer's list of nationalities. The screen waits for the profile and the country
 * names, then gives the form the list on record together with the profile version it belongs to.
 * That version travels with the update, and `onOutdated` reads the profile again.
 */
import '../texts';
import { NationalityInput } from '#/components/nationality/NationalityInput';
import { useNationalityInputState } from '#/components/nationality/useNationalityInputState';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { useEditProfileScreenQuery } from '#/domain/customer/profile/edits.generated';
import { useCountryName, useIsWaitingForCountryNames } from '#/domain/customer/profile/useCountryName';
import { CustomerLoader, FRESH_READ } from '../staging/CustomerLoader';
import { StagedEditPage } from '../staging/StagedEditPage';
import { updateCustomerNationalities } from './updateActions';

export function EditNationalityScreen() {
  const query = useEditProfileScreenQuery(FRESH_READ);
  return (
    <CustomerLoader query={query} isWaiting={useIsWaitingForCountryNames()}>
      {({ nationalities, profileVersion }) => (
        <NationalityForm saved={nationalities} version={profileVersion} onOutdated={query.refetch} />
      )}
    </CustomerLoader>
  );
}

/**
 * `version` must come from the same read as `saved`, since it tells the bank which profile the
 * customer had in view. A refetch shows as loading, which unmounts the form; it then starts over
 * with the new list and version.
 */
type Props = { saved: readonly string[]; version: string; onOutdated: () => unknown };

function NationalityForm({ saved, version, onOutdated }: Props) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const countryName = useCountryName();
  const { nationalities, isNationalityInputValid, ...input } = useNationalityInputState(saved);
  // The order counts: with `NO,SE` on record, choosing `SE,NO` is a change, although the countries
  // are the same. An invalid input is not offered for saving, whatever it holds.
  const isNew = isNationalityInputValid && nationalities.join() !== saved.join();

  return (
    <StagedEditPage
      title={t('settings.nationality.title')}
      pageTitle={t('settings.nationality.question')}
      pageDescription={t('settings.nationality.description')}
      onSave={isNew && (() => dispatch(updateCustomerNationalities(nationalities, version)))}
      onOutdated={onOutdated}
      getValue={(profile) => profile.nationalities?.map(countryName).join('\n')}
      notice={t('settings.edit.notice.tax')}
    >
      <NationalityInput {...input} />
    </StagedEditPage>
  );
}
