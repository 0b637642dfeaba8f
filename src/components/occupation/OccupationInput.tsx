/*
 * Draws the occupation form from a state object whose entries say whether a field is required,
 * what it holds and what to call on a change. It waits for the reference data, showing a wheel or
 * an error with a retry until then. After that the status list is always there, and the other
 * fields appear only while their entries are required. The component stores no answers itself, so
 * a change shows once the caller passes in the new state.
 */
import { CountryAutocompleteDrawer } from '#/components/address/CountryAutocompleteDrawer';
import { KeyedOptionsInput } from '#/components/drawerOptionsInput/KeyedOptionsInput';
import { occupationSectorToSubtypesMapSelector } from '#/core/referenceData/selectors';
import { useGetReferenceDataFromService } from '#/core/referenceData/useGetReferenceDataFromService';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { NumericInput } from '#/designKit/numericInput/NumericInput';
import { TextInput } from '#/designKit/textInput/TextInput';
import { OccupationSectorInput } from './OccupationSectorInput';
import type { OccupationInputState } from './useOccupationInputState';
import { OccupationStringType, useOccupationTranslation } from './useOccupationTranslation';
import { MAX_NAME_LENGTH } from './useValidators';
import { GraduationYearInput, YearRangeInput } from './YearInputs';
import './texts';

const MAX_INCOME = 99_999_999;

type Props = { state: OccupationInputState; isDisabled?: boolean };
/**
 * The type of `jobTitle` stands for every entry given to the two helpers below, including the
 * countries, so these entries must keep a compatible shape.
 */
type TextEntry = OccupationInputState['jobTitle'];

/** The status, and under it the fields that this status asks for. */
export function OccupationInput({ state, isDisabled }: Props) {
  const { status, sector, subtype, income, totalYearsOfWorkExperience: years, targetedGraduationYear } = state;
  const t = useTranslation();
  const translate = useOccupationTranslation();
  // This and the other hooks must stay above the early returns, since React needs the same hooks
  // in the same order when loading ends.
  const lists = useGetReferenceDataFromService();
  const statuses = useTypedSelector((root) => root.referenceData.occupationStatuses);
  // With no sector chosen, or one that the map does not list, this is an empty list, so the
  // options below can still be mapped.
  const subtypes = useTypedSelector(occupationSectorToSubtypesMapSelector)[sector.value ?? ''] ?? [];

  // Loading is tested first, so the wheel wins over the error if both flags are set.
  if (lists.isLoading) return <LoadingWheel />;
  if (lists.hasError) return <ErrorBlock imageSize="MODULE" onRetryPress={lists.refetch} />;

  // Called as a function and not used as a component: a component defined in here would be a new
  // type on each render, and the input would be mounted afresh and lose its focus. An entry that
  // is not required gives `false`, which React draws as nothing. A missing value becomes empty
  // text, which keeps the input controlled.
  const textField = (title: string, { isRequired, value = '', onChange, errorMessage }: TextEntry) =>
    isRequired && (
      <TextInput
        title={title}
        value={value}
        onChangeText={onChange}
        errorMessage={errorMessage}
        maxLength={MAX_NAME_LENGTH}
        autoCapitalize="words"
        autoCorrect={false}
        isDisabled={isDisabled}
      />
    );
  // Works like `textField`, but hands a missing value on as it is, without a default.
  const countryField = (placeholder: string, { isRequired, value, onChange }: TextEntry) =>
    isRequired && (
      <CountryAutocompleteDrawer
        placeholder={placeholder}
        selectedCountryCode={value}
        onSelectCountry={onChange}
        isDisabled={isDisabled}
        useTranslatedCountryList
      />
    );

  // The order here is the order on the screen, with the fields about work before those about
  // study. The status and subtype lists get codes as keys and look up each title while rendering,
  // so a change of language alters the titles and not the keys. The unit of the income comes from
  // `incomeCurrency`, which sits beside the income entry in the state and not inside it.
  return (
    <FieldGroup>
      <KeyedOptionsInput
        placeholder={t('common.occupation.status')}
        keys={statuses.map(({ id }) => id)}
        titleOf={(code) => translate(OccupationStringType.Status, code)}
        value={status.value}
        onChange={status.onChange}
        isDisabled={isDisabled}
      />
      {sector.isRequired && (
        <OccupationSectorInput
          placeholder={t('common.occupation.sector')}
          value={sector.value}
          onChange={sector.onChange}
          isDisabled={isDisabled}
        />
      )}
      {subtype.isRequired && (
        <KeyedOptionsInput
          placeholder={t('common.occupation.subtype')}
          keys={subtypes.map(({ key }) => key)}
          titleOf={(code) => translate(OccupationStringType.Subtype, code)}
          value={subtype.value}
          onChange={subtype.onChange}
          isDisabled={isDisabled}
        />
      )}
      {textField(t('common.occupation.companyOrEmployer'), state.companyOrEmployer)}
      {textField(t('common.occupation.jobTitle'), state.jobTitle)}
      {countryField(t('common.occupation.employmentLocation'), state.employmentLocation)}
      {years.isRequired && (
        <YearRangeInput
          placeholder={t('common.occupation.yearsOfExperience')}
          value={years.value}
          onChange={years.onChange}
          isDisabled={isDisabled}
        />
      )}
      {income.isRequired && (
        <NumericInput
          placeholder={t('common.occupation.income')}
          value={income.value}
          onChangeValue={income.onChange}
          unit={state.incomeCurrency}
          maxValue={MAX_INCOME}
          errorMessage={income.errorMessage}
          helperText={t('common.occupation.income.hint')}
          isDisabled={isDisabled}
          focusOnWrapperPress
        />
      )}
      {textField(t('common.occupation.schoolName'), state.schoolName)}
      {countryField(t('common.occupation.studyLocation'), state.studyLocation)}
      {targetedGraduationYear.isRequired && (
        <GraduationYearInput
          placeholder={t('common.occupation.graduationYear')}
          value={targetedGraduationYear.value}
          onChange={targetedGraduationYear.onChange}
          isDisabled={isDisabled}
        />
      )}
    </FieldGroup>
  );
}
