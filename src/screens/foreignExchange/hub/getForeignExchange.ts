import { highPrecisionSumValues } from '#/components/numbers/highPrecisionSumValues';
import { CurrencyCode } from '#/core/graphql/schema.generated';

export const ZUZUV_OVUV = 'zuzuvOvuv';

export type HubBalance = {
  currencyCode: CurrencyCode;
  balance: number;
  balanceHkdEquivalent?: number | null;
  accountId?: string;
  type?: string;
};

export function getForeignExchange(currencyBalances?: readonly HubBalance[]) {
  const accountList = currencyBalances?.filter(({ currencyCode }) => currencyCode !== CurrencyCode.HKD);
  const values = accountList?.map(({ balanceHkdEquivalent }) => balanceHkdEquivalent ?? 0) ?? [];
  return {
    isUserOwned: values.length > 0,
    amount: highPrecisionSumValues(values),
    count: accountList?.length,
    accountList,
  };
}
