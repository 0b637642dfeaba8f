/*
 * Holds what the income detail forms share: the props of such a form, a hook that binds one
 * control to one field of its draft, and two ready controls. The draft lives with the form's
 * owner; a control only reads its field and reports a change upwards.
 */
import { useState } from 'react';
import { CountryAutocompleteDrawer } from '#/components/address/CountryAutocompleteDrawer';
import type { KeyedInputProps } from '#/components/drawerOptionsInput/KeyedOptionsInput';
import { MAX_NAME_LENGTH } from '#/components/occupation/useValidators';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { TextInput } from '#/designKit/textInput/TextInput';
import '#/components/strings/texts';

/**
 * The draft is partial because fields stay absent until they are answered.
 */
export type DetailInputProps<Answer> = {
  draft: Partial<Answer>;
  onChange: (changes: Partial<Answer>) => void;
  isDisabled: boolean;
};

/** Gives the props that tie a control to one field of the draft. */
export function useFieldProps<Answer>({ draft, onChange, isDisabled }: DetailInputProps<Answer>) {
  const t = useTranslation();
  return <Field extends keyof Answer>(field: Field, placeholder: TextKey) => ({
    placeholder: t(placeholder),
    value: draft[field],
    // Reports the draft with one field replaced: { employer: 'A' } and a jobTitle of 'B' give {
    // employer: 'A', jobTitle: 'B' }.
    onChange: (value: Answer[Field]) => onChange({ ...draft, [field]: value }),
    isDisabled,
  });
}

export function MandatoryTextField({ placeholder, value, onChange, isDisabled }: KeyedInputProps<string>) {
  const t = useTranslation();
  // Stays true once editing has ended, so an untouched field shows no error, while one that is
  // emptied later shows it at once. Spaces alone count as empty, as they do in isComplete.
  const [wasLeft, setWasLeft] = useState(false);
  return (
    <TextInput
      title={placeholder}
      value={value ?? ''}
      onChangeText={onChange}
      onEndOfEditing={() => setWasLeft(true)}
      errorMessage={wasLeft && !value?.trim() ? t('common.errors.mandatoryInput') : undefined}
      maxLength={MAX_NAME_LENGTH}
      enterKeyHint="next"
      submitBehavior="blurAndSubmit"
      autoCorrect={false}
      isDisabled={isDisabled}
    />
  );
}

export function CountryField({ value, onChange, ...field }: KeyedInputProps<string>) {
  return (
    <CountryAutocompleteDrawer
      {...field}
      selectedCountryCode={value}
      onSelectCountry={onChange}
      truncateDisplayedValue
      useTranslatedCountryList
    />
  );
}
