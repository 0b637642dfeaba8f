import './texts';
import { useState } from 'react';
import { formatDecimal } from '#/components/numbers/decimalText';
import {
  InvestmentVoluntaryCorporateActionStatus,
  InvestmentVoluntaryCorporateActionType,
} from '#/core/graphql/schema.generated';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import type { CorporateAction } from '../corporateActionStatuses';
import { getInputPlaceholder } from './detailTexts';
import { getInitialInputFields, getRightIssueSubscribedShares, getSliceIndex, type InputField } from './inputFields';

const NO_SHARES = '-';

/** The customer's entries. They start from the election that stands, and give way to one that is made or refused since. */
export function useVoluntaryCorporateActionDetailsInputs(action: CorporateAction) {
  const t = useTranslation();
  const locale = useLocale();
  const { type, status, choices, entitledAmount, rightsIssueDetails } = action;
  const isRightsIssue = type === InvestmentVoluntaryCorporateActionType.RightsIssue;

  const [entered, setEntered] = useState<InputField[]>();
  const election = JSON.stringify([status, ...choices.map(({ amount }) => amount)]);
  const [lastElection, setLastElection] = useState(election);
  if (election !== lastElection) {
    setLastElection(election);
    setEntered(undefined);
  }
  const inputFields =
    entered ??
    getInitialInputFields(
      choices.slice(getSliceIndex(isRightsIssue)),
      entitledAmount,
      status === InvestmentVoluntaryCorporateActionStatus.PendingChoiceSelection,
    );

  const change = (id: string, amount = 0) =>
    setEntered(inputFields.map((field) => (field.id === id ? { ...field, amount } : field)));

  const inputComponentProps = inputFields.map(({ id, amount, descriptionEn, descriptionZhHk }) => {
    const shares = getRightIssueSubscribedShares(amount, rightsIssueDetails);
    return {
      id,
      value: amount,
      decimalPlace: 0,
      placeholder: getInputPlaceholder(t, locale, type, descriptionEn, descriptionZhHk),
      helperText: isRightsIssue
        ? t('investments.voluntaryCorporateActions.details.input.helperText.rightsIssue', {
            shares: shares > 0 ? formatDecimal(shares) : NO_SHARES,
          })
        : undefined,
      onChangeValue: (value?: number) => change(id, value),
    };
  });

  return { inputFields, inputComponentProps, hasDirtyInputField: entered !== undefined };
}
