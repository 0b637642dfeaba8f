/*
 * Shows one country picker per nationality, with a bin beside each removable row and a button that
 * adds another. It holds no state: every change builds a new array and hands it to the setter. An
 * added row starts without a country, and until that is chosen the button is gone, so at most one
 * blank row can be added at a time.
 */
import { StyleSheet, View } from 'react-native';
import { CountryAutocompleteDrawer } from '#/components/address/CountryAutocompleteDrawer';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { Spacings } from '#/designKit/theme/Spacings';
import type { NationalityInputValue } from './useNationalityInputState';
import './texts';

/**
 * Limits only what the button can add; a longer list that is passed in is still shown in full.
 */
const MAX_NATIONALITIES = 4;

type Props = {
  nationalityInputValues: readonly NationalityInputValue[];
  setNationalityInputValues: (values: NationalityInputValue[]) => void;
  isDisabled?: boolean;
};

/** Takes the state of `useNationalityInputState`. A country can be chosen once. */
export function NationalityInput({
  nationalityInputValues: values,
  setNationalityInputValues: setValues,
  isDisabled,
}: Props) {
  const t = useTranslation();
  // Holds the countries of all rows, the row's own included. A blank row contributes '', which is
  // what hides the add button below.
  const taken = values.map(({ countryCode }) => countryCode);

  // Handlers find their row by object identity, so unchanged rows must keep their objects. A new
  // key is one above the highest in use: with keys 0 and 2 left after a removal, the next is 3,
  // whereas the row count would give 2 again and clash. This needs at least one row, which the
  // hook provides by making its first row permanent.
  return (
    <FieldGroup>
      {values.map((value) => (
        <View key={value.key} style={styles.row}>
          <View style={styles.field}>
            <CountryAutocompleteDrawer
              placeholder={t(
                value.canRemoveInput ? 'onboarding.nationality.otherPlaceholder' : 'onboarding.nationality.placeholder',
              )}
              selectedCountryCode={value.countryCode}
              excludedCountryCodes={taken}
              onSelectCountry={(countryCode) =>
                setValues(values.map((other) => (other === value ? { ...value, countryCode } : other)))
              }
              isDisabled={isDisabled}
              useTranslatedCountryList
            />
          </View>
          {value.canRemoveInput && (
            <IconButton
              icon="trash"
              aria-label={t('onboarding.nationality.remove')}
              onPress={() => setValues(values.filter((other) => other !== value))}
              disabled={isDisabled}
            />
          )}
        </View>
      ))}
      {values.length < MAX_NATIONALITIES && !taken.includes('') && (
        <Button
          type="tertiary"
          size="SM"
          rightIcon="add"
          label={t('onboarding.nationality.add')}
          onPress={() =>
            setValues([
              ...values,
              { key: Math.max(...values.map(({ key }) => key)) + 1, countryCode: '', canRemoveInput: true },
            ])
          }
          isDisabled={isDisabled}
        />
      )}
    </FieldGroup>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS },
  field: { flex: 1 },
});
