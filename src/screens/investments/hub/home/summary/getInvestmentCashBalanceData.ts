import { highPrecisionSumValues } from '#/components/numbers/highPrecisionSumValues';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import type { InvestmentBalancesQuery } from '#/domain/investments/investmentBalances.generated';

/** The cash of the investment account by currency, and all of it in Hong Kong dollars. Open orders hold part of it. */
export function getInvestmentCashBalanceData({ investmentBalance }: InvestmentBalancesQuery) {
  const balances = investmentBalance?.balances ?? [];
  const totalOf = (currency: CurrencyCode) =>
    balances.find(({ primaryCurrency }) => primaryCurrency === currency)?.total ?? 0;
  return {
    totalCashValueHkd: totalOf(CurrencyCode.HKD),
    totalCashValueUsd: totalOf(CurrencyCode.USD),
    totalCashInHkd: highPrecisionSumValues(balances.map(({ hkdEquivalent }) => hkdEquivalent ?? 0)),
  };
}
