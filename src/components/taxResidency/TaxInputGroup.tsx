/*
 * Edits one tax residency as a country picker above a tax number field. It holds no copy of the
 * entry: each edit goes out through `onChange` as a whole new value, and the parent must pass it
 * back for the fields to change. The label of the number field and its error both depend on the
 * chosen country.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CountryAutocompleteDrawer } from '#/components/address/CountryAutocompleteDrawer';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { Text } from '#/designKit/text/Text';
import { TextInput } from '#/designKit/textInput/TextInput';
import { Spacings } from '#/designKit/theme/Spacings';
import { MIN_TOUCH_TARGET, Theme } from '#/designKit/theme/Theme';
import { getCountryToTaxIdPlaceholder, type OnboardingTaxInfo } from './taxInfo';
import { useGetTaxIdErrorMessage } from './useGetTaxIdErrorMessage';
import './texts';

const MAX_TAX_ID_LENGTH = 30;

type Props = {
  title: string;
  value: OnboardingTaxInfo;
  /**
   * Receives country and number together, so the parent can store the value as it is without
   * merging.
   */
  onChange: (value: OnboardingTaxInfo) => void;
  /**
   * Without it there is no remove button, which suits an entry that has to stay.
   */
  onRemove?: () => void;
  excludedCountryCodes?: readonly string[];
  /** The country whose tax number the bank has refused. */
  validationError?: string | null;
  isDisabled?: boolean;
  /** Stands under the tax number. */
  children?: ReactNode;
};

/** One tax residency. Another country starts without a tax number. */
export function TaxInputGroup({ title, value, onChange, onRemove, isDisabled, children, ...rest }: Props) {
  const t = useTranslation();
  const getTaxIdErrorMessage = useGetTaxIdErrorMessage();
  const { country, taxId } = value;

  // Picking the same country again changes nothing and keeps the number, while another country
  // resets it to null, as a number from one place means nothing in the next. Clearing the field by
  // hand gives an empty string instead of null; the field and the error check treat the two alike.
  return (
    <View role="group" aria-label={title} style={styles.group}>
      <View style={styles.header}>
        <Text type="Label1BoldBlack">{title}</Text>
        {onRemove && (
          <IconButton
            icon="trash"
            size={Spacings.ML}
            aria-label={t('onboarding.tax.remove')}
            onPress={onRemove}
            disabled={isDisabled}
          />
        )}
      </View>
      <FieldGroup>
        <CountryAutocompleteDrawer
          placeholder={t('onboarding.tax.country')}
          selectedCountryCode={country}
          excludedCountryCodes={rest.excludedCountryCodes}
          onSelectCountry={(code) => code !== country && onChange({ country: code, taxId: null })}
          isDisabled={isDisabled}
          useTranslatedCountryList
        />
        <TextInput
          title={t(getCountryToTaxIdPlaceholder(country))}
          value={taxId ?? ''}
          onChangeText={(text) => onChange({ country, taxId: text })}
          errorMessage={getTaxIdErrorMessage({ countryCode: country, taxId, validationError: rest.validationError })}
          maxLength={MAX_TAX_ID_LENGTH}
          autoCapitalize="characters"
          autoCorrect={false}
          isDisabled={isDisabled}
        />
        {children}
      </FieldGroup>
    </View>
  );
}

/**
 * The group has no top padding because the header's minimum height already leaves room around the
 * title, with or without the remove button.
 */
const styles = StyleSheet.create({
  group: {
    padding: Spacings.S,
    paddingTop: 0,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Supporting.selection,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: MIN_TOUCH_TARGET,
    paddingLeft: Spacings.S,
  },
});
