/*
 * Draws one group per tax residency, a button for a further one and, when the form asks for it,
 * the place of birth. It keeps no state of its own: an edit, an addition or a removal builds a new
 * list from form.taxInputs and hands the whole list to changeTaxInputs, which stores it and clears
 * the validation error. Rows that the form had merely derived for needed countries are stored
 * along with the others at that point.
 */
import '#/components/taxResidency/texts';
import { PlaceOfBirthInput } from '#/components/nationality/PlaceOfBirthInput';
import { hasNonEnglishCharacters } from '#/components/strings/characters';
import { TaxInputGroup } from '#/components/taxResidency/TaxInputGroup';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { Text } from '#/designKit/text/Text';
import { TextInput } from '#/designKit/textInput/TextInput';
import { useIsStepBusy } from '../../flow/useIsStepBusy';
import type { TaxForm, TaxInput } from './useTaxForm';
import '#/components/strings/texts';
import './texts';

/**
 * Bounds what the add button can do: it shows with four rows and is gone with five.
 */
const MAX_TAX_RESIDENCIES = 5;
const MAX_REASON_LENGTH = 500;

export function TaxFields({ form }: { form: TaxForm }) {
  const { taxInputs, changeTaxInputs } = form;
  const t = useTranslation();
  const isDisabled = useIsStepBusy();
  // Holds each row's own country too, and '' for a row still without one, which hides the add
  // button until a country is chosen.
  const taken = taxInputs.map(({ country }) => country);
  // Finds the row by object identity, so input must come from the current taxInputs; a copy would
  // match nothing and the edit would be lost.
  const change = (input: TaxInput, changes: Partial<TaxInput>) =>
    changeTaxInputs(taxInputs.map((other) => (other === input ? { ...input, ...changes } : other)));
  // A needed row gets no remove handler, as useTaxForm would derive it again at once. The last
  // remaining row stays too, which keeps the list from becoming empty.
  const isNeeded = ({ country }: TaxInput) => taxInputs.length === 1 || form.neededCountries.includes(country);
  // One above the highest key, so it clashes with no row: keys 0 and -1 give 1. Derived rows count
  // downwards from -1 instead.
  const nextKey = Math.max(...taxInputs.map(({ key }) => key)) + 1;

  // The reason is asked only where a country is chosen and the tax number is empty. Choosing
  // another country resets it to null, as it was given for the former one.
  return (
    <>
      {taxInputs.map((input, index) => (
        <TaxInputGroup
          key={input.key}
          title={index === 0 ? t('onboarding.tax.first') : t('onboarding.tax.further', { number: index + 1 })}
          value={input}
          onChange={(value) => change(input, value.country === input.country ? value : { ...value, reason: null })}
          onRemove={isNeeded(input) ? undefined : () => changeTaxInputs(taxInputs.filter((other) => other !== input))}
          excludedCountryCodes={taken}
          validationError={form.validationError}
          isDisabled={isDisabled}
        >
          {input.country !== '' && !input.taxId && (
            <TextInput
              title={t('onboarding.tax.reason')}
              value={input.reason ?? ''}
              onChangeText={(reason) => change(input, { reason })}
              errorMessage={hasNonEnglishCharacters(input.reason ?? '') ? t('common.errors.nonEnglishCharacter') : ''}
              maxLength={MAX_REASON_LENGTH}
              isDisabled={isDisabled}
            />
          )}
        </TaxInputGroup>
      ))}
      {taxInputs.length < MAX_TAX_RESIDENCIES && !taken.includes('') && (
        <Button
          type="tertiary"
          size="SM"
          rightIcon="add"
          label={t('onboarding.tax.add')}
          onPress={() => changeTaxInputs([...taxInputs, { key: nextKey, country: '', taxId: null }])}
          isDisabled={isDisabled}
        />
      )}
      {form.asksPlaceOfBirth && (
        <FieldGroup>
          <Text type="Label1LightGrey700">{t('onboarding.tax.placeOfBirthReason')}</Text>
          <PlaceOfBirthInput
            countryOfBirth={form.countryOfBirth}
            value={form.selectedPlaceOfBirth}
            onChange={form.selectPlaceOfBirth}
            isDisabled={isDisabled}
          />
        </FieldGroup>
      )}
    </>
  );
}
