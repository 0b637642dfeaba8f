import { StyleSheet } from 'react-native';
import { chinaProvincesSelector } from '#/core/referenceData/referenceDataSlice';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { toPlainText } from '#/platform/keyboard/plainText';
import { AddressField } from '../AddressField';
import {
  CHINA_POSTAL_CODE_LENGTH,
  ValidationLength,
  validateChinaPostcode,
  validateMandatoryAddressField,
} from '../addressValidation';
import type { AddressGroupProps } from '../mapAddressStateToAddressGroupProps';
import { useReportValidity } from '../useReportValidity';
import { ChinaAddressInputBubble } from './ChinaAddressInputBubble';
import { ChinaCityAutocompleteDrawer, ChinaProvinceAutocompleteDrawer } from './ChinaPlaceDrawers';
import '../texts';

export type ChinaAddressGroupProps = Pick<
  AddressGroupProps,
  | 'region'
  | 'city'
  | 'address'
  | 'postcode'
  | `onChange${'Region' | 'City' | 'Address' | 'Postcode'}`
  | 'onSubmitPostcode'
  | 'onValidityChange'
  | 'isDisabled'
>;

export function ChinaAddressGroup({ region, city, address, postcode, isDisabled, ...on }: ChinaAddressGroupProps) {
  const t = useTranslation();
  const province = useTypedSelector(chinaProvincesSelector).find(({ key }) => key === region);
  // Beijing and the other municipalities have no cities below them.
  const isMunicipality = province?.cities.length === 0;
  const hasPlace = isMunicipality || Boolean(province?.cities.some(({ key }) => key === city));
  const addressError = validateMandatoryAddressField(address, ValidationLength.Long, { allowsChinese: true });
  const postcodeError = validateChinaPostcode(postcode);
  useReportValidity(hasPlace && !addressError && !postcodeError, on.onValidityChange);

  return (
    <FieldGroup>
      <ChinaProvinceAutocompleteDrawer selectedProvince={region} onChange={on.onChangeRegion} isDisabled={isDisabled} />
      {!isMunicipality && (
        <ChinaCityAutocompleteDrawer
          selectedProvince={region}
          selectedCity={city}
          onChange={on.onChangeCity}
          isDisabled={isDisabled || !province}
        />
      )}
      <AddressField
        title={t('common.placeholders.address')}
        value={address}
        onChangeText={on.onChangeAddress}
        error={addressError}
        isDisabled={isDisabled}
        multiline
      />
      <AddressField
        title={t('common.placeholders.postcode')}
        value={postcode}
        onChangeText={(text) => on.onChangePostcode(toPlainText(text).replace(/\D/g, ''))}
        onSubmit={on.onSubmitPostcode}
        error={postcodeError}
        isDisabled={isDisabled}
        inputMode="numeric"
        maxLength={CHINA_POSTAL_CODE_LENGTH}
        isUnfinished
      />
      <ChinaAddressInputBubble bubbleStyles={styles.bubble} />
    </FieldGroup>
  );
}

const styles = StyleSheet.create({ bubble: { marginBottom: 0 } });
