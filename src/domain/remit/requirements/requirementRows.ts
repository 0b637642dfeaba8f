import './texts';
import { isDefined } from '#/components/strings/isDefined';
import type { RequirementValueInput } from '#/core/graphql/schema.generated';
import { Journey, Squad } from '#/core/log/logTags';
import type { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import {
  type Details,
  detailKeyOf,
  fieldsOf,
  isChoice,
  type RequirementField,
  type RequirementGroups,
} from './requirementFields';

type DynamicTranslation = ReturnType<typeof useDynamicTranslation>;

export const TITLE_FORMAT_REGEX = /\((.*?)\)/;

export const getDynamicTitle = (dt: DynamicTranslation, key: string | undefined) =>
  key
    ? dt(`remit.addRemitRecipient.details.${key}`, {
        fallback: key,
        squad: Squad.PAYMENTS,
        journey: Journey.REMIT_ADD_RECIPIENT,
        logNamespace: 'confirmKeyValues',
      })
    : '';

export const getOptionTitle = (dt: DynamicTranslation, { key, name }: { key: string; name: string }) =>
  name || getDynamicTitle(dt, key);

function getShownValue(dt: DynamicTranslation, field: RequirementField, value = '') {
  const option = isChoice(field) ? field.valuesAllowed?.find(({ key }) => key === value) : undefined;
  return option ? getOptionTitle(dt, option) : value;
}

export const getFieldRows = (dt: DynamicTranslation, groups: RequirementGroups | undefined, details: Details) =>
  fieldsOf(groups).map((field) => ({
    keyTitle: field.name ? field.name.replace(TITLE_FORMAT_REGEX, '') : getDynamicTitle(dt, detailKeyOf(field)),
    value: getShownValue(dt, field, details[detailKeyOf(field)]),
  }));

export function getRecipientKeyValues(
  t: TranslationFunction,
  dt: DynamicTranslation,
  details: Details,
  paymentMethod: string,
  currency: string,
  groups: RequirementGroups,
  hideFirstLine = false,
) {
  return [
    { keyTitle: t('remit.addRemitRecipient.currency'), value: currency },
    { keyTitle: t('remit.addRemitRecipient.paymentMethods'), value: paymentMethod },
    ...getFieldRows(dt, groups, details),
    ...(hideFirstLine ? [] : [{ keyTitle: t('remit.addRemitRecipient.firstLine'), value: details.firstLine ?? '' }]),
  ];
}

/** The payment method has a row of its own, wherever it stands in the form. */
export function describeRecipient(
  t: TranslationFunction,
  dt: DynamicTranslation,
  currency: string,
  groups: RequirementGroups,
  details: Details,
) {
  const isMethod = ({ group }: RequirementGroups[number]) => group[0]?.key === 'paymentMethod';
  const [method] = getFieldRows(dt, groups.filter(isMethod), details);
  const hasFirstLine = fieldsOf(groups).some((field) => detailKeyOf(field) === 'firstLine');
  const others = groups.filter((each) => !isMethod(each));
  return getRecipientKeyValues(t, dt, details, method?.value ?? '', currency, others, hasFirstLine);
}

/** What a transfer was sent with. Its values stand under whole keys. */
export const renderDynamicFields = (dt: DynamicTranslation, groups: RequirementGroups, values: Details) =>
  fieldsOf(groups).map((field) =>
    values[field.key]
      ? { label: field.name || getDynamicTitle(dt, field.key), value: getShownValue(dt, field, values[field.key]) }
      : undefined,
  );

export const processRemitTransferData = (
  dt: DynamicTranslation,
  groups: RequirementGroups,
  values: readonly RequirementValueInput[],
) =>
  renderDynamicFields(dt, groups, Object.fromEntries(values.map(({ key, value }) => [key, value]))).filter(isDefined);
