/*
 * Fills the generic card module with stock cards and their skeletons, and passes all other module
 * props through.
 */
import type { StockRowFragment } from '../explore.generated';
import { type CardListModuleProps, HorizontalCardListModule } from './HorizontalCardListModule';
import { StockCard, StockCardSkeleton } from './StockCard';

/** How many stocks one module of an explore page shows. */
export const STOCK_MODULE_SIZE_COUNT = 5;

type Props = CardListModuleProps & { stocks?: readonly StockRowFragment[] };

/**
 * The key joins `ric` and index, so a stock listed twice, at 0 and 3, still gets two distinct
 * keys.
 */
export function HorizontalCardStockListModule({ stocks, ...module }: Props) {
  return (
    <HorizontalCardListModule
      {...module}
      items={stocks}
      keyExtractor={({ ric }, index) => `${ric}_${index}`}
      renderItem={({ item }) => <StockCard {...item} />}
      renderLoadingItem={() => <StockCardSkeleton />}
    />
  );
}
