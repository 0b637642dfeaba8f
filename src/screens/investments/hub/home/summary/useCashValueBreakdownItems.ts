/*
 * Turns the Hong Kong and US dollar cash totals into rows, the Hong Kong one first, each opening
 * the details of its own currency when pressed.
 */
import '../texts';
import { CurrencyCode, InvestmentCurrency } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';

type Options = {
  tmAccountId: string | undefined;
  totalCashValueHkd: number;
  totalCashValueUsd: number;
  /**
   * Left out, both rows stay; an empty list removes both.
   */
  currencyWhitelist?: readonly InvestmentCurrency[];
};

/**
 * The rows use the investment currency but the details route takes the general code, so a press
 * translates it here.
 */
const CODES = { [InvestmentCurrency.Hkd]: CurrencyCode.HKD, [InvestmentCurrency.Usd]: CurrencyCode.USD };

export function useCashValueBreakdownItems(options: Options) {
  const { tmAccountId, totalCashValueHkd, totalCashValueUsd, currencyWhitelist } = options;
  const t = useTranslation();
  return [
    { currency: InvestmentCurrency.Hkd, amount: totalCashValueHkd },
    { currency: InvestmentCurrency.Usd, amount: totalCashValueUsd },
  ]
    .filter(({ currency }) => !currencyWhitelist || currencyWhitelist.includes(currency))
    .map(({ currency, amount }) => ({
      label: t('investments.portfolio.portfolioValue.ICA.currency', { currency }),
      amount,
      currency,
      dynamicFlex: { key: 1, value: 0 },
      onPress() {
        // Without an account id the row still shows its amount, but a press does nothing, as the
        // details route is given that id.
        if (!tmAccountId) return;
        NavigationService.navigateWithParams(Routes.InvestmentsCashAccountDetails, {
          currencyCode: CODES[currency],
          tmAccountId,
        });
      },
    }));
}
