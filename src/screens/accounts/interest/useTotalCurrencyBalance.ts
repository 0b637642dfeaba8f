/*
 * Adds up balance and interest earned this month across a customer's deposit accounts, passing on
 * the query status next to the sums.
 */
import { highPrecisionSumValues } from '#/components/numbers/highPrecisionSumValues';
import { getCurrencyBalance } from '#/domain/accounts/data/accountBalances';
import { useDepositAccounts } from '#/domain/accounts/data/useDepositAccounts';

/** The main account and the goals together, in one currency. */
export function useTotalCurrencyBalance(currency: string, skip = false) {
  const { customer, ...status } = useDepositAccounts({ skip });
  const entries =
    customer &&
    [customer.mainAccount, ...customer.subAccounts].map(({ currencyBalances }) =>
      getCurrencyBalance(currency, currencyBalances),
    );
  // Without a customer both sums are undefined rather than 0. An account that lacks the currency
  // adds 0.
  return {
    ...status,
    value: entries && highPrecisionSumValues(entries.map((entry) => entry?.balance ?? 0)),
    earned: entries && highPrecisionSumValues(entries.map((entry) => entry?.interestEarnedCurrentMonth ?? 0)),
  };
}
