/*
 * Collects the office phone number and address, saves them and goes on to the step about the
 * household. The address hook holds the fields' state, and the phone check works on that state at
 * each render. The two kinds of mistake are treated differently: incomplete inputs disable the
 * button, while a bad phone number is reported after a press.
 */
import '../texts';
import { useState } from 'react';
import { View } from 'react-native';
import { PostOnboardingAddressGroup } from '#/components/address/AddressGroup';
import { usePersonalLoanOfficeAddressUseCase } from '#/components/address/usePersonalLoanOfficeAddressUseCase';
import { PhoneNumberInput } from '#/components/phoneNumberInput/PhoneNumberInput';
import { usePhoneNumberCheck } from '#/components/phoneNumberInput/usePhoneNumberCheck';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { Text } from '#/designKit/text/Text';
import { type ApplicantData, mapPersonalLoanOfficeAddressToGql } from '../../common/applicant/applicantMappers';
import { PersonalLoanScreenTitle } from '../../common/PersonalLoanScreenTitle';
import { BalconStepLoader } from '../frame/BalconStepLoader';
import { BalconUserInputTemplate } from '../frame/BalconUserInputTemplate';
import { stepStyles } from '../frame/stepStyles';
import { useBalconApplicationCustomerDataUseCase } from './balconCustomerData';
import { useSaveStep } from './useSaveStep';

function OfficeForm({ saved }: { saved: ApplicantData }) {
  const t = useTranslation();
  // The mapped address must come after the spread, because it replaces the `officeAddress` of the
  // saved data with the form that the hook takes.
  const office = usePersonalLoanOfficeAddressUseCase({
    ...saved,
    officeAddress: mapPersonalLoanOfficeAddressToGql(saved.officeAddress),
  });
  const phone = usePhoneNumberCheck(office.officePhoneCountryCode, office.officePhoneNumber);
  // Holds the phone error back until the first press, so that nobody is corrected while still
  // typing. It never goes back to false: from then on the message comes and goes with the validity
  // of the number.
  const [wasPressed, setWasPressed] = useState(false);
  const { save, isSaving, errorAlert } = useSaveStep(() =>
    NavigationService.navigateWithParams(Routes.BalconApplicationOtherInformationScreen),
  );

  // The press is recorded before the check, otherwise an invalid number would stop the save
  // without showing why.
  function next() {
    setWasPressed(true);
    if (!phone.isValid) return;
    // Saves the number as the check gives it, not as it was typed, and the country code without
    // its plus sign: "+852" is sent as "852".
    void save({
      officeAddress: office.addressInput,
      officePhoneNumber: phone.nationalNumber,
      officePhoneCountryCode: office.officePhoneCountryCode.replace('+', ''),
    });
  }

  return (
    <BalconUserInputTemplate
      title={<PersonalLoanScreenTitle title={t('personalLoan.balcon.application.office.title')} />}
      useDefaultVerticalPadding={false}
      primaryBtn={{
        label: t('personalLoan.balcon.application.next'),
        isDisabled: !office.areInputsValid,
        isLoading: isSaving,
        onPress: next,
      }}
    >
      <View style={stepStyles.column}>
        <FieldGroup>
          <PhoneNumberInput
            label={t('personalLoan.balcon.application.office.phone')}
            phoneNumber={office.officePhoneNumber}
            onChangePhoneNumber={office.setOfficePhoneNumber}
            selectedCode={office.officePhoneCountryCode}
            onSelectCode={office.setOfficePhoneCountryCode}
            errorMessage={
              wasPressed && !phone.isValid ? t('personalLoan.balcon.application.office.phone.invalid') : undefined
            }
            isDisabled={isSaving}
            autoFocus={false}
          />
        </FieldGroup>
        <PostOnboardingAddressGroup {...office.addressGroupProps} isDisabled={isSaving} />
        <Text type="Label2LightGrey700">{t('personalLoan.balcon.application.office.note')}</Text>
      </View>
      {errorAlert}
    </BalconUserInputTemplate>
  );
}

/**
 * `OfficeForm` takes its first values from `saved`, so the loader stands in until there are any.
 */
export function BalconApplicationOfficeAddressScreen() {
  const { balconApplicationData: saved, ...status } = useBalconApplicationCustomerDataUseCase();
  return saved ? <OfficeForm saved={saved} /> : <BalconStepLoader {...status} />;
}
