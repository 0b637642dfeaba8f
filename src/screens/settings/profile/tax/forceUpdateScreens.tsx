import '#/domain/customer/profile/texts';
import '../texts';
import { useState } from 'react';
import { TaxDeclarationFooter } from '#/components/taxResidency/TaxDeclarationFooter';
import type { TaxInfoRecord } from '#/components/taxResidency/taxInfo';
import { getCountryToTaxIdPlaceholder, parseTaxInfo, updateTaxInfosArray } from '#/components/taxResidency/taxInfo';
import { useGetTaxIdErrorMessage } from '#/components/taxResidency/useGetTaxIdErrorMessage';
import { AppError } from '#/core/errors/AppError';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useIsShown } from '#/core/navigation/useIsShown';
import { useLeaveFlow } from '#/core/navigation/useLeaveFlow';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { Text } from '#/designKit/text/Text';
import { TextInput } from '#/designKit/textInput/TextInput';
import { setInvalidTaxIdForCountry, setIsConfirmModalVisible } from '#/domain/customer/customerSlice';
import { CustomerAppErrorCodes } from '#/domain/customer/profile/CustomerErrors';
import { useCountryName } from '#/domain/customer/profile/useCountryName';
import { CustomerLoader, FRESH_READ } from '../staging/CustomerLoader';
import { EditSettingsContainer } from '../staging/EditSettingsContainer';
import { FormColumn } from '../staging/FormColumn';
import { ReasonForm } from './ReasonForm';
import type { CustomerTaxInfoQuery } from './tax.generated';
import { useCustomerTaxInfoQuery } from './tax.generated';
import { stageTaxInfo } from './taxActions';

const useDemandedCountry = () => useTypedSelector((state) => state.customer.taxForceUpdateCountryId) ?? '';

export function EditTaxForceUpdateMenu() {
  const t = useTranslation();
  const country = useCountryName()(useDemandedCountry());
  const isShown = useIsShown();
  const leave = useLeaveFlow();

  return (
    <CustomMenuModal
      cancelLabel={t('common.notNow')}
      isVisible={isShown}
      onClose={leave}
      title={t('errors.ERR_CUST_050.title')}
      primaryBtn={{
        label: t('settings.tax.force.giveNumber'),
        onPress: () => NavigationService.navigateWithParams(Routes.EditTaxForceUpdate),
      }}
      secondaryBtn={{
        label: t('settings.tax.reason.give'),
        onPress: () => NavigationService.navigateWithParams(Routes.EditTaxForceUpdateReason),
      }}
    >
      <Text type="BodyLightGrey700" textAlign="center" px="L">
        {t('settings.tax.force.description', { country })}
      </Text>
    </CustomMenuModal>
  );
}

type Answer = Pick<TaxInfoRecord, 'taxId' | 'reason'>;

/** Adds the record to the change that the bank refused, and goes back to that change's confirmation. */
function useAddDemandedRecord() {
  const dispatch = useTypedDispatch();
  const country = useDemandedCountry();
  const { currentStagingProfile: staged, isLoadingApi } = useTypedSelector((state) => state.customer);
  const leave = useLeaveFlow();
  useBackHandler({ isDisabled: !isLoadingApi });

  async function add({ taxInfo }: CustomerTaxInfoQuery['customer'], answer: Answer) {
    if (!staged) throw new AppError(CustomerAppErrorCodes.noStagingProfileInState);
    const taxInfos = updateTaxInfosArray(parseTaxInfo(staged.taxInfo ?? taxInfo), {
      ...answer,
      country,
      providedByCustomer: true,
    });
    if (!(await dispatch(stageTaxInfo({ taxInfos, stagingProfileId: staged.id })))) return;
    leave();
    dispatch(setIsConfirmModalVisible(true));
  }

  return { country, add, isLoading: isLoadingApi };
}

export function EditTaxForceUpdateScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const query = useCustomerTaxInfoQuery(FRESH_READ);
  const { country, add, isLoading } = useAddDemandedRecord();
  const countryName = useCountryName();
  const getTaxIdErrorMessage = useGetTaxIdErrorMessage();
  const validationError = useTypedSelector((state) => state.customer.invalidTaxIdForCountry);
  const [taxId, setTaxId] = useState('');
  const error = getTaxIdErrorMessage({ countryCode: country, taxId, validationError });

  function type(text: string) {
    dispatch(setInvalidTaxIdForCountry(null));
    setTaxId(text);
  }

  return (
    <CustomerLoader query={query}>
      {(customer) => (
        <EditSettingsContainer
          title={t('settings.tax.title')}
          pageTitle={t('settings.tax.force.question', { country: countryName(country) })}
          keyboardShouldPersistTaps="handled"
          primaryBtn={{
            label: t('common.cta.continue'),
            isDisabled: !taxId.trim() || error !== '',
            isLoading,
            onPress: () => add(customer, { taxId, reason: null }),
          }}
        >
          <FormColumn>
            <FieldGroup>
              <TextInput
                autoFocus
                autoCapitalize="characters"
                autoCorrect={false}
                title={t(getCountryToTaxIdPlaceholder(country))}
                value={taxId}
                onChangeText={type}
                errorMessage={error}
              />
            </FieldGroup>
            <TaxDeclarationFooter isDisabled={isLoading} />
          </FormColumn>
        </EditSettingsContainer>
      )}
    </CustomerLoader>
  );
}

export function EditTaxForceUpdateReason() {
  const query = useCustomerTaxInfoQuery(FRESH_READ);
  const { country, add, isLoading } = useAddDemandedRecord();

  return (
    <CustomerLoader query={query}>
      {(customer) => (
        <ReasonForm
          country={country}
          isLoading={isLoading}
          onSubmit={(reason) => add(customer, { taxId: null, reason })}
        />
      )}
    </CustomerLoader>
  );
}
