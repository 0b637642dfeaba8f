import { useTranslation } from '#/core/texts/useTranslation';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { AddressField } from './AddressField';
import { ValidationLength, validateMandatoryAddressField, validateOptionalAddressField } from './addressValidation';
import { CountryAutocompleteDrawer } from './CountryAutocompleteDrawer';
import { CountryIsoAlpha2Codes } from './CountryIsoAlpha2Codes';
import { ChinaAddressGroup } from './china/ChinaAddressGroup';
import { HongKongAddressGroup } from './hongKong/HongKongAddressGroup';
import { HongKongAddressGroupV1 } from './hongKong/HongKongAddressGroupV1';
import type { AddressGroupProps } from './mapAddressStateToAddressGroupProps';
import { useReportValidity } from './useReportValidity';
import './texts';

function OverseasAddressGroup({ address, postcode, isDisabled, ...on }: AddressGroupProps) {
  const t = useTranslation();
  const addressError = validateMandatoryAddressField(address, ValidationLength.Long);
  const postcodeError = validateOptionalAddressField(postcode, ValidationLength.Short);
  useReportValidity(!addressError && !postcodeError, on.onValidityChange);

  return (
    <>
      <AddressField
        title={t('common.placeholders.overseasAddress')}
        value={address}
        onChangeText={on.onChangeAddress}
        error={addressError}
        isDisabled={isDisabled}
        multiline
      />
      <AddressField
        title={t('common.placeholders.optionalPostcode')}
        value={postcode}
        onChangeText={on.onChangePostcode}
        onSubmit={on.onSubmitPostcode}
        error={postcodeError}
        isDisabled={isDisabled}
        autoCapitalize="characters"
      />
    </>
  );
}

function FieldsOfCountry(props: AddressGroupProps) {
  if (props.countryCodeISO2 === CountryIsoAlpha2Codes.CHINA) return <ChinaAddressGroup {...props} />;
  if (props.countryCodeISO2 !== CountryIsoAlpha2Codes.HONG_KONG) return <OverseasAddressGroup {...props} />;
  return props.isStructuredAddressEnabled ? <HongKongAddressGroup {...props} /> : <HongKongAddressGroupV1 {...props} />;
}

/** An address anywhere: its country, then the fields that an address there has. */
export function OnboardingAddressGroup(props: AddressGroupProps) {
  const t = useTranslation();
  return (
    <FieldGroup>
      <CountryAutocompleteDrawer
        placeholder={t('common.placeholders.country')}
        selectedCountryCode={props.countryCodeISO2}
        onSelectCountry={props.onChangeCountryCodeISO2}
        isDisabled={props.isDisabled}
        useTranslatedCountryList
      />
      <FieldsOfCountry key={props.countryCodeISO2} {...props} />
    </FieldGroup>
  );
}

/** A customer edits an address with the same fields as an applicant. */
export const PostOnboardingAddressGroup = OnboardingAddressGroup;
