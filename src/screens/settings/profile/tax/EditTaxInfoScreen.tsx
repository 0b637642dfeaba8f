import '../texts';
import { useState } from 'react';
import { CountryIsoAlpha2Codes } from '#/components/address/CountryIsoAlpha2Codes';
import { PageNote } from '#/components/groundPage/PageNote';
import { PlaceOfBirthInput } from '#/components/nationality/PlaceOfBirthInput';
import {
  checkIfCountryOfBirthIsCityState,
  checkIfPlaceOfBirthIsRequired,
  checkIfPlaceOfBirthIsValid,
  useGetPlaceOfBirthBeforeSubmit,
} from '#/components/nationality/placeOfBirth';
import { TaxDeclarationFooter } from '#/components/taxResidency/TaxDeclarationFooter';
import { TaxInputGroup } from '#/components/taxResidency/TaxInputGroup';
import { parseTaxInfo } from '#/components/taxResidency/taxInfo';
import { useGetTaxIdErrorMessage } from '#/components/taxResidency/useGetTaxIdErrorMessage';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';
import { setInvalidTaxIdForCountry, setIsConfirmModalVisible } from '#/domain/customer/customerSlice';
import { useIsWaitingForCountryNames } from '#/domain/customer/profile/useCountryName';
import { useIsCNIdHolder } from '#/domain/customer/selectors';
import { CustomerLoader, FRESH_READ } from '../staging/CustomerLoader';
import { StagedEditPage } from '../staging/StagedEditPage';
import type { CustomerTaxInfoQuery } from './tax.generated';
import { useCustomerTaxInfoQuery } from './tax.generated';
import { stageTaxInfo } from './taxActions';
import { useDescribeTaxRecord } from './useDescribeTaxRecord';
import type { TaxInput } from './usePostOnboardingTaxInputs';
import { emptyPostOnboardingTaxInput, toTaxRecord, usePostOnboardingTaxInputs } from './usePostOnboardingTaxInputs';

const MAX_OTHER_RESIDENCIES = 9;

export function EditTaxInfoScreen() {
  const query = useCustomerTaxInfoQuery(FRESH_READ);
  return (
    <CustomerLoader query={query} isWaiting={useIsWaitingForCountryNames()}>
      {(customer) => <TaxInfoForm customer={customer} onOutdated={query.refetch} />}
    </CustomerLoader>
  );
}

type Props = Pick<CustomerTaxInfoQuery, 'customer'> & { onOutdated: () => unknown };

function TaxInfoForm({ customer, onOutdated }: Props) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const describe = useDescribeTaxRecord();
  const getTaxIdErrorMessage = useGetTaxIdErrorMessage();
  const refusedCountry = useTypedSelector((state) => state.customer.invalidTaxIdForCountry);
  const homeCountry = useIsCNIdHolder() ? CountryIsoAlpha2Codes.CHINA : CountryIsoAlpha2Codes.HONG_KONG;
  const records = parseTaxInfo(customer.taxInfo);
  const homeRecords = records.filter(({ country }) => country === homeCountry);
  const { additionalTaxInputs: rows, setTaxInputs, areInputsValid } = usePostOnboardingTaxInputs(records, homeCountry);

  // Whoever joined with another country alone has no record of the home country.
  const hasSeveral = homeRecords.length + rows.length > 1;

  const { countryOfBirth, placeOfBirth } = customer;
  const [selectedPlaceOfBirth, setSelectedPlaceOfBirth] = useState<string>();
  const getPlaceOfBirth = useGetPlaceOfBirthBeforeSubmit();
  const birth = {
    countryOfBirth,
    selectedPlaceOfBirth,
    isPlaceOfBirthRequired: checkIfPlaceOfBirthIsRequired({ placeOfBirth, hasMoreThanOneTaxInput: hasSeveral }),
    isCountryOfBirthCityState: checkIfCountryOfBirthIsCityState(countryOfBirth),
  };

  function change(row: TaxInput, changes: Partial<TaxInput>) {
    if (row.inputSelectedCountry === refusedCountry) dispatch(setInvalidTaxIdForCountry(null));
    setTaxInputs((current) => current.map((other) => (other.key === row.key ? { ...other, ...changes } : other)));
  }

  const askForReason = (row: TaxInput) =>
    NavigationService.navigateWithParams(Routes.EditTaxInfoReason, {
      country: row.inputSelectedCountry,
      reason: row.inputReason ?? '',
      onSave: (inputReason) => change(row, { inputReason }),
    });

  async function save() {
    const taxInfos = [...homeRecords, ...rows.map(toTaxRecord)];
    const reviewedVersion = customer.profileVersion;
    if (await dispatch(stageTaxInfo({ taxInfos, placeOfBirth: getPlaceOfBirth(birth), reviewedVersion })))
      dispatch(setIsConfirmModalVisible(true));
  }

  const taken = [...homeRecords.map(({ country }) => country), ...rows.map((row) => row.inputSelectedCountry)];
  const addRow = () => setTaxInputs([...rows, { ...emptyPostOnboardingTaxInput, key: (rows.at(-1)?.key ?? 0) + 1 }]);

  return (
    <StagedEditPage
      title={t('settings.tax.title')}
      pageTitle={t('settings.tax.question')}
      pageDescription={t('settings.tax.description')}
      onSave={areInputsValid && checkIfPlaceOfBirthIsValid(birth) && save}
      onOutdated={onOutdated}
      getValue={(profile) => profile.taxInfo?.map(describe).join('\n')}
      notice={t('settings.tax.notice')}
    >
      {homeRecords.map((record) => (
        <PageNote
          key={record.country}
          isVisible
          type="lightGrey"
          title={describe(record)}
          description={t('settings.tax.home')}
        />
      ))}
      {rows.map((row, index) => (
        <TaxInputGroup
          key={row.key}
          title={t('settings.tax.residency', { number: homeRecords.length + index + 1 })}
          value={{ country: row.inputSelectedCountry, taxId: row.inputTaxIdValue }}
          excludedCountryCodes={taken}
          validationError={refusedCountry}
          onChange={({ country, taxId }) =>
            change(row, {
              inputSelectedCountry: country,
              inputTaxIdValue: taxId,
              inputProvidedByCustomer: true,
              inputReason: country === row.inputSelectedCountry ? row.inputReason : null,
              taxIdErrorMessage: getTaxIdErrorMessage({ countryCode: country, taxId }),
            })
          }
          onRemove={hasSeveral ? () => setTaxInputs(rows.filter((other) => other !== row)) : undefined}
        >
          {row.inputSelectedCountry !== '' && !row.inputTaxIdValue && (
            <Text type="Label1LightGrey700" mx="S" mb="XS">
              {row.inputReason ? `${row.inputReason} ` : ''}
              <TextLink
                withUnderline
                text={t(row.inputReason ? 'settings.tax.reason.change' : 'settings.tax.reason.give')}
                onPress={() => askForReason(row)}
              />
            </Text>
          )}
        </TaxInputGroup>
      ))}
      {rows.length < MAX_OTHER_RESIDENCIES && (
        <Button type="secondary" size="SM" rightIcon="add" label={t('settings.tax.add')} onPress={addRow} />
      )}
      {birth.isPlaceOfBirthRequired && !birth.isCountryOfBirthCityState && (
        <FieldGroup>
          <PlaceOfBirthInput
            countryOfBirth={countryOfBirth}
            value={selectedPlaceOfBirth}
            onChange={setSelectedPlaceOfBirth}
          />
        </FieldGroup>
      )}
      <TaxDeclarationFooter />
    </StagedEditPage>
  );
}
