import { useState } from 'react';
import { CountryAutocompleteDrawer } from '#/components/address/CountryAutocompleteDrawer';
import { CountryIsoAlpha2Codes } from '#/components/address/CountryIsoAlpha2Codes';
import { DrawerOptionsInput } from '#/components/drawerOptionsInput/DrawerOptionsInput';
import { NationalityInput } from '#/components/nationality/NationalityInput';
import { useGetUsPersonOptions, YES_KEY } from '#/components/nationality/useGetUsPersonOptions';
import { useNationalityInputState } from '#/components/nationality/useNationalityInputState';
import { useTranslation } from '#/core/texts/useTranslation';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Theme } from '#/designKit/theme/Theme';
import { useIsStepBusy } from '../../flow/useIsStepBusy';
import type { Applicant } from '../frame/withAnswers';
import './texts';

/** Country of birth, nationalities and US person. `answer` is there once all three are given. */
export function useOriginForm(applicant: Applicant) {
  const [countryOfBirth, setCountryOfBirth] = useState(applicant.countryOfBirth);
  const nationality = useNationalityInputState(applicant.nationalities);
  const isUsNational = nationality.nationalities.includes(CountryIsoAlpha2Codes.UNITED_STATES);
  const [chosenUsPerson, setIsUsPerson] = useState(() =>
    // A US nationality has given this answer by itself, and takes it along.
    isUsNational ? null : applicant.usCitizenOrGreenCardHolder,
  );
  const isUsPerson = isUsNational || chosenUsPerson;
  const isComplete = countryOfBirth !== '' && nationality.isNationalityInputValid && isUsPerson !== null;

  return {
    countryOfBirth,
    setCountryOfBirth,
    isUsNational,
    isUsPerson,
    setIsUsPerson,
    nationality,
    answer: isComplete ? { countryOfBirth, nationalities: nationality.nationalities, isUsPerson } : undefined,
  };
}

export function OriginFields({ form }: { form: ReturnType<typeof useOriginForm> }) {
  const t = useTranslation();
  const isDisabled = useIsStepBusy();
  const { yesOption, noOption, getInitialOption } = useGetUsPersonOptions();

  return (
    <FieldGroup>
      <CountryAutocompleteDrawer
        placeholder={t('onboarding.birthplace.country')}
        selectedCountryCode={form.countryOfBirth}
        onSelectCountry={form.setCountryOfBirth}
        isDisabled={isDisabled}
        useTranslatedCountryList
      />
      <NationalityInput {...form.nationality} isDisabled={isDisabled} />
      <DrawerOptionsInput
        title={t('onboarding.birthplace.usPerson')}
        placeholder={t('onboarding.birthplace.usPerson')}
        options={form.isUsNational ? [yesOption] : [yesOption, noOption]}
        selectedOption={getInitialOption(form.isUsPerson)}
        onChange={({ key }) => !form.isUsNational && form.setIsUsPerson(key === YES_KEY)}
        isDisabled={isDisabled}
      />
      <InsightsBox
        isVisible
        type="lightGrey"
        borderRadius={Theme.borderRadius.l}
        description={t('onboarding.birthplace.usPerson.explanation')}
      />
    </FieldGroup>
  );
}
