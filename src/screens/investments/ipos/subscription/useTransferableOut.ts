import { amountWithCurrency } from '#/components/numbers/money';
import type { InvestmentCurrency } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { mapCurrencyToInvestmentCurrency } from '#/domain/investments/instruments/markets';
import { useInvestmentBalances } from '#/domain/investments/useInvestmentBalances';
import { IPO_DEFAULT_CURRENCY } from '../ipoStatuses';

/** The cash that can pay for new shares. */
export function useTransferableOut(currency: InvestmentCurrency = IPO_DEFAULT_CURRENCY, skip = false) {
  const query = useInvestmentBalances({
    currency: mapCurrencyToInvestmentCurrency(currency),
    fetchPolicy: 'network-only',
    skip,
  });
  const { data: account, ...status } = useQueryState(query, (data) => data.investmentBalance);
  const balance = account?.balances.find(({ primaryCurrency }) => primaryCurrency === currency);
  const transferableOut = balance?.transferableOut ?? 0;

  return {
    ...status,
    transferableOut,
    transferableOutFormatted: amountWithCurrency(transferableOut, currency),
    tmAccountId: account?.tmAccountId,
  };
}
