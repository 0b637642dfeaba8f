/*
 * Reads the required balance from the server and falls back on a number taken from the app's
 * texts.
 */
import { leadingNumber } from '#/components/numbers/leadingNumber';
import { isNonEmptyString } from '#/components/strings/isNonEmptyString';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useOptionalText } from '#/core/texts/optionalText';
import { useKivPlusCriteriaQuery } from './kivPlusCriteria.generated';

/** The average daily balance that the plan asks for in a month, in Hong Kong dollars. */
export function useKivPlusCriteria() {
  const optionalText = useOptionalText();
  // The selector narrows the answer to the one amount, so data is a number or absent.
  const { data, isLoading, hasError, refetch } = useQueryState(
    useKivPlusCriteriaQuery(),
    ({ kivPlusCriteria }) => kivPlusCriteria.aum.minimumAverageDailyBalanceInHkd,
  );
  const fallback = optionalText('accounts.monthlyAverageDailyBalance.requiredAUM');

  // The fallback also serves while loading and after an error, so an amount can be there early. A
  // 0 from the server stands, since only null and undefined give way.
  return {
    isLoading,
    hasError,
    refetch,
    requiredAUM: data ?? (isNonEmptyString(fallback) ? leadingNumber(fallback) : undefined),
  };
}
