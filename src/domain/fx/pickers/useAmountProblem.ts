import './texts';
import { amountWithCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ExchangeAmounts } from '../calculator/ExchangeAmounts';
import { useExchangeLimit } from '../exchange/useForeignExchangeSupportedCurrencies';
import type { Selection } from './Selection';
import { useSideAccount } from './useSideAccount';

/** What is wrong with selling this amount, if anything. */
export function useAmountProblem(sell: Selection, { sellAmount, buyAmount }: ExchangeAmounts): string | undefined {
  const t = useTranslation();
  const { balance } = useSideAccount(sell);
  const { minExchangeLimit: min, maxExchangeLimit: max } = useExchangeLimit(sell.currency);
  const naming = (limit: number) => ({ amount: amountWithCurrency(limit, sell.currency) });
  if (sellAmount === undefined || !(sellAmount || buyAmount)) return undefined;

  if (max !== undefined && sellAmount > max) return t('accounts.fx.exchange.error.aboveMaximum', naming(max));
  if (balance !== undefined && sellAmount > balance) return t('accounts.fx.exchange.error.aboveBalance');
  if (min !== undefined && sellAmount < min) return t('accounts.fx.exchange.error.belowMinimum', naming(min));
  return undefined;
}
