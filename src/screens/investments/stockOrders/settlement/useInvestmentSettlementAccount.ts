import './texts';
import { useState } from 'react';
import type { CurrencyCode, InvestmentCashAccountBalanceProfile } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { useDepositAccounts } from '#/domain/accounts/data/useDepositAccounts';
import { mapCurrencyToInvestmentCurrency } from '#/domain/investments/instruments/markets';
import { useBuyingPower } from './useBuyingPower';

/** The investment cash account, or the main deposit account. */
type SettlementAccountType = 'ICA' | 'CASA';

/** Which account an order is paid from. With the account of an existing order, that one is chosen once it is known. */
export function useInvestmentSettlementAccount(
  currencyCode: CurrencyCode | null | undefined,
  profile?: InvestmentCashAccountBalanceProfile,
  initialType: SettlementAccountType = 'ICA',
  initialAccountId?: string,
) {
  const t = useTranslation();
  const investmentBuyingPowerData = useBuyingPower(currencyCode, profile);
  const depositAccountsData = useDepositAccounts();
  const [chosenType, setSettlementAccountType] = useState<SettlementAccountType>();
  const [chosenCurrency, setSettlementAccountCurrency] = useState(mapCurrencyToInvestmentCurrency(currencyCode));

  const ids = {
    ICA: investmentBuyingPowerData.tmAccountId,
    CASA: depositAccountsData.customer?.mainAccount.id,
  };
  const typeOf = (accountId: string | undefined): SettlementAccountType | undefined => {
    if (!accountId) return undefined;
    if (accountId === ids.CASA) return 'CASA';
    return accountId === ids.ICA ? 'ICA' : undefined;
  };
  const settlementAccountType = chosenType ?? typeOf(initialAccountId) ?? initialType;
  const settlementAccountCurrency = chosenCurrency ?? mapCurrencyToInvestmentCurrency(currencyCode);
  const labelOf = (type: SettlementAccountType) =>
    settlementAccountCurrency && t(`investments.order.settlementAccount.${type}.${settlementAccountCurrency}`);

  return {
    settlementAccountType,
    setSettlementAccountType,
    settlementAccountCurrency,
    setSettlementAccountCurrency,
    settlementAccountTmId: ids[settlementAccountType],
    settlementAccountLabel: labelOf(settlementAccountType),
    /** Of the account that the bank names. The chosen one's when it names none. */
    getPayerLabel: (accountId: string | undefined) => labelOf(typeOf(accountId) ?? settlementAccountType),
    investmentBuyingPowerData,
    depositAccountsData,
  };
}
