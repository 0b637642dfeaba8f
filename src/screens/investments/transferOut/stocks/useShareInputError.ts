/*
 * Gives the error text for an edited share quantity, or undefined when it may stand.
 */
import '../texts';
import { Decimal } from 'decimal.js';
import { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';

type Edited = {
  exchangeCountryCode: InvestmentExchangeCountryCode;
  editedTransferSharesQuantity: number;
  sharesQuantity: number;
  lotSize?: number | null;
};

export function useShareInputError(edited: Edited): string | undefined {
  const t = useTranslation();
  const { exchangeCountryCode, editedTransferSharesQuantity, sharesQuantity, lotSize } = edited;

  // Checked before the lots, so 2500 of 2000 shares is reported as too many even where it makes
  // whole lots of 500.
  if (editedTransferSharesQuantity > sharesQuantity) {
    return t('investments.stockTransferFlow.stockEdit.quantityInput.error');
  }
  // A lotSize of 0, null or undefined turns the lot rule off. With lots of 500, 750 leaves 250 and
  // fails, while 0 leaves nothing and passes.
  const isLotMarket = exchangeCountryCode === InvestmentExchangeCountryCode.Hk && Boolean(lotSize);
  if (isLotMarket && !Decimal.mod(editedTransferSharesQuantity, lotSize ?? 1).isZero()) {
    return t('investments.stockTransferFlow.stockEdit.quantityInput.lotSizeDivisible');
  }
  return undefined;
}
