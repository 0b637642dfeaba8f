import { useState } from 'react';
import type { OccupationField } from '#/core/graphql/schema.generated';
import { occupationStatusMapSelector } from '#/core/referenceData/selectors';
import { useTypedSelector } from '#/core/state/hooks';
import { getRequirement } from './occupationRules';

type Options<Value> = {
  isEnabled?: boolean;
  idIssuingCountry: string;
  fieldName: OccupationField;
  occupationStatusKey: string | undefined;
  initialValue?: Value | null;
  validate?: (value: Value | undefined) => string | undefined;
};

type Entry<Value> = { value: Value | undefined; isTouched: boolean };

const EMPTY = { value: undefined, isTouched: false };

/** One field of an occupation. It holds a value only while the chosen status asks for it. */
export function useInputField<Value>({
  isEnabled = true,
  fieldName,
  initialValue,
  validate,
  ...query
}: Options<Value>) {
  const occupationStatuses = useTypedSelector(occupationStatusMapSelector);
  const [entry, setEntry] = useState<Entry<Value>>({ value: initialValue ?? undefined, isTouched: false });
  const required = getRequirement({ ...query, occupationStatuses })?.fieldsRequired ?? [];
  const isRequired = isEnabled && required.includes(fieldName);

  // Before the statuses have arrived nothing counts as required, and a saved value must outlast that.
  const areRulesKnown = Object.keys(occupationStatuses).length > 0;
  if (areRulesKnown && !isRequired && entry !== EMPTY) setEntry(EMPTY);

  return {
    value: entry.value,
    // Worked out anew each time: the customer can change the language in the middle of the form.
    errorMessage: (entry.isTouched && validate?.(entry.value)) || '',
    isRequired,
    onChange: (value: Value | undefined) => setEntry({ value, isTouched: true }),
  };
}
