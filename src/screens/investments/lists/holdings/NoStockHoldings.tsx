/*
 * Tells the customer, in place of the rows, that there are no holdings to list yet.
 */
import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';

export function NoStockHoldings() {
  const t = useTranslation();
  return (
    <Text type="Label2LightGrey700" textAlign="center" mx="L" my="XL">
      {t('investments.portfolio.stockHoldings.noHoldingStockYet')}
    </Text>
  );
}
