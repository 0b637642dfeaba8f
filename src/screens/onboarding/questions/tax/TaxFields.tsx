import { PlaceOfBirthInput } from '#/components/nationality/PlaceOfBirthInput';
import { TaxInputGroup } from '#/components/taxResidency/TaxInputGroup';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { BoxedFields } from '#/designKit/inputFrame/BoxedFields';
import { Text } from '#/designKit/text/Text';
import { useIsStepBusy } from '../../flow/useIsStepBusy';
import type { TaxForm } from './useTaxForm';
import './texts';

const MAX_TAX_RESIDENCIES = 5;

export function TaxFields({ form }: { form: TaxForm }) {
  const { taxInputs, changeTaxInputs } = form;
  const t = useTranslation();
  const isDisabled = useIsStepBusy();
  const taken = taxInputs.map(({ country }) => country);
  const nextKey = Math.max(...taxInputs.map(({ key }) => key)) + 1;

  return (
    <>
      {taxInputs.map((input, index) => (
        <TaxInputGroup
          key={input.key}
          title={index === 0 ? t('onboarding.tax.first') : t('onboarding.tax.further', { number: index + 1 })}
          value={input}
          onChange={(value) =>
            changeTaxInputs(taxInputs.map((other) => (other === input ? { ...input, ...value } : other)))
          }
          onRemove={index === 0 ? undefined : () => changeTaxInputs(taxInputs.filter((other) => other !== input))}
          excludedCountryCodes={taken}
          validationError={form.validationError}
          isDisabled={isDisabled}
        />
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
        <BoxedFields>
          <Text type="Label1LightGrey700">{t('onboarding.tax.placeOfBirthReason')}</Text>
          <PlaceOfBirthInput
            countryOfBirth={form.countryOfBirth}
            value={form.selectedPlaceOfBirth}
            onChange={form.selectPlaceOfBirth}
            isDisabled={isDisabled}
          />
        </BoxedFields>
      )}
    </>
  );
}
