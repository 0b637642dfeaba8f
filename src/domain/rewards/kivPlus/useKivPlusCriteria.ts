import { Decimal } from 'decimal.js';
import { isNonEmptyString } from '#/components/strings/isNonEmptyString';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useOptionalText } from '#/core/texts/optionalText';
import { useKivPlusCriteriaQuery } from './kivPlus.generated';

const LEADING_NUMBER = /^-?\d+(\.\d+)?/;

/** "50,000 HKD" is fifty thousand, and what starts with no number asks for nothing. */
export function parseRequirement(text: string): number | undefined {
  const [figure] = text.replaceAll(',', '').trim().match(LEADING_NUMBER) ?? [];
  return figure === undefined ? undefined : new Decimal(figure).toNumber();
}

/** The average daily balance that the plan asks for in a month, in Hong Kong dollars. */
export function useKivPlusCriteria() {
  const optionalText = useOptionalText();
  const { data, isLoading, hasError, refetch } = useQueryState(
    useKivPlusCriteriaQuery(),
    ({ kivPlusCriteria }) => kivPlusCriteria.aum.minimumAverageDailyBalanceInHkd,
  );
  const fallback = optionalText('accounts.monthlyAverageDailyBalance.requiredAUM');

  return {
    isLoading,
    hasError,
    refetch,
    requiredAUM: data ?? (isNonEmptyString(fallback) ? parseRequirement(fallback) : undefined),
  };
}
