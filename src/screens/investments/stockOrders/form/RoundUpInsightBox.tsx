/*
 * Shows a note when an order is sized in dollars but the stock doesn't trade in fractions, because
 * the amount then can't be met with part of a share.
 */
import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoteCard } from '#/designKit/insightsBox/NoteCard';
import { StockOrderMethod } from './useStockOrderMethodSelector';

type Props = { selectedStockOrderMethod: StockOrderMethod; supportFractionalTrading: boolean };

export function RoundUpInsightBox({ selectedStockOrderMethod, supportFractionalTrading }: Props) {
  const t = useTranslation();
  return (
    <NoteCard
      isVisible={selectedStockOrderMethod === StockOrderMethod.Dollars && !supportFractionalTrading}
      description={t('investments.order.totalDollarAmountInput.roundUpDescription')}
    />
  );
}
