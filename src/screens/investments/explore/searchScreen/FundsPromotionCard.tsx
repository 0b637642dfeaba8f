/*
 * Fills ProductHighlightCard with the texts, icons and colours for funds, and leaves it to the
 * caller where a press leads. The bare import of ./texts runs the module that defines the keys
 * used here.
 */
import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Gradients } from '#/designKit/colors/Gradients';
import { ProductHighlightCard } from './ProductHighlightCard';

/** For whoever would rather leave the choice of stocks to others. */
export function FundsPromotionCard({ onPress }: { onPress: () => void }) {
  const t = useTranslation();
  return (
    <ProductHighlightCard
      title={t('investments.searchStocks.funds.title')}
      sellingPoints={[
        { icon: 'people', text: t('investments.searchStocks.funds.managed') },
        { icon: 'recurring', text: t('investments.searchStocks.funds.monthly') },
      ]}
      ctaLabel={t('investments.searchStocks.funds.cta')}
      onPress={onPress}
      pattern="investmentFunds"
      gradient={Gradients.Investments.Fund.Fill}
    />
  );
}
